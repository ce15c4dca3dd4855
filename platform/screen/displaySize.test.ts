import { expect, test, vi } from "vitest";

const phone = vi.hoisted(() => ({
  window: { width: 412, height: 915, scale: 2.625 },
  changed: (_now: { window: object }) => {},
  restarts: 0,
}));
vi.mock("expo", () => ({
  async reloadAppAsync() {
    phone.restarts++;
  },
}));
vi.mock("react-native", () => ({
  Dimensions: {
    get: () => phone.window,
    addEventListener: (_name: string, listener: typeof phone.changed) => {
      phone.changed = listener;
    },
  },
}));

test("the app starts again for another display size, as its sizes are measured only once", async () => {
  await import("./index.native");
  phone.changed({ window: { ...phone.window, height: 867 } });
  expect(phone.restarts).toBe(0);
  phone.changed({ window: { width: 360, height: 800, scale: 3 } });
  expect(phone.restarts).toBe(1);
});
