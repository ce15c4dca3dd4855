import {
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from "@react-navigation/native";

/** The root stack, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Calls `leave` once when another page covers or replaces the one in front. Returns what ends the watch. */
export function whenPageIsLeft(leave: () => void): () => void {
  const page = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  const end = navigationRef.addListener("state", ({ data }) => {
    if (isInFront(page, data.state)) return;
    end();
    leave();
  });
  return end;
}

/** Whether the page or one that stands in it has the focus: the tabs of a page may come later than the page itself. */
function isInFront(
  page: string | undefined,
  stack: NavigationState | PartialState<NavigationState> | undefined,
): boolean {
  const front = stack?.routes[stack.index ?? 0];
  return front !== undefined && (front.key === page || isInFront(page, front.state));
}
