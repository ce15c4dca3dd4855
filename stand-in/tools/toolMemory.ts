import { toHex } from "../../connectivity-module/link/hex";
import { area1 } from "../../connectivity-module/nfc/fields/basicInfoArea";
import { area3, type DatalogValues } from "../../connectivity-module/nfc/fields/datalogArea";
import { allDatalogs } from "../../connectivity-module/nfc/fields/datalogs";
import { area2 } from "../../connectivity-module/nfc/fields/generalDataArea";
import { noBytes } from "../../connectivity-module/nfc/kit/codec";
import { OMNI } from "../../connectivity-module/nfc/kit/fields";
import { makerSettings } from "../../connectivity-module/nfc/makerSettings";
import { BasicInfoField } from "../../connectivity-module/nfc/tags/basicInfo";
import type { NfcToolPlan } from "./nfcToolPlans";

const httpsPrefix = 0x04;
const utf8 = (text: string) => new TextEncoder().encode(text);

const field = (type: BasicInfoField, text: string) => [type, text.length, ...utf8(text)];

/** The message that every phone can read. `identity`: the tool's ten bytes. */
export function basicInfoBytes(identity: Uint8Array, protocolVersion: string): Uint8Array {
  const link = `${makerSettings.appLink}/${toHex(identity)}`.replace("https://", "");
  const texts = [
    ...field(BasicInfoField.moduleType, "0"),
    ...field(BasicInfoField.protocolVersion, protocolVersion),
  ];
  const records = [
    { tnf: 1, type: "U", payload: Uint8Array.from([httpsPrefix, ...utf8(link)]) },
    { tnf: 1, type: "T", payload: Uint8Array.from(texts) },
  ];
  return area1().print({ CC: "e1402401", records }, noBytes);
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

/** What a year's work leaves in a log, different for each of its bins. */
function usage(id: number, bin: number, width: number): number {
  const small = (id * 37 + bin * 53) % 200;
  return width === 1 ? small : small * 60;
}

export function loggingDataBytes({ logs }: NfcToolPlan): Uint8Array {
  const values: DatalogValues = {};
  for (const { name, id, size, bins } of allDatalogs) {
    if (!logs.includes(name)) continue;
    const list = Array.from({ length: bins }, (_, bin) => usage(id, bin, size / bins));
    values[name] = bins === 1 ? list[0] : list;
  }
  return area3.print(values, noBytes);
}
