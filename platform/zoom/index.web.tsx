import { type PointerEvent, useRef, useState } from "react";

import type { ZoomProps } from "./contract";

interface Point {
  x: number;
  y: number;
}

/** How far the content is enlarged, and its offset from the middle. */
interface Place extends Point {
  scale: number;
}

const home: Place = { scale: 1, x: 0, y: 0 };
const swipeLength = 50;
const doubleTapScale = 2.5;

const middle = (points: Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

const spread = ([first, second]: Point[]): number =>
  first && second ? Math.hypot(first.x - second.x, first.y - second.y) : 0;

/** Keeps the edges of enlarged content outside the window. */
function within({ scale, x, y }: Place, { clientWidth, clientHeight }: HTMLElement): Place {
  const limit = (value: number, size: number) => {
    const most = (size * (scale - 1)) / 2;
    return Math.max(-most, Math.min(most, value));
  };
  return { scale, x: limit(x, clientWidth), y: limit(y, clientHeight) };
}

export function Zoom({ children, maxScale = 4, onSwipe }: ZoomProps) {
  const [place, setPlace] = useState(home);
  const fingers = useRef(new Map<number, Point>());
  const pressedAt = useRef<Point>(undefined);

  const scaleBy = (factor: number, around: Point, window: HTMLElement) => {
    const box = window.getBoundingClientRect();
    const from = { x: around.x - box.left - box.width / 2, y: around.y - box.top - box.height / 2 };
    setPlace((now) => {
      const scale = Math.max(1, Math.min(maxScale, now.scale * factor));
      const grown = scale / now.scale;
      // The point between the fingers stays where it is.
      return within(
        { scale, x: from.x - (from.x - now.x) * grown, y: from.y - (from.y - now.y) * grown },
        window,
      );
    });
  };

  const press = (event: PointerEvent<HTMLElement>) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
    pressedAt.current =
      fingers.current.size === 1 ? { x: event.clientX, y: event.clientY } : undefined;
  };
  const move = (event: PointerEvent<HTMLElement>) => {
    if (!fingers.current.has(event.pointerId)) return;
    const window = event.currentTarget;
    const before = [...fingers.current.values()];
    fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
    const after = [...fingers.current.values()];
    const moved = { x: middle(after).x - middle(before).x, y: middle(after).y - middle(before).y };
    setPlace((now) => within({ ...now, x: now.x + moved.x, y: now.y + moved.y }, window));
    if (before.length > 1 && spread(before) > 0)
      scaleBy(spread(after) / spread(before), middle(after), window);
  };
  const release = (event: PointerEvent<HTMLElement>) => {
    fingers.current.delete(event.pointerId);
    const start = pressedAt.current;
    pressedAt.current = undefined;
    if (!start || event.type === "pointercancel") return;
    const way = event.clientX - start.x;
    if (place.scale === 1 && Math.abs(way) > swipeLength) onSwipe?.(way < 0 ? "left" : "right");
  };

  return (
    <div
      style={{ display: "flex", flex: 1, minHeight: 0, overflow: "hidden", touchAction: "none" }}
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={release}
      onWheel={(event) => {
        scaleBy(
          Math.exp(-event.deltaY / 400),
          { x: event.clientX, y: event.clientY },
          event.currentTarget,
        );
      }}
      onDoubleClick={(event) => {
        if (place.scale > 1) setPlace(home);
        else scaleBy(doubleTapScale, { x: event.clientX, y: event.clientY }, event.currentTarget);
      }}
      // Otherwise the picture would be dragged out of the page.
      onDragStart={(event) => {
        event.preventDefault();
      }}
    >
      <div
        style={{
          display: "flex",
          flex: 1,
          minWidth: 0,
          alignItems: "center",
          justifyContent: "center",
          transform: `translate(${place.x}px, ${place.y}px) scale(${place.scale})`,
        }}
      >
        {children}
      </div>
    </div>
  );
}
