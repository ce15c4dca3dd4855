import { type ComponentType, createElement, lazy, useState } from "react";

import { idle } from "#/platform/idle";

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

/**
 * Loads pages ahead: they then open at once, also without a network. It takes one after the other, each when the app is
 * idle, so that a press waits for one at most. Returns the function that ends it.
 */
export function preloadWhenIdle(pages: readonly Partial<Pick<LazyPage, "preload">>[]): () => void {
  let isOver = false;
  void (async () => {
    for (const { preload } of pages) {
      await idle();
      if (isOver) return;
      // A page that fails says so when it is opened.
      await preload?.().catch(() => undefined);
    }
  })();
  return () => {
    isOver = true;
  };
}
