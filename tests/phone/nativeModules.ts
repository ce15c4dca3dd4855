import { randomFillSync } from "node:crypto";

import type { Engine } from "./engine";
import { type Network, SharedObject } from "./expoNatives";

type Answers = Readonly<Record<string, unknown>>;
type Tell = (...values: unknown[]) => void;

/**
 * The answers of the native modules, by their names on a phone. Most packages need no entry, since `silent` handles all
 * other calls. Add one when the app can't continue without an answer.
 */
export function nativeModules(network: Network, engine: Engine): Record<string, Answers> {
  const kept = new Map<string, string>();
  // The two phones have different names for this module.
  const links = { getInitialURL: () => Promise.resolve(null) };
  const animations = {
    // Animations finish at once, except for those that loop for ever.
    startAnimatingNode(
      _id: number,
      _node: number,
      { iterations }: { iterations?: number },
      end: Tell,
    ) {
      if (iterations !== -1) setTimeout(() => end({ finished: true }));
    },
  };

  return {
    ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes) },
    ExpoFetchModule: network.module(),
    ExpoLocalization: {
      getLocales: () => [{ languageTag: "en-MY", regionCode: "MY" }],
      getCalendars: () => [{ timeZone: "Asia/Kuala_Lumpur" }],
    },
    ImageLoader: {
      getSize: () => Promise.resolve([4, 3]),
      prefetchImage: () => Promise.resolve(true),
    },
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: Tell) => engine.globals["setTimeout"](work, 1, engine.own({})),
      cancelIdleCallback: (call: number) => engine.globals["clearTimeout"](call),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    RNCAsyncStorage: {
      multiGet: (keys: string[], tell: Tell) =>
        tell(
          null,
          keys.map((key) => [key, kept.get(key) ?? null]),
        ),
      multiSet(rows: [string, string][], tell: Tell) {
        for (const [key, value] of rows) kept.set(key, value);
        tell(null);
      },
      multiRemove(keys: string[], tell: Tell) {
        for (const key of keys) kept.delete(key);
        tell(null);
      },
    },
    ReanimatedModule: {
      installTurboModule() {
        engine.globals["__reanimatedModuleProxy"] = silent({});
        return true;
      },
    },
    WorkletsModule: {
      installTurboModule() {
        // Everything that is passed to the other thread has a counterpart there.
        engine.globals["__workletsModuleProxy"] = new Proxy(
          {},
          { get: () => () => engine.own({}) },
        );
        return true;
      },
    },
  };
}

/** Handles every call without an answer of its own, in the way that the call's name suggests. */
export function silent(answers: Answers, called?: (name: string) => void): object {
  const answerTo = (name: string): unknown => {
    if (name in answers) return answers[name];
    if (/^[A-Z]/.test(name)) return SharedObject;
    if (name === "addListener") return () => ({ remove() {} });
    if (name.endsWith("PermissionsAsync")) return () => Promise.resolve({ granted: true });
    return () => (name.endsWith("Async") ? Promise.resolve(null) : undefined);
  };
  return new Proxy(answers, {
    get(_, name) {
      // Otherwise a promise would take the object for another promise.
      if (typeof name !== "string" || name === "then") return undefined;
      called?.(name);
      return answerTo(name);
    },
  });
}
