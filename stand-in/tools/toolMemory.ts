import { toHex } from "#/connectivity-module/link/hex";
import { area1 } from "#/connectivity-module/nfc/fields/basicInfoArea";
import {
  area3,
  type DataLogTypes,
  type DatalogValues,
} from "#/connectivity-module/nfc/fields/datalogArea";
import { allDatalogs } from "#/connectivity-module/nfc/fields/datalogs";
import { area2 } from "#/connectivity-module/nfc/fields/generalDataArea";
import { noBytes } from "#/connectivity-module/nfc/kit/codec";
import { OMNI } from "#/connectivity-module/nfc/kit/fields";
import { makerSettings } from "#/connectivity-module/nfc/makerSettings";
import { ModuleType } from "#/connectivity-module/nfc/tags/basicInfo";
import { basicInfoRecords } from "#/connectivity-module/nfc/tags/basicInfoRecords";

import type { NfcToolPlan } from "./nfcToolPlans";

/** The NDEF message that every phone can read. `identity`: the tool's ten bytes; `uid`: that of its tag, in hex. */
export function basicInfoBytes(identity: Uint8Array, protocolVersion: string, uid: string) {
  const appLinkUrl = `${makerSettings.appLink}/${toHex(identity)}`;
  const info = { appLinkUrl, moduleType: ModuleType.Standard, protocolVersion };
  return area1().print({ CC: "e1402401", records: basicInfoRecords(info, uid) }, noBytes);
}

export const generalDataBytes = (
  { number, serialNumber, software = "1.4.2" }: NfcToolPlan,
  uuid = OMNI,
): Uint8Array =>
  area2.print(
    {
      HARDWARE_VERSION: "1.0.0",
      SOFTWARE_VERSION: "1.4.2",
      PTID: { baretool: number, serial: serialNumber },
      UUID: uuid,
      EXTENDED_MCU_SOFTWARE_VERSION: software,
    },
    noBytes,
  );

/** The running time is stored in tenths of a second. */
const perHour = 36_000;

/** A plausible count after a year's work, different for each bin of a log. */
function usage(id: number, bin: number, width: number): number {
  const small = (id * 37 + bin * 53) % 200;
  return width === 1 ? small : small * 60;
}

/** Newest first; the other places are empty. */
const failures = [
  { type: 7, time: 412_000 },
  { type: 3, time: 268_500 },
];
const failureMemory = Array.from(
  { length: 16 },
  (_, slot) => failures[slot] ?? { type: 0, time: 0 },
);

/** The initial counters of a tool. */
export function firstCounts({ logs, hoursRun, services }: NfcToolPlan): DatalogValues {
  const particular: DatalogValues = {
    FAILURE_MEMORY: failureMemory,
    RUNTIME_MOTOR_COUNTER: hoursRun * perHour,
    SERVICE_RECORDS: Array.from({ length: 10 }, (_, slot) => services[slot] ?? 0),
  };
  const usual = allDatalogs.map(({ name, id, size, bins }) => {
    const list = Array.from({ length: bins }, (_, bin) => usage(id, bin, size / bins));
    return [name, bins === 1 ? list[0] : list] as const;
  });
  const all = { ...Object.fromEntries(usual), ...particular };
  return Object.fromEntries(
    Object.entries(all).filter(([name]) => logs.includes(name as DataLogTypes)),
  );
}

export const loggingDataBytes = (counts: DatalogValues): Uint8Array => area3.print(counts, noBytes);

/** The counters after some more hours of work. */
export function countsAfter(counts: DatalogValues, hours: number): DatalogValues {
  const { RUNTIME_MOTOR_COUNTER: runtime, PRECISION_CLUTCH_COUNTER: clutches } = counts;
  return {
    ...counts,
    ...(runtime !== undefined && { RUNTIME_MOTOR_COUNTER: runtime + hours * perHour }),
    ...(clutches !== undefined && { PRECISION_CLUTCH_COUNTER: clutches + hours * 1500 }),
  };
}

/** A service is stored with the running time in minutes, as long as there is a free place. */
export function countsAfterService(counts: DatalogValues): DatalogValues {
  const { RUNTIME_MOTOR_COUNTER: runtime = 0, SERVICE_RECORDS: services = [] } = counts;
  const next = services.indexOf(0);
  const minutes = Math.floor((60 * runtime) / perHour);
  return { ...counts, SERVICE_RECORDS: services.map((held, at) => (at === next ? minutes : held)) };
}
