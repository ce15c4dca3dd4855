import { appState } from "../appState";
import { asyncStorage } from "./asyncStorage";
import type { KeyValue } from "./contract";

const opened = () =>
  new Promise<void>((resolve) => {
    const end = appState.watch((state) => {
      if (state !== "active") return;
      end();
      resolve();
    });
  });

/**
 * After a restart an iPhone keeps its files shut until it is unlocked, and may start the app even so, for a message. Who
 * opens the app later has unlocked the phone and must not find an empty one, so what can't be read waits for that.
 */
async function unlocked<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  try {
    return await read();
  } catch (failure) {
    if (appState.current() === "active") throw failure;
    await opened();
    return read();
  }
}

export const keyValue: KeyValue = {
  ...asyncStorage,
  get: (key) => unlocked(() => asyncStorage.get(key)),
  keys: () => unlocked(() => asyncStorage.keys()),
  getAll: (keys) => unlocked(() => asyncStorage.getAll(keys)),
};
