import { beforeEach, expect, onTestFinished, test, vi } from "vitest";

import { tracking } from "./index.ios";

const phone = vi.hoisted(() => ({
  request: async (): Promise<{ status: string }> => ({ status: "granted" }),
  state: "active",
  listeners: new Set<(state: string) => void>(),
}));
vi.mock("expo-tracking-transparency", () => ({
  requestTrackingPermissionsAsync: () => phone.request(),
}));
vi.mock("react-native", () => ({
  AppState: {
    get currentState() {
      return phone.state;
    },
    addEventListener(_name: string, listener: (state: string) => void) {
      phone.listeners.add(listener);
      return { remove: () => phone.listeners.delete(listener) };
    },
  },
}));

const become = (state: string) => {
  phone.state = state;
  for (const listener of phone.listeners) listener(state);
};
const aMoment = () => new Promise((resolve) => setTimeout(resolve));

const answers: boolean[] = [];
const ask = () => tracking.ask((isAllowed) => void answers.push(isAllowed));
beforeEach(() => {
  answers.length = 0;
  phone.listeners.clear();
  phone.state = "active";
});

test.each<[string, typeof phone.request, boolean]>([
  ["granted", async () => ({ status: "granted" }), true],
  ["refused", async () => ({ status: "denied" }), false],
  ["not to be asked for", () => Promise.reject(new Error("no such question")), true],
])("leave that is %s is told once", async (_how, request, isAllowed) => {
  phone.request = request;
  ask();
  become("active");
  await aMoment();
  expect(answers).toEqual([isAllowed]);
  expect(phone.listeners.size).toBe(0);
});

test("a dialog that the phone drops because of another one is shown after that", async () => {
  let isCovered = true;
  phone.request = async () => ({ status: isCovered ? "undetermined" : "denied" });
  ask();
  become("inactive");
  await aMoment();
  expect(answers).toEqual([]);
  isCovered = false;
  become("active");
  await aMoment();
  expect(answers).toEqual([false]);
});

test("a dialog that the phone drops right after another one is shown again", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const request = vi.fn<typeof phone.request>(async () => ({ status: "undetermined" }));
  phone.request = request;
  ask();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(request).toHaveBeenCalledTimes(2);
  request
    .mockResolvedValueOnce({ status: "undetermined" })
    .mockResolvedValue({ status: "granted" });
  become("active");
  await vi.advanceTimersByTimeAsync(1000);
  expect(answers).toEqual([true]);
});

test("nothing is asked after the page was left", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  phone.request = async () => ({ status: "undetermined" });
  const end = ask();
  await vi.advanceTimersByTimeAsync(0);
  end();
  phone.request = vi.fn<typeof phone.request>();
  become("active");
  await vi.advanceTimersByTimeAsync(1000);
  expect(phone.request).not.toHaveBeenCalled();
  expect(answers).toEqual([]);
});
