import { flag, reported, type Access } from "../fields";
import { feature, readOnlyFeature } from "../recordMessage";
import { MessageId, sts } from "../wire";

/** Saves the module's coin cell by advertising less. */
export class FeatureDisableBroadcasting extends feature({
  name: "COMO_POWER_MODE_PROXY",
  id: MessageId.MESSAGE_ID_COMO_POWER_MODE_PROXY,
  carries: { TOOL_COMO_BATTERY_SAVER_ON: flag("IsPowerModeEnabled") },
  initially: {
    PowerMode: sts.Sts_PowerMode_t.POWER_MODE_BATTERY_SAVER,
    IsPowerModeEnabled: false,
  },
}) {}

export class FeatureComoVersion extends readOnlyFeature({
  name: "COMO_VERSION",
  id: MessageId.MESSAGE_ID_COMO_VERSION,
  carries: {
    TOOL_BOOTLOADER_VERSION: reported("BootloaderVersion"),
    TOOL_HW_VERSION: reported("HardwareVersion"),
    TOOL_SW_VERSION: reported("SoftwareVersion"),
  },
}) {}

/** The usual text of a UUID, or "" when the bytes are none. */
function uuidText(bytes: Uint8Array): string {
  if (bytes.length !== 16) return "";
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");
}

const uuid: Access<{ Uuid?: Uint8Array }> = { read: ({ Uuid }) => Uuid && uuidText(Uuid) };

export class FeatureToolUUID extends readOnlyFeature({
  name: "TOOL_IDENTITY_UUID",
  id: MessageId.MESSAGE_ID_TOOL_IDENTITY_UUID,
  carries: { TOOL_IDENTITY_UUID: uuid },
  initially: { Uuid: new Uint8Array() },
}) {}
