import type { CrashReporting } from "./contract";
import { reports } from "./reports";

type Handler = (error: unknown, fatal?: boolean) => void;

/** React Native's own place for errors that nobody caught. */
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

export const crashReporting: CrashReporting = {
  ...reports,
  watchUncaught(caught) {
    const before = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, fatal = false) => {
      caught(error, fatal);
      before(error, fatal);
    });
    return () => {
      ErrorUtils.setGlobalHandler(before);
    };
  },
};
