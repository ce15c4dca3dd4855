import { type ComponentType, createElement, lazy, useState } from "react";

/** A page whose code loads when it is first opened, or ahead of that by `preload`. */
export type LazyPage = ComponentType & { preload: () => Promise<unknown> };

export function lazyPage(load: () => Promise<{ default: ComponentType }>): LazyPage {
  let brought: ComponentType | undefined;
  const preload = async () => ({ default: (brought ??= (await load()).default) });
  const Later = lazy(preload);
  function Page(props: object) {
    // Draw loaded code directly: React keeps the fallback of a lazy component for 300 ms, however short the wait.
    const [Shown] = useState(() => brought ?? Later);
    return createElement(Shown, props);
  }
  return Object.assign(Page, { preload });
}
