import { sts } from "../wire";

const Mode = sts.Sts_ModeOfOperation_t;
const Application = sts.Sts_ApplicationSelect_t;
const Motion = sts.Sts_SpindleMotion_t;

const selector = (
  SpecificModeOfOperation: sts.Sts_ModeOfOperation_t,
  SpecificApplicationSelect: sts.Sts_ApplicationSelect_t,
  SpecificSpindleMotion: sts.Sts_SpindleMotion_t,
) => ({ SpecificModeOfOperation, SpecificApplicationSelect, SpecificSpindleMotion });

const favourite = Mode.MODE_OF_OPERATION_FAVORITE_MODE;
const customA = Mode.MODE_OF_OPERATION_CUSTOM_A_MODE;
const customB = Mode.MODE_OF_OPERATION_CUSTOM_B_MODE;
const { APPLICATION_SELECT_ALL: all, APPLICATION_SELECT_HAMMER_DRILL: hammerDrill } = Application;
const { SPINDLE_MOTION_ROTATE_LEFT: left, SPINDLE_MOTION_ROTATE_RIGHT: right } = Motion;

/** A tool keeps several records of one kind; these three fields of every request say which one is meant. */
export const selectors = {
  favourite: selector(favourite, all, Motion.SPINDLE_MOTION_ALL),
  favouriteChisel: selector(
    favourite,
    Application.APPLICATION_SELECT_CHISEL,
    Motion.SPINDLE_MOTION_LINEAR,
  ),
  favouriteHammer: selector(favourite, hammerDrill, Motion.SPINDLE_MOTION_ALL),
  favouriteHammerLeft: selector(favourite, hammerDrill, left),
  favouriteHammerRight: selector(favourite, hammerDrill, right),
  customALeft: selector(customA, all, left),
  customARight: selector(customA, all, right),
  customBLeft: selector(customB, all, left),
  customBRight: selector(customB, all, right),
};
