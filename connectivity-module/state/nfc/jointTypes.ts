import { ModeOfOperation } from "../../nfc/fields/featureValues";

/** What is screwed together, by the mode that suits it. */
export const soft = ModeOfOperation.SOFT;
export const hard = ModeOfOperation.AUTO;
/** The highest torque level, which has no number. */
export const levelH = ModeOfOperation.MANUAL;
