import { useTheme } from "@react-navigation/native";
import { memo, useCallback, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Coverable } from "../coverable";
import type { PageStackProps } from "./contract";

type Page = PageStackProps["descriptors"][string];

/** The visible pages: the one in front and, during a transition, others beside it. */
interface Sight {
  routes: PageStackProps["state"]["routes"];
  front: Page;
  /** Still visible beneath the page in front, which slides in. */
  below: readonly Page[];
  /** Sliding out over the page in front. */
  above: readonly Page[];
}

const keyOf = (page: Page) => page.route.key;
const has = (pages: readonly Page[], page: Page) =>
  pages.some((other) => keyOf(other) === keyOf(page));

/** The library's own view moves its pages with a script in each frame, which is too much for slow processors. */
export function PageStack({ state, descriptors }: PageStackProps) {
  const { routes, index } = state;
  const open = routes.slice(0, index + 1).map(({ key }) => descriptors[key]!);
  const front = open.at(-1)!;
  const [sight, setSight] = useState<Sight>({ routes, front, below: [], above: [] });
  if (sight.routes !== routes) setSight(nextSight(sight, routes, open));

  const end = useCallback((page: Page) => {
    setSight((now) =>
      keyOf(page) === keyOf(now.front)
        ? { ...now, below: [] }
        : { ...now, above: now.above.filter((other) => keyOf(other) !== keyOf(page)) },
    );
  }, []);

  const { below, above } = sight;
  const closed = (pages: readonly Page[]) => pages.filter((page) => !has(open, page));
  return (
    <View style={styles.stack}>
      {[...open.slice(0, -1), ...closed(below), front, ...closed(above)].map((page) => (
        <Layer
          key={keyOf(page)}
          page={page}
          isFront={page === front}
          isSeen={page === front || has(below, page) || has(above, page)}
          way={page === front ? below.length > 0 && "in" : has(above, page) && "out"}
          onEnd={end}
        />
      ))}
    </View>
  );
}

function nextSight(sight: Sight, routes: Sight["routes"], open: readonly Page[]): Sight {
  const front = open.at(-1)!;
  const before = sight.front;
  if (keyOf(front) === keyOf(before)) return { ...sight, routes, front };
  const isBack = !has(open, before) && sight.routes.some(({ key }) => key === keyOf(front));
  if ((isBack ? before : front).options.animation === "none")
    return { routes, front, below: [], above: [] };
  return isBack
    ? { routes, front, below: [], above: [...sight.above, before] }
    : { routes, front, below: [...sight.below, before], above: sight.above };
}

interface LayerProps {
  page: Page;
  isFront: boolean;
  isSeen: boolean;
  way: "in" | "out" | false;
  onEnd: (page: Page) => void;
}

const Layer = memo(function Layer({ page, isFront, isSeen, way, onEnd }: LayerProps) {
  const layer = useRef<View>(null);
  const { colors } = useTheme();

  useLayoutEffect(() => {
    if (way === false) return undefined;
    const element = layer.current as unknown as HTMLElement;
    const beside = "translateX(100%)";
    // A page that is closed while it still slides in turns back where it is.
    const from = way === "in" ? beside : getComputedStyle(element).transform;
    const slide = element.animate(
      { transform: [from, way === "in" ? "none" : beside] },
      {
        duration: 250,
        easing: "cubic-bezier(0.2, 0, 0, 1)",
        fill: way === "in" ? "none" : "forwards",
      },
    );
    slide.onfinish = () => onEnd(page);
    return () => {
      slide.onfinish = null;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a page that changes while it moves moves on
  }, [way]);

  return (
    <View
      ref={layer}
      aria-hidden={!isFront}
      style={[
        styles.layer,
        { backgroundColor: colors.background },
        !isFront && styles.behind,
        !isSeen && styles.covered,
      ]}
    >
      <Coverable isCovered={!isFront} style={styles.page}>
        {page.render()}
      </Coverable>
    </View>
  );
});

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: "hidden" },
  page: { flex: 1 },
  layer: StyleSheet.absoluteFill,
  behind: { pointerEvents: "none" },
  // Otherwise the browser lays out every page behind the open one.
  covered: { display: "none" },
});
