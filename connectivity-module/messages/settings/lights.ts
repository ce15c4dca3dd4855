import type { ModeOfBrightness } from "../../vocabulary/capabilityValues";
import { flag, named, names, whole } from "../fields";
import { feature } from "../recordMessage";
import { MessageId, sts } from "../wire";

const modes = names<ModeOfBrightness, sts.Sts_ModeOfBrightness_t>({
  AUTO: sts.Sts_ModeOfBrightness_t.MODE_OF_BRIGHTNESS_AUTO,
  FIXED: sts.Sts_ModeOfBrightness_t.MODE_OF_BRIGHTNESS_FIXED,
});

/** Brightness of the control panel. */
export class FeatureHcuBrightness extends feature({
  name: "HCU_BRIGHTNESS",
  id: MessageId.MESSAGE_ID_HCU_BRIGHTNESS,
  carries: {
    TOOL_CONTROL_PANEL_BRIGHTNESS: whole("BrightnessPercentage"),
    TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS: named("ModeOfBrightness", modes),
  },
  requires: ["TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS"],
  initially: { ModeOfBrightness: sts.Sts_ModeOfBrightness_t.MODE_OF_BRIGHTNESS_FIXED },
}) {}

export class FeatureHcuAfterGlowTimeSettings extends feature({
  name: "HCU_AFTERGLOW_DURATION",
  id: MessageId.MESSAGE_ID_HCU_AFTERGLOW_DURATION,
  carries: { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: whole("AfterglowDuration") },
  requires: ["TOOL_CONTROL_PANEL_AFTERGLOW_DURATION"],
  initially: { AfterglowDuration: 0 },
}) {}

export class FeatureWorkLightBrightness extends feature({
  name: "TOOL_WORKLIGHT_BRIGHTNESS",
  id: MessageId.MESSAGE_ID_WORKLIGHT_BRIGHTNESS,
  carries: {
    TOOL_WORKLIGHT_ON: flag("IsWorklightEnabled"),
    TOOL_WORKLIGHT_BRIGHTNESS: whole("BrightnessPercentage"),
    TOOL_SECOND_WORKLIGHT_ON: flag("Is2ndWorklightEnabled"),
  },
  requires: ["TOOL_WORKLIGHT_ON", "TOOL_SECOND_WORKLIGHT_ON"],
  initially: { IsWorklightEnabled: true, Is2ndWorklightEnabled: true },
}) {}

export class FeatureWorkLightAfterGlowTimeSettings extends feature({
  name: "TOOL_WORKLIGHT_AFTERGLOW_DURATION",
  id: MessageId.MESSAGE_ID_WORKLIGHT_AFTERGLOW_DURATION,
  carries: { TOOL_WORKLIGHT_AFTERGLOW_DURATION: whole("AfterglowDuration") },
  requires: ["TOOL_WORKLIGHT_AFTERGLOW_DURATION"],
  initially: { AfterglowDuration: 0 },
}) {}

export class FeatureLaserControl extends feature({
  name: "TOOL_LASER_CONTROL_SETTINGS",
  id: MessageId.MESSAGE_ID_LASER_CONTROL_SETTINGS,
  carries: {
    TOOL_LASER_ON: flag("IsLaserEnabled"),
    TOOL_LASER_AFTERGLOW_DURATION: whole("AfterglowDuration"),
  },
  requires: ["TOOL_LASER_ON", "TOOL_LASER_AFTERGLOW_DURATION"],
}) {}
