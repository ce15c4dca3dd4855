import { Collector } from "../collector";
import { device } from "../device";
import type { Analytics, AnalyticsAccount, AnalyticsData } from "./contract";

interface Entry {
  type: "view" | "event";
  name: string;
  data: AnalyticsData;
}

const collector = new Collector(String(process.env.EXPO_PUBLIC_ANALYTICS_COLLECTOR ?? ""));
const beforeStart: Entry[] = [];
let started: { account: AnalyticsAccount; visitor: Promise<string> } | undefined;

async function send({ type, name, data }: Entry): Promise<void> {
  if (!started) {
    beforeStart.push({ type, name, data });
    return;
  }
  const { account, visitor } = started;
  await collector.send({
    ...data,
    tealium_account: account.account,
    tealium_profile: account.profile,
    tealium_environment: account.environment,
    tealium_visitor_id: await visitor,
    tealium_event_type: type,
    tealium_event: name,
    app_version: device.appVersion,
    device: device.model,
  });
}

export const analytics: Analytics = {
  start(account) {
    started = { account, visitor: device.uniqueId() };
    for (const entry of beforeStart.splice(0)) void send(entry);
  },
  view: (name, data = {}) => void send({ type: "view", name, data }),
  event: (name, data = {}) => void send({ type: "event", name, data }),
};
