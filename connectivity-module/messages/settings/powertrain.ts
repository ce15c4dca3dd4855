import type { ModeOfOperation } from "../../vocabulary/capabilityValues";
import { flag, named, names, reported, rpmList, toWhole, whole, type Access } from "../fields";
import { feature } from "../recordMessage";
import { MessageId, sts } from "../wire";

const Mode = sts.Sts_ModeOfOperation_t;

export class FeaturePowertrainCountOfSpeedLevels extends feature({
  name: "POWERTRAIN_SPEED_LEVELS_COUNT",
  id: MessageId.MESSAGE_ID_POWERTRAIN_COUNT_OF_SPEED_LEVELS,
  carries: { POWERTRAIN_SPEED_LEVELS_COUNT: whole("CountOfSpeedLevels") },
  requires: ["POWERTRAIN_SPEED_LEVELS_COUNT"],
  initially: { CountOfSpeedLevels: 2 },
}) {}

export class FeaturePowertrainSpeedLevelsRpm extends feature({
  name: "POWERTRAIN_SPEED_LEVELS_RPM",
  id: MessageId.MESSAGE_ID_POWERTRAIN_RPM_PER_SPEED_LEVEL,
  carries: { POWERTRAIN_SPEED_LEVELS_RPM: rpmList("RpmPerSpeedLevel") },
  requires: ["POWERTRAIN_SPEED_LEVELS_RPM"],
  initially: { RpmPerSpeedLevel: [260, 740] },
}) {}

export class FeatureMotorSoftStart extends feature({
  name: "MOTOR_SOFTSTART_ON",
  id: MessageId.MESSAGE_ID_POWERTRAIN_TARGET_SPEED_PROFILE_SETTINGS,
  carries: { MOTOR_SOFTSTART_ON: flag("IsTargetSpeedProfileControlEnabled") },
  requires: ["MOTOR_SOFTSTART_ON"],
}) {}

/** The modes that the phone can choose. All others read as `undefined`. */
const choosable = names<ModeOfOperation, sts.Sts_ModeOfOperation_t>({
  AUTO: Mode.MODE_OF_OPERATION_AUTO_MODE,
  FAVORITE: Mode.MODE_OF_OPERATION_FAVORITE_MODE,
  HIGH_ALTITUDE: Mode.MODE_OF_OPERATION_HIGH_ALTITUDE_MODE,
  SOFT: Mode.MODE_OF_OPERATION_SOFT_MODE,
  SPEED_SELECTION: Mode.MODE_OF_OPERATION_SPEED_SELECTION_MODE,
});

/** Writing any value switches to the mode, even `false`. */
const switchTo = (mode: sts.Sts_ModeOfOperation_t): Access<sts.IPowertrainModeOfOperation> => ({
  read: () => undefined,
  write: (content) => {
    content.ActiveModeOfOperation = mode;
    content.ActiveSpeedLevel = undefined;
  },
});

const speedLevel: Access<sts.IPowertrainModeOfOperation> = {
  read: () => undefined,
  write: (content, level) => {
    content.ActiveSpeedLevel = toWhole(level);
    content.ActiveModeOfOperation = Mode.MODE_OF_OPERATION_SPEED_SELECTION_MODE;
  },
};

export class FeatureModeOfOperation extends feature({
  name: "POWERTRAIN_MODE_OF_OPERATION",
  id: MessageId.MESSAGE_ID_POWERTRAIN_MODE_OF_OPERATION,
  carries: {
    POWERTRAIN_MODE_OF_OPERATION_AUTO: switchTo(Mode.MODE_OF_OPERATION_AUTO_MODE),
    POWERTRAIN_MODE_OF_OPERATION_FAVORITE: switchTo(Mode.MODE_OF_OPERATION_FAVORITE_MODE),
    POWERTRAIN_MODE_OF_OPERATION_HIGH_ALTITUDE: switchTo(Mode.MODE_OF_OPERATION_HIGH_ALTITUDE_MODE),
    POWERTRAIN_MODE_OF_OPERATION_SOFT: switchTo(Mode.MODE_OF_OPERATION_SOFT_MODE),
    POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION: speedLevel,
  },
  alsoTells: {
    POWERTRAIN_MODE_OF_OPERATION: { read: named("ActiveModeOfOperation", choosable).read },
    POWERTRAIN_SPEED_LEVELS_ACTIVE: reported("ActiveSpeedLevel"),
  },
  initially: { ActiveModeOfOperation: Mode.MODE_OF_OPERATION_DEFAULT },
}) {}
