import { files } from "../files";
import type { CrashReporting } from "./contract";
import { reportsKeptBy } from "./reports";

type Handler = (error: unknown, fatal?: boolean) => void;

/** React Native's global handler of uncaught errors. */
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

const keptReport = "crash.json";

export const crashReporting: CrashReporting = {
  // A file is written at once, while the key-value storage writes later.
  ...reportsKeptBy({
    read: () => files.readText(keptReport),
    write: (report) => files.write(keptReport, report),
    clear: () => files.remove(keptReport),
  }),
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
