import { asyncScheduler, defer, map, of, take } from "rxjs";

import { fromBase64 } from "#/platform/base64";
import { device } from "#/platform/device";
import { files } from "#/platform/files";

import { getConfig, usingMockSDK } from "../host/config";
import { host } from "../host/host";
import { isBLENeedLocation } from "../host/permissions";
import { tc } from "../host/texts";
import { createNfcSdkRx } from "../nfc";
import { ptBleManager } from "../sdk";
import type { Environment } from "../state/environment";
import { analyticsClient } from "./analytics";
import { createSdkRx } from "./bluetooth/sdkRx";
import { apiClient } from "./cloud/api";
import { reportClient } from "./cloud/reports";
import { encryptP } from "./cloud/signing";
import { trackingClient } from "./cloud/tracking";
import { navigation } from "./navigation";
import { nfcManager } from "./nfcManager";
import { appStateClient$, permissionsClient, systemSettingClient } from "./phone";
import { createSimulatedSdkRx } from "./simulated/simulatedSdkRx";

/** Members can stay in the module for longer than a token lasts, so the host is asked for a fresh one. */
const token = async () => (host.token && host.options?.freshToken?.()) ?? host.token;

const isSimulated = usingMockSDK();
const sdkRx = isSimulated ? createSimulatedSdkRx() : createSdkRx(ptBleManager());

export const environment: Environment = {
  sdkRx,
  config: getConfig,
  nfcSdkRx: createNfcSdkRx(nfcManager),
  I18n: { tc },
  fileWriter: { writeFile: (name, base64) => defer(() => files.write(name, fromBase64(base64))) },
  navigation,
  permissionsClient,
  systemSettingClient: isSimulated
    ? {
        ...systemSettingClient,
        // Only the simulated adapter counts: the phone itself may have no Bluetooth.
        checkBluetoothAvailability: () =>
          sdkRx.stateChange$.pipe(
            take(1),
            map((state) => state === "PoweredOn"),
          ),
      }
    : systemSettingClient,
  appStateClient$,
  platform: { ...device, isBLENeedLocation },
  now: () => new Date(),
  get loginPage() {
    return host.loginPage;
  },
  iot: reportClient(token),
  api: apiClient(token),
  behaviorTrackingClient: trackingClient,
  scheduler: asyncScheduler,
  encrypt: (text) => defer(() => of(encryptP(text))),
  analyticsClient,
  get parameters() {
    return host.options ?? {};
  },
};
