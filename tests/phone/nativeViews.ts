import type { Engine } from "./engine";

/** A view in the phone's tree. React never changes one, but passes a changed copy. */
export interface NativeView {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: readonly NativeView[];
  /** React needs this to handle an event of the view. */
  target: unknown;
}
/** React refers to views only by these. */
type Handle = object;
type TellReact = (target: unknown, event: string, payload: unknown) => void;

export const screen = { x: 0, y: 0, width: 375, height: 812 };

/**
 * The native half of React's renderer. React tells it what to show, and it reports a layout to each view: the whole
 * screen.
 */
export function nativeViews(
  engine: Engine,
  make: (name: string) => void,
  show: (views: readonly NativeView[]) => void,
) {
  const views = new WeakMap<Handle, NativeView>();
  const placed = new Set<number>();
  let tellReact: TellReact;

  const hold = (view: NativeView): Handle => {
    const handle = engine.own({}) as Handle;
    views.set(handle, view);
    return handle;
  };
  const copy = (handle: Handle, change: Partial<NativeView>) => {
    const view = views.get(handle)!;
    return hold({ ...view, ...change, props: { ...view.props, ...change.props } });
  };
  const place = (view: NativeView) => {
    if (view.props["onLayout"] && !placed.has(view.tag)) {
      placed.add(view.tag);
      setTimeout(() => tellReact(view.target, "topLayout", engine.own({ layout: screen })));
    }
    view.children.forEach(place);
  };

  return {
    createNode(tag: number, name: string, _root: number, props: object, target: unknown) {
      make(name);
      return hold({ tag, name, props: { ...props }, children: [], target });
    },
    cloneNodeWithNewChildren: (view: Handle) => copy(view, { children: [] }),
    cloneNodeWithNewProps: (view: Handle, props: NativeView["props"]) => copy(view, { props }),
    cloneNodeWithNewChildrenAndProps: (view: Handle, props: NativeView["props"]) =>
      copy(view, { children: [], props }),
    appendChild(parent: Handle, child: Handle) {
      const view = views.get(parent)!;
      view.children = [...view.children, views.get(child)!];
    },
    createChildSet: (): Handle[] => [],
    appendChildToSet: (set: Handle[], child: Handle) => void set.push(child),
    completeRoot(_root: number, set: Handle[]) {
      const shown = set.map((handle) => views.get(handle)!);
      show(shown);
      shown.forEach(place);
    },
    registerEventHandler(handler: TellReact) {
      tellReact = handler;
    },
    measure: (_view: Handle, tell: (...place: number[]) => void) =>
      tell(0, 0, screen.width, screen.height, 0, 0),
    measureInWindow: (_view: Handle, tell: (...place: number[]) => void) =>
      tell(0, 0, screen.width, screen.height),
    getBoundingClientRect: () => [0, 0, screen.width, screen.height],
  };
}

/** Everything visible, and the texts outside of a `Text`, which would crash the app on a phone. */
export function drawnIn(
  views: readonly NativeView[],
  inText = false,
): { contents: string[]; bareTexts: string[] } {
  const parts = views.map(({ name, props, children }) => {
    if (name === "RCTRawText") {
      const text = String(props["text"]);
      return { contents: text.trim() ? [text] : [], bareTexts: inText ? [] : [text] };
    }
    const { contents, bareTexts } = drawnIn(children, /Text/.test(name));
    return {
      contents: /Image|Web|Camera|Pdf/.test(name) ? [name, ...contents] : contents,
      bareTexts,
    };
  });
  return {
    contents: parts.flatMap(({ contents }) => contents),
    bareTexts: parts.flatMap(({ bareTexts }) => bareTexts),
  };
}
