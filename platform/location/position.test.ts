import { expect, test, vi } from "vitest";

import { current } from "./position.native";

/** An Android phone whose owner doesn't let Google locate it. */
const phone = vi.hoisted(() => ({ dialogs: 0 }));
vi.mock("expo-location", () => ({
  Accuracy: {},
  async getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
    if (mayShowUserSettingsDialog) phone.dialogs++;
    return { coords: { latitude: 3.1, longitude: 101.7, accuracy: 20 }, timestamp: 5 };
  },
}));

test("a position opens no dialog over the app", async () => {
  const position = await current({ timeoutMs: 1000, coarse: true });
  expect(position).toEqual({ latitude: 3.1, longitude: 101.7, accuracy: 20, time: 5 });
  expect(phone.dialogs).toBe(0);
});
