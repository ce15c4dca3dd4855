import type { ImpactControl } from "../../vocabulary/tools";
import { flag, group, rpm, whole } from "../fields";
import { feature } from "../recordMessage";
import { MessageId, type sts } from "../wire";
import { selectors } from "./selectors";

const impactControl = group<keyof ImpactControl, sts.IImpactControlSettings>({
  fallbackTime: whole("FallbackReactionTime"),
  modeId: whole("ImpactControlModeId"),
  sensitivity: whole("ImpactDetectionSensitivity"),
  impactControlOn: flag("IsImpactControlEnabled"),
  maxSpindleSpeedBeforeReaction: rpm("MaxSpindleSpeedBeforeReaction"),
  maxSpindleSpeedInReaction: rpm("MaxSpindleSpeedInReaction"),
  duration: whole("ReactionDuration"),
});

const record = {
  name: "POWERTRAIN_IMPACT_CONTROL_SETTINGS",
  id: MessageId.MESSAGE_ID_IMPACT_CONTROL_SETTINGS,
} as const;

export class FeatureImpactControlALeft extends feature({
  ...record,
  carries: { POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL: impactControl },
  initially: selectors.customALeft,
}) {}

export class FeatureImpactControlARight extends feature({
  ...record,
  carries: { POWERTRAIN_CUSTOM_A_MODE_RIGHT_IMPACT_CONTROL: impactControl },
  initially: selectors.customARight,
}) {}

export class FeatureImpactControlBLeft extends feature({
  ...record,
  carries: { POWERTRAIN_CUSTOM_B_MODE_LEFT_IMPACT_CONTROL: impactControl },
  initially: selectors.customBLeft,
}) {}

export class FeatureImpactControlBRight extends feature({
  ...record,
  carries: { POWERTRAIN_CUSTOM_B_MODE_RIGHT_IMPACT_CONTROL: impactControl },
  initially: selectors.customBRight,
}) {}
