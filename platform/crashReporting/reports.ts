import { Collector } from "../collector";
import { device } from "../device";
import type { CrashReporting } from "./contract";

const collector = new Collector(String(process.env.EXPO_PUBLIC_CRASH_COLLECTOR ?? ""));
const attributes: Record<string, string> = {};
const steps: string[] = [];
let userId = "";

/** What a report holds is the same on both platforms; only how errors are caught differs. */
export const reports: Omit<CrashReporting, "watchUncaught"> = {
  record(error) {
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    collector.send({
      name,
      message,
      stack,
      userId,
      attributes: { ...attributes },
      steps: [...steps],
      appVersion: device.appVersion,
      device: `${device.brand} ${device.model}`,
      at: new Date().toISOString(),
    });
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
};
