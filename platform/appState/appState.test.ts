import { expect, test, vi } from "vitest";

import { appState } from "./index.native";

const phone = vi.hoisted(() => ({
  currentState: "active",
  tell: (_status: string) => {},
}));
vi.mock("react-native", () => ({
  AppState: {
    get currentState() {
      return phone.currentState;
    },
    addEventListener: (_event: string, listener: typeof phone.tell) => {
      phone.tell = listener;
      return { remove: () => {} };
    },
  },
}));

test("a system view over the app on an iPhone does not count as leaving it", () => {
  const told: string[] = [];
  appState.watch((state) => told.push(state));
  const pass = (...statuses: string[]) => {
    for (const status of statuses) {
      phone.currentState = status;
      phone.tell(status);
    }
    return [appState.current(), ...told.splice(0)];
  };
  expect(pass("inactive")).toEqual(["active"]);
  expect(pass("active")).toEqual(["active"]);
  expect(pass("inactive", "background")).toEqual(["background", "background"]);
  expect(pass("active")).toEqual(["active", "active"]);
});
