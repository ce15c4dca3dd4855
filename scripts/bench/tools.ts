import "./browserHalves";
import { asyncScheduler, NEVER } from "rxjs";

import { getConfig } from "#/connectivity-module/host/config";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { CommandAccessToken } from "#/connectivity-module/messages/commands";
import { CoMo2DataCoder } from "#/connectivity-module/messages/como2DataCoder";
import { decodeFrame } from "#/connectivity-module/messages/frame";
import { FeatureImpactControlALeft } from "#/connectivity-module/messages/settings/impactControl";
import { FeatureWorkLightBrightness } from "#/connectivity-module/messages/settings/lights";
import { recordTypes } from "#/connectivity-module/messages/wire";
import { makePtBleManager } from "#/connectivity-module/sdk/bluetoothTools";
import { createSdkRx } from "#/connectivity-module/shell/bluetooth/sdkRx";
import type { Environment } from "#/connectivity-module/state/environment";
import { createModuleStore } from "#/connectivity-module/state/moduleStore";
import { pageActions } from "#/connectivity-module/state/pages";
import { scanActions } from "#/connectivity-module/state/scan";
import { CommandType, MessageType } from "#/connectivity-module/vocabulary/messageKinds";
import { BluetoothTools } from "#/stand-in/tools";

import { type Figure, timesAsLong } from "./figures";

/** What the flows use while tools are only being scanned. */
const environment = {
  scheduler: asyncScheduler,
  now: () => new Date(),
  config: getConfig,
  sdkRx: { stateChange$: NEVER },
  I18n: { tc: String },
  appStateClient$: NEVER,
  platform: { isBLENeedLocation: () => false },
  parameters: {},
  navigation: { getCurrent: () => undefined },
  systemSettingClient: {
    checkBluetoothAvailability: () => NEVER,
    checkLocationAvailability: () => NEVER,
    locationAvailabilityChange$: NEVER,
  },
  api: { getServiceStatus: () => NEVER },
  analyticsClient: { trackView() {} },
  behaviorTrackingClient: { track: () => NEVER },
} as unknown as Environment;

/**
 * How long library and store work on one second of 200 tools that advertise ten times each, with the list of new tools
 * open. The pages get the rest of each frame.
 */
async function workInACrowd(): Promise<number> {
  const tools = new BluetoothTools();
  tools.crowd(200);
  const { central } = tools;
  const startDeviceScan = central.startDeviceScan.bind(central);
  let work = 0;
  central.startDeviceScan = (services, options, found) =>
    startDeviceScan(services, options, (...call) => {
      const start = performance.now();
      found(...call);
      work += performance.now() - start;
    });
  const sdkRx = createSdkRx(makePtBleManager(() => central));
  const { dispatch } = createModuleStore({ ...environment, sdkRx });
  dispatch(scanActions.startScan());
  dispatch(pageActions.mountAddToolsPage());
  // Each tool is reported every two seconds. The first reports take longer, and later ones may be disturbed.
  let least = Infinity;
  for (let round = 0; round < 6; round++) {
    work = 0;
    await new Promise((resolve) => setTimeout(resolve, 2000));
    least = Math.min(least, work / 2);
  }
  dispatch(scanActions.stopScan());
  return least;
}

/**
 * Requests out and their answers in, through the whole message layer and through the schema library alone. An answer is
 * decoded into the message of its request, so neither side creates new contents.
 */
function messagesAgainstSchema(): number {
  const samples = [
    new FeatureWorkLightBrightness({ IsWorklightEnabled: true, BrightnessPercentage: 70 }),
    new FeatureImpactControlALeft({
      ImpactDetectionSensitivity: 3,
      MaxSpindleSpeedInReaction: 230,
      ReactionDuration: 5,
    }),
    new CommandAccessToken({ AccessToken: 4_503_599_627_370_497 }),
  ].map((message) => ({
    message,
    content: message.value,
    record: recordTypes[message.messageId],
  }));
  const throughAll = () => {
    for (const { message } of samples) {
      const frame = CoMo2DataCoder.shared.encode(MessageType.Request, CommandType.Write, message);
      message.decode(decodeFrame(frame).payload);
    }
  };
  const throughSchema = () => {
    for (const { record, content } of samples) record.decode(record.encode(content).finish());
  };
  return timesAsLong(throughAll, throughSchema);
}

export async function measure(): Promise<Figure[]> {
  // Show warnings: if a flow fails, the measurement means nothing.
  setLogLevel(LogLevel.Warn);
  return [
    {
      name: "200 tools, ten calls a second: work in a second",
      value: await workInACrowd(),
      unit: "ms",
      // Then a phone that is ten times slower still has four fifths of each frame left.
      goal: 20,
    },
    {
      name: "Messages against the schema library alone",
      value: messagesAgainstSchema(),
      unit: "times",
      goal: 2,
    },
  ];
}
