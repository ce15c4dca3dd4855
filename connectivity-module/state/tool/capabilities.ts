import type { ToolValues } from "../../nfc";
import type { FeatureValues } from "../../nfc/fields/features";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { KickbackSensitivity, RestrictionLevel } from "../../vocabulary/capabilityValues";
import type { CapabilityName as NfcCapabilityName } from "../../vocabulary/nfcCapabilities";
import type { ImpactControl, Status, ToolCapability } from "../../vocabulary/tools";

// A tool's capabilities as the store holds them. The name of a capability decides the type of its value.

/** Usage data. A bin of a histogram is `null` if the tool was asked for it and did not deliver it. */
type Logged<Name> = Name extends `${string}_HISTOGRAM` | "SERVICE_RECORDS"
  ? readonly (number | null)[]
  : number;

/** Modes of operation, brightness, application and spindle motion are numbers here, not the library's texts. */
type BluetoothValue<Name extends CapabilityName> = Name extends
  | `${string}_${"ON" | "RESET"}`
  | `POWERTRAIN_MODE_OF_OPERATION_${"AUTO" | "FAVORITE" | "HIGH_ALTITUDE" | "SOFT"}`
  | "TOOL_ACCESS_TOKEN_VALIDATION_STATUS"
  | "TOOL_RESTORE_FACTORY_SETTING"
  ? boolean
  : Name extends `${"TOOL" | "BATTERY" | "POWERTRAIN"}_STATUS`
    ? Status
    : Name extends `${string}_KICKBACK_SENSITIVITY`
      ? KickbackSensitivity
      : Name extends "TOOL_SESSION_RESTRICTION_LEVEL"
        ? RestrictionLevel
        : Name extends `${string}_${"VERSION" | "UUID"}`
          ? string
          : Name extends `${string}_IMPACT_CONTROL`
            ? ImpactControl
            : Name extends "POWERTRAIN_SPEED_LEVELS_RPM"
              ? readonly number[]
              : Logged<Name>;

/** Flags of NFC tools are 1 or 0. */
type NfcValue<Name extends NfcCapabilityName> = NonNullable<ToolValues[Name]>;

type ValueOf<Name> =
  | (Name extends CapabilityName ? BluetoothValue<Name> : never)
  | (Name extends NfcCapabilityName ? NfcValue<Name> : never);

export type AnyCapabilityName = CapabilityName | NfcCapabilityName;

/** Values of a Bluetooth tool: those to write, or those that it reports by itself. */
export type BluetoothValues = { readonly [Name in CapabilityName]?: BluetoothValue<Name> };

/** Settings to write to an NFC tool. Each one holds only the fields that change. */
export type NfcSettings = { readonly [Name in keyof FeatureValues]?: Partial<FeatureValues[Name]> };

export interface StoredCapability<Value = unknown> extends Pick<
  ToolCapability,
  "readable" | "writeable" | "requiresUserConfirmation" | "ranges"
> {
  name: AnyCapabilityName;
  /** Of NFC tools only. */
  executable?: boolean;
  /** Absent until it was read. */
  value?: Value;
  /** When a Bluetooth tool last told the value. */
  timestamp?: Date | string;
}

export type Capabilities = {
  readonly [Name in AnyCapabilityName]?: Readonly<StoredCapability<ValueOf<Name>>>;
};

/** The values alone. */
export type CapabilityValues = { readonly [Name in AnyCapabilityName]?: ValueOf<Name> };
