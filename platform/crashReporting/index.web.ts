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
      // Some events carry a text alone, such as those of scripts from elsewhere.
      caught(event.error ?? event.message, true);
    };
    // On the phone a promise that nobody waited for does not end the app either.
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
