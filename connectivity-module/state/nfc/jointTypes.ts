import { ModeOfOperation } from "../../nfc/fields/featureValues";

/** Types of screw joints, each as the mode of operation that suits it. */
export const soft = ModeOfOperation.SOFT;
export const hard = ModeOfOperation.AUTO;
/** The highest torque level, which has no number. */
export const levelH = ModeOfOperation.MANUAL;
