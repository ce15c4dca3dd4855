import { EMPTY } from "rxjs";

import { device } from "#/platform/device";

import { getConfig } from "../../host/config";
import { addresses } from "../../host/deployment";
import { version as nfcSdkVersion } from "../../nfc/version";
import { version as bleSdkVersion } from "../../sdk/version";
import type { TrackingClient, TrackingEvent, TrackingKey, UploadResult } from "../../state/cloud";
import { version } from "../../vocabulary/version";
import { notOfTheCloud, uploadResults } from "./reports";
import { answerOf, send } from "./requests";
import { signature } from "./signing";

export const trackingClient: TrackingClient = {
  track: (events) => (events.length === 0 ? EMPTY : answerOf((signal) => upload(events, signal))),
};

async function upload(
  events: readonly TrackingEvent[],
  signal: AbortSignal,
): Promise<UploadResult<TrackingKey>[]> {
  const { status, data } = await send({
    method: "POST",
    // Countries without a tools' cloud have their events collected as well, at this address.
    origin: getConfig().iotBaseUrl ?? addresses.development.rap,
    path: "/tracking/event",
    headers: { signature: signature("tracking") },
    body: await trackingRecords(events),
    timeoutMs: 10_000,
    signal,
    accepts: 400,
  });
  const results = uploadResults<TrackingKey>(data);
  if (results) return results;
  if (status !== 400) throw notOfTheCloud();
  const messages = [{ code: "ERROR: 9999", content: JSON.stringify(data) }];
  return events.map((event) => ({ data: event, messages }));
}

async function trackingRecords(events: readonly TrackingEvent[]) {
  const [carrier, batteryLevel] = await Promise.all([device.carrier(), device.batteryLevel()]);
  const phone = {
    clientId: device.uniqueId(),
    osType: device.os,
    hasNotch: device.hasNotch,
    brand: device.brand,
    // The cloud has one name for all iPhones.
    productName: device.os === "ios" ? "iphone" : device.product,
    systemVersion: device.osVersion,
    carrier,
    fontScale: device.fontScale(),
    manufacturer: device.maker,
    batteryLevel,
  };
  const appInfo = {
    type: getConfig().appType,
    moduleVersion: version,
    bleSdkVersion,
    nfcSdkVersion,
    appVersion: device.appVersion,
    name: device.appName,
  };
  return events.map(({ isLocationEnabled, isOnline, isLoggedIn, ...content }) => ({
    clientInfo: { ...phone, isLocationEnabled, isOnline, isLoggedIn },
    content,
    appInfo,
  }));
}
