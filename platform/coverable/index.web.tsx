import { useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { type CoverableProps, quickMs, type ShadeProps } from "./contract";

export function Coverable({ isCovered, takesFocus = false, style, ...view }: CoverableProps) {
  const region = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    const element = region.current;
    if (!element) return undefined;
    element.inert = isCovered;
    return isCovered ? keepFocus(element) : undefined;
  }, [isCovered]);

  // Name the dialog before it takes the focus, since that is when it is read out.
  const isDialog = view.role === "dialog";
  useLayoutEffect(() => {
    const element = region.current;
    if (isDialog && element) element.setAttribute("aria-label", nameOf(element));
  });

  useLayoutEffect(() => {
    const element = region.current;
    // Don't take the focus from somebody who is working in the page around the app.
    if (!takesFocus || !element || !document.hasFocus()) return;
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  }, [takesFocus]);

  return (
    <View
      ref={region}
      tabIndex={takesFocus ? -1 : undefined}
      style={[styles.unmarked, style]}
      {...view}
    />
  );
}

export function Shade({ isPageInFront: _inert, ...view }: ShadeProps) {
  const shade = useRef<View & HTMLElement>(null);
  useLayoutEffect(() => {
    const { current: element } = shade;
    const parent = element?.parentElement;
    if (!parent) return undefined;
    const isCovered = (place: EventTarget | null) =>
      place instanceof Node && parent.contains(place) && !element.contains(place);
    const holdKeys = (event: KeyboardEvent) => {
      if (event.key === "Escape" || !(isCovered(event.target) || leadsOut(event))) return;
      event.preventDefault();
      event.stopPropagation();
    };
    window.addEventListener("keydown", holdKeys, true);

    const covered = new Set<HTMLElement>();
    const cover = () => {
      for (const other of parent.children)
        if (other !== element && other instanceof HTMLElement && !other.inert) {
          other.inert = true;
          covered.add(other);
        }
    };
    // A page may draw more of itself while it waits.
    const growth = new MutationObserver(cover);
    // "Try again" goes as soon as it is pressed, and the focus with it.
    let returnFocus = () => queueMicrotask(giveBack);
    // Not at once: the Tab key begins a wait when a field loses the focus, and before the next one has it.
    const start = setTimeout(() => {
      returnFocus = keepFocus(parent);
      cover();
      growth.observe(parent, { childList: true });
    }, quickMs);
    return () => {
      window.removeEventListener("keydown", holdKeys, true);
      clearTimeout(start);
      growth.disconnect();
      for (const other of covered) other.inert = false;
      returnFocus();
    };
  }, []);
  return <View ref={shade} {...view} />;
}

const places = "a[href], button, input, textarea, iframe, [tabindex='0']";

/** Whether the Tab key finds no place in the app. It would lead into the page around it, and the focus not return. */
const leadsOut = ({ key }: KeyboardEvent) =>
  key === "Tab" &&
  ![...document.querySelectorAll(places)].some(
    (place) => !place.closest("[inert]") && place.checkVisibility(),
  );

/** The heading, or else the first text. Texts have a `dir` attribute; icons are texts without letters. */
function nameOf(dialog: HTMLElement): string {
  const texts = [
    ...dialog.querySelectorAll("[role=heading], h1"),
    ...dialog.querySelectorAll("[dir]"),
  ];
  return texts.find(({ textContent }) => /\p{L}/u.test(textContent))?.textContent ?? "";
}

/** Where the focus was in a region that is covered. Meanwhile a dialog may cover the region a second time. */
let lost: HTMLElement | undefined;

/** Remembers where the focus is in a region that is being covered. Returns the function that returns it there. */
function keepFocus(region: HTMLElement): () => void {
  const now = document.activeElement;
  const focused = now === document.body ? lost : (now as HTMLElement);
  const last = focused && region.contains(focused) ? focused : undefined;
  lost = last;
  return () => queueMicrotask(() => giveBack(last));
}

/** Whether the focus is nowhere, or where nobody can use it. */
function isFocusFree(): boolean {
  const now = document.activeElement;
  return document.hasFocus() && (now === document.body || Boolean(now?.closest("[inert]")));
}

/** Returns the focus, unless something else has taken it meanwhile. Called after all changes of the same update. */
function giveBack(last?: HTMLElement) {
  lost = undefined;
  if (!isFocusFree()) return;
  // Hidden and covered elements don't accept the focus, and the pressed one may be gone, like an entry that a dialog has
  // deleted.
  last?.focus({ preventScroll: true });
  // After the other regions that show again: a page that was left while it waited must not keep the next one from
  // returning the focus.
  queueMicrotask(focusTitle);
}

function focusTitle() {
  for (const title of document.querySelectorAll<HTMLElement>("[role=heading][tabindex]")) {
    if (!isFocusFree()) return;
    title.focus({ preventScroll: true });
  }
}

// A focus ring around the whole view would tell nobody where the focus is. Width 0, since the browser's ring has a
// width of its own.
const styles = StyleSheet.create({ unmarked: { outlineStyle: "solid", outlineWidth: 0 } });
