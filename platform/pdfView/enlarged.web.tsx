import { type ReactNode, useEffect, useRef } from "react";

const mostScale = 4;
const doubleTapScale = 2.5;
const keyFactor = 1.25;

/** A scroll view that zooms: with two fingers, a double tap, the mouse wheel and the control key, "+" and "-". */
export function Enlarged({ children }: { children: ReactNode }) {
  const room = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  // React's wheel and touch events come too late to keep the browser from zooming its whole page.
  useEffect(
    () => (room.current && content.current ? listen(room.current, content.current) : undefined),
    [],
  );
  return (
    <div
      ref={room}
      tabIndex={0}
      style={{ flex: 1, minHeight: 0, overflow: "auto", touchAction: "pan-x pan-y" }}
    >
      <div ref={content} style={{ transformOrigin: "0 0" }}>
        {children}
      </div>
    </div>
  );
}

type Point = Pick<Touch, "clientX" | "clientY">;

function listen(room: HTMLElement, content: HTMLElement): () => void {
  let scale = 1;
  /** The distance between two fingers. */
  let spread: number | undefined;

  /** Zooms around the point, which stays where it is. */
  const scaleTo = (wanted: number, { clientX, clientY }: Point) => {
    const grown = Math.max(1, Math.min(mostScale, wanted)) / scale;
    const { left, top } = room.getBoundingClientRect();
    const [x, y] = [clientX - left, clientY - top];
    const place = {
      left: (room.scrollLeft + x) * grown - x,
      top: (room.scrollTop + y) * grown - y,
    };
    scale *= grown;
    content.style.transform = `scale(${scale})`;
    room.scrollTo(place);
  };

  const ends = new AbortController();
  const on = { signal: ends.signal, passive: false };
  room.addEventListener(
    "wheel",
    (event) => {
      // Browsers report a pinch on a trackpad as a wheel with the control key.
      if (!event.ctrlKey) return;
      event.preventDefault();
      scaleTo(scale * Math.exp(-event.deltaY / 200), event);
    },
    on,
  );
  room.addEventListener(
    "touchmove",
    (event) => {
      const [first, second] = event.touches;
      if (!first || !second) return;
      event.preventDefault();
      const [x, y] = [first.clientX - second.clientX, first.clientY - second.clientY];
      const before = spread;
      spread = Math.hypot(x, y);
      const middle = { clientX: second.clientX + x / 2, clientY: second.clientY + y / 2 };
      if (before !== undefined && before > 0) scaleTo((scale * spread) / before, middle);
    },
    on,
  );
  const release = () => {
    spread = undefined;
  };
  room.addEventListener("touchend", release, on);
  room.addEventListener("touchcancel", release, on);
  room.addEventListener("dblclick", (event) => scaleTo(scale > 1 ? 1 : doubleTapScale, event), on);
  room.addEventListener(
    "keydown",
    ({ key, ctrlKey, metaKey }) => {
      if ((key !== "+" && key !== "-") || ctrlKey || metaKey) return;
      const { left, top, width, height } = room.getBoundingClientRect();
      const middle = { clientX: left + width / 2, clientY: top + height / 2 };
      scaleTo(key === "+" ? scale * keyFactor : scale / keyFactor, middle);
    },
    on,
  );
  return () => ends.abort();
}
