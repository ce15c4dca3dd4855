import { keyValue } from "../keyValue";
import type { CrashReporting } from "./contract";
import { reportsKeptBy } from "./reports";

const keptReport = "crash";

export const crashReporting: CrashReporting = {
  ...reportsKeptBy({
    read: () => keyValue.get(keptReport),
    write: (report) => keyValue.set(keptReport, report),
    clear: () => keyValue.remove(keptReport),
  }),
  watchUncaught(caught) {
    const onError = (event: ErrorEvent) => {
      // Some events have only a message, such as those of scripts from other origins.
      caught(event.error ?? event.message, true);
    };
    // An unhandled rejection does not end the app on a phone either.
    const onRejection = (event: PromiseRejectionEvent) => {
      caught(event.reason, false);
    };
    window.addEventListener("error", onError);
    window.addEventListener("unhandledrejection", onRejection);
    return () => {
      window.removeEventListener("error", onError);
      window.removeEventListener("unhandledrejection", onRejection);
    };
  },
};
