import { flag, whole } from "../fields";
import { feature } from "../recordMessage";
import { MessageId } from "../wire";

export class FeatureCrashDetection extends feature({
  name: "TOOL_CRASH_DETECTION",
  id: MessageId.MESSAGE_ID_CRASH_DETECTION,
  carries: { TOOL_CRASH_DETECTION_ON: flag("IsCrashDetectionEnabled") },
  requires: ["TOOL_CRASH_DETECTION_ON"],
}) {}

export class FeatureCustomTargetPitchAngle extends feature({
  name: "TOOL_CUSTOM_TARGET_PITCH_ANGLE",
  id: MessageId.MESSAGE_ID_TOOL_ORIENTATION_SETTINGS,
  carries: { TOOL_CUSTOM_TARGET_PITCH_ANGLE: whole("UserDefinedTargetPitchAngle") },
  initially: { UserDefinedTargetPitchAngle: 90 },
}) {}

/** How long a connected vacuum cleaner runs before and after the tool. */
export class FeatureVacuumRuntimeDuration extends feature({
  name: "TOOL_VACUUM_SETTINGS",
  id: MessageId.MESSAGE_ID_VACUUM_SETTINGS,
  carries: {
    TOOL_VACUUM_AFTER_RUNTIME_DURATION: whole("VacuumAfterruntime"),
    TOOL_VACUUM_PRE_RUNTIME_DURATION: whole("VacuumPreruntime"),
  },
}) {}
