import { expect, test, vi } from "vitest";

const phone = vi.hoisted(() => ({
  // Lying on its side.
  window: { width: 915, height: 412, scale: 2.625 },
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

test.each([
  ["the same, turned upright", { width: 412, height: 915 }, 0],
  ["lower", { width: 412, height: 867 }, 0],
  ["that of a phone that is unfolded", { width: 690, height: 829 }, 0],
  ["that of a phone that is folded", { width: 344, height: 882 }, 1],
  ["that of a larger display size", { width: 360, height: 800, scale: 3 }, 1],
])(
  "the app starts again if its pages would be cut off: the window is %s",
  async (_now, window, restarts) => {
    await import("./index.android");
    phone.restarts = 0;
    phone.changed({ window: { ...phone.window, ...window } });
    expect(phone.restarts).toBe(restarts);
  },
);
