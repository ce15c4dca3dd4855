// @vitest-environment happy-dom
import { NavigationContext } from "@react-navigation/native";
import { act, cleanup, render, screen } from "@testing-library/react";
import type { ContextType } from "react";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { commonActions } from "../state/common/common";
import { rootReducer } from "../state/rootReducer";
import type { ModuleAction } from "../state/rootState";
import { deviceActions } from "../state/tool/deviceActions";
import { RefreshBubble } from "./refreshBubble";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const tool = { id: "a", ptId: "a", toolName: "", eloNumber: "", capabilities: {}, isNfc: true };

/** A page with the bubble, which another page can cover. */
function openPage() {
  const closings = vi.fn<() => void>();
  const first = rootReducer(undefined, commonActions.leaveConnectivity());
  const store = createStore(
    (state: typeof first = first, action: ModuleAction) => {
      if (action.type === "tool/CLOSE_REFRESH_BUBBLE") closings();
      return rootReducer(state, action);
    },
    { ...first, connectivity: { ...first.connectivity, devices: [tool] } },
  );
  let isInFront = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isInFront,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const { unmount } = render(
    <NavigationContext value={navigation}>
      <Provider store={store}>
        <RefreshBubble id="a" text="Refresh" top={0} left={0} />
      </Provider>
    </NavigationContext>,
  );
  return {
    closings,
    leave: unmount,
    remind: () => act(() => void store.dispatch(deviceActions.displayRefreshBubble(tool)())),
    setInFront: (now: boolean) =>
      act(() => {
        isInFront = now;
        for (const listener of listeners) listener();
      }),
  };
}
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
const isShown = () => screen.queryByText("Refresh") !== null;

test("each reminder shows for two seconds, however long the page has been open", () => {
  const { closings, remind } = openPage();
  pass(1500);
  remind();
  pass(1900);
  expect(isShown()).toBe(true);
  pass(200);
  expect(isShown()).toBe(false);
  expect(closings).toHaveBeenCalledOnce();
});

test("a covered page keeps its reminder, and one that is left on show ends it", () => {
  const { closings, remind, setInFront, leave } = openPage();
  setInFront(false);
  remind();
  pass(5000);
  expect(closings).not.toHaveBeenCalled();
  setInFront(true);
  expect(isShown()).toBe(true);
  leave();
  expect(closings).toHaveBeenCalledOnce();
});
