import { Collector } from "../collector";
import { device } from "../device";
import type { CrashReporting } from "./contract";

/** Stores one report until the app runs again. */
interface Keeper {
  read(): Promise<string | null>;
  /** Must be finished when it returns: the app is about to end. */
  write(report: string): Promise<void>;
  clear(): Promise<void>;
}

const collector = new Collector(String(process.env.EXPO_PUBLIC_CRASH_COLLECTOR ?? ""));
const attributes: Record<string, string> = {};
const steps: string[] = [];
let userId = "";

function reportOf(error: unknown): object {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  return {
    name,
    message,
    stack,
    userId,
    attributes: { ...attributes },
    steps: [...steps],
    appVersion: device.appVersion,
    device: `${device.brand} ${device.model}`,
    at: new Date().toISOString(),
  };
}

async function sendKept(keeper: Keeper): Promise<void> {
  const report = await keeper.read();
  if (!report || !(await collector.send(JSON.parse(report) as object))) return;
  // Another error may have replaced it meanwhile.
  if ((await keeper.read()) === report) await keeper.clear();
}

const ignored = () => {
  console.warn("A crash could not be reported.");
};

/** Reports have the same contents on all platforms; how errors are caught and stored differs. */
export const reportsKeptBy = (keeper: Keeper): Omit<CrashReporting, "watchUncaught"> => ({
  record(error) {
    void collector.send(reportOf(error));
  },
  recordFatal(error) {
    keeper.write(JSON.stringify(reportOf(error))).catch(ignored);
  },
  sendKept() {
    sendKept(keeper).catch(ignored);
  },
  log(step) {
    steps.push(step);
    if (steps.length > 50) steps.shift();
  },
  setUserId(id) {
    userId = id;
  },
  setAttribute(name, value) {
    attributes[name] = value;
  },
});
