import type { DatalogValues } from "../fields/datalogArea";
import type { FeatureValues } from "../fields/features";
import type { GeneralDataValues } from "../fields/generalDataArea";
import type { ToolIdentityUUID } from "../fields/toolIdentityUUID";
import type { BasicInfo } from "./basicInfo";

export interface BasicInfoStatus {
  locked: boolean;
  /** In bytes. */
  availableStorage: number;
}

/** What can be read from tags and written to them, by the names of the capabilities. */
export interface ToolValues extends GeneralDataValues, DatalogValues, FeatureValues {
  BASIC_INFO?: Partial<BasicInfo>;
  MODULE_TYPE_NAME?: string;
  /** An action, which has no value. */
  LOCK_BASIC_INFO?: never;
  BASIC_INFO_STATUS?: BasicInfoStatus;
  ELO?: string;
  /** Whether the tool has power. */
  TOOL_AWAKE?: boolean;
  SYSTEM_TOOL_IDENTITY_UUID?: Parameters<typeof ToolIdentityUUID.isRequest>[0];
}
