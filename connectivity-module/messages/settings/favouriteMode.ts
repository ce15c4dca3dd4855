import type { KickbackSensitivity } from "../../vocabulary/capabilityValues";
import { UnsupportedValueError } from "../../vocabulary/errors";
import { flag, named, names, whole, type Access } from "../fields";
import { feature } from "../recordMessage";
import { MessageId, sts } from "../wire";
import { selectors } from "./selectors";

const maxSpeedPercentage = whole("MaxSpeedPercentageSetting");
const rampUpTime = whole("RampUpTimeSetting");

export class FeatureFavoriteModeEpcAll extends feature({
  name: "POWERTRAIN_FAVORITE_EPC_ALL_SETTINGS",
  id: MessageId.MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS,
  carries: {
    POWERTRAIN_FAVORITE_MODE_MAX_SPEED: maxSpeedPercentage,
    POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: rampUpTime,
  },
  initially: selectors.favourite,
}) {}

export class FeatureFavoriteModeAscChisel extends feature({
  name: "POWERTRAIN_FAVORITE_EPC_CHISEL_SETTINGS",
  id: MessageId.MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS,
  carries: {
    POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED: maxSpeedPercentage,
    POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME: rampUpTime,
  },
  requires: ["POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED"],
  initially: selectors.favouriteChisel,
}) {}

export class FeatureFavoriteModeEpcHammerLeft extends feature({
  name: "POWERTRAIN_FAVORITE_EPC_HAMMER_LEFT_SETTINGS",
  id: MessageId.MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS,
  carries: {
    POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: maxSpeedPercentage,
    POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: rampUpTime,
  },
  initially: selectors.favouriteHammerLeft,
}) {}

export class FeatureFavoriteModeEpcHammerRight extends feature({
  name: "POWERTRAIN_FAVORITE_EPC_HAMMER_RIGHT_SETTINGS",
  id: MessageId.MESSAGE_ID_POWERTRAIN_ELECTRONIC_PRECISION_CONTROL_SETTINGS,
  carries: {
    POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: maxSpeedPercentage,
    POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: rampUpTime,
  },
  initially: selectors.favouriteHammerRight,
}) {}

/** Whether the speed adapts to the material while chiselling. */
export class FeatureFavoriteModeASCOnChisel extends feature({
  name: "POWERTRAIN_FAVORITE_ASC_CHISEL_SETTINGS",
  id: MessageId.MESSAGE_ID_POWERTRAIN_ADAPTIVE_SPEED_CONTROL_SETTINGS,
  carries: { POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON: flag("AdaptiveSpeedControlEnableSetting") },
  requires: ["POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON"],
  initially: selectors.favouriteChisel,
}) {}

const levels = names<KickbackSensitivity, sts.Sts_KickbackControlSensitivity_t>({
  REGULAR: sts.Sts_KickbackControlSensitivity_t.KICKBACK_CONTROL_SENSITIVITY_LEVEL_REGULAR,
  EARLIER: sts.Sts_KickbackControlSensitivity_t.KICKBACK_CONTROL_SENSITIVITY_LEVEL_EARLIER,
});

const sensitivity: Access<sts.IKickbackControlSettings> = {
  write: named("KickbackControlSensitivitySetting", levels).write,
  // A safety setting: a missing or unknown level is an error, so that the app never shows a guess.
  read: ({ KickbackControlSensitivitySetting: level }) => {
    const name = levels.fromWire(level);
    if (name === undefined) throw new UnsupportedValueError(level);
    return name;
  },
};

export class FeatureFavoriteModeKickbackHammer extends feature({
  name: "TOOL_FAVORITE_KICKBACK_HAMMER_ALL_SETTINGS",
  id: MessageId.MESSAGE_ID_KICKBACK_CONTROL_SETTINGS,
  carries: {
    TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON: flag("KickbackControlEnableSetting"),
    TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY: sensitivity,
  },
  initially: selectors.favouriteHammer,
}) {}

export class FeatureFavoriteModeKickbackSensitivity extends feature({
  name: "TOOL_KICKBACK_CONTROL_SETTINGS",
  id: MessageId.MESSAGE_ID_KICKBACK_CONTROL_SETTINGS,
  carries: { TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY: sensitivity },
  initially: selectors.favourite,
}) {}
