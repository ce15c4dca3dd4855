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
 * After a restart an iPhone's files can't be read until it is unlocked, but a message may already start the app. By the
 * time that somebody opens the app, the phone is unlocked, and they must not find it empty; so wait for that.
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
