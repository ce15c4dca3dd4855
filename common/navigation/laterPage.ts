import { type ComponentType, createElement, lazy, useState } from "react";

/** A page whose code loads when it is first opened, or ahead of that by `bring`. */
export type LaterPage = ComponentType & { bring: () => Promise<unknown> };

export function laterPage(load: () => Promise<{ default: ComponentType }>): LaterPage {
  let brought: ComponentType | undefined;
  const bring = async () => ({ default: (brought ??= (await load()).default) });
  const Later = lazy(bring);
  function Page(props: object) {
    // React covers whatever it has to wait for, if only for a moment, for 300 ms.
    const [Shown] = useState(() => brought ?? Later);
    return createElement(Shown, props);
  }
  return Object.assign(Page, { bring });
}
