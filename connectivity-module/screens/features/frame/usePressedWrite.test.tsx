// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { expect, test } from "vitest";

import { rootReducer } from "#/connectivity-module/state/rootReducer";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { usePressedWrite } from "./usePressedWrite";

const store = createStore(rootReducer);
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const tool: DeviceRecord = {
  id: "a",
  ptId: "a",
  toolName: "",
  eloNumber: "",
  capabilities: {},
  connected: true,
  toolPermission: "LOW",
};

test("a change that waits for the member's word does not come back with a tool that was lost", () => {
  const { result, rerender } = renderHook(usePressedWrite, { initialProps: tool, wrapper });
  const isAsked = () => result.current[1] !== undefined;
  act(() => result.current[0]({ POWERTRAIN_SPEED_LEVELS_RPM: [3400, 6600, 9800] }));
  expect(isAsked()).toBe(true);
  rerender({ ...tool, connected: false });
  rerender(tool);
  expect(isAsked()).toBe(false);
});
