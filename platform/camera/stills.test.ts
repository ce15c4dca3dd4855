import { AppState, type AppStateStatus } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { watchCamera } from "./interruptions.ios";
import { newStills } from "./stills";

const still = { uri: "file:///still.jpg", width: 1280, height: 720, base64: "/9j/" };

/** An iPhone's camera, which stops whenever the app is not active. */
function iPhone({ hasStarted = true } = {}) {
  const camera = { runs: true, hasEndedApp: false, swallows: false };
  let tell = (_state: AppStateStatus) => {};
  vi.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    tell = listener as typeof tell;
    return { remove: () => {} };
  });
  const stills = newStills();
  const take = () =>
    stills.take(async () => {
      camera.hasEndedApp ||= !camera.runs;
      return camera.swallows ? new Promise(() => {}) : still;
    });
  watchCamera(stills.setReady);
  stills.setReady(hasStarted);
  return { camera, take, tell: (state: AppStateStatus) => tell(state) };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("no photo is asked for while the control centre or a call lies over the camera", async () => {
  const { camera, take, tell } = iPhone();
  camera.runs = false;
  tell("inactive");
  await expect(take()).rejects.toThrow("no picture yet");
  tell("active");
  await vi.advanceTimersByTimeAsync(500);
  await expect(take()).rejects.toThrow("no picture yet");

  camera.runs = true;
  await vi.advanceTimersByTimeAsync(2000);
  expect(await take()).toBe(still);
  expect(camera.hasEndedApp).toBe(false);
});

test("no photo is asked for before the camera has started, though the question for its permission has closed", async () => {
  const { take, tell } = iPhone({ hasStarted: false });
  tell("active");
  await vi.advanceTimersByTimeAsync(5000);
  await expect(take()).rejects.toThrow("no picture yet");
});

test("the member's photo does not wait for a still that was lost in an interruption", async () => {
  const { camera, take } = iPhone();
  camera.swallows = true;
  const searched = take().catch((failure: Error) => failure.message);
  await vi.advanceTimersByTimeAsync(100);
  camera.swallows = false;
  const own = take();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await searched).toContain("gave no picture");
  expect(await own).toBe(still);
});
