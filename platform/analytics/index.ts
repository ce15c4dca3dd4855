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
let started: { account: AnalyticsAccount; visitor: string } | undefined;

function send({ type, name, data }: Entry): void {
  if (!started) {
    beforeStart.push({ type, name, data });
    return;
  }
  const { account, visitor } = started;
  void collector.send({
    ...data,
    tealium_account: account.account,
    tealium_profile: account.profile,
    tealium_environment: account.environment,
    tealium_visitor_id: visitor,
    tealium_event_type: type,
    tealium_event: name,
    app_version: device.appVersion,
    device: device.model,
  });
}

export const analytics: Analytics = {
  start(account) {
    started = { account, visitor: device.uniqueId() };
    for (const entry of beforeStart.splice(0)) send(entry);
  },
  view: (name, data = {}) => send({ type: "view", name, data }),
  event: (name, data = {}) => send({ type: "event", name, data }),
};
