import { ConnectivityColors } from "../vocabulary/palette";

const { tavikGreen70, tavikYellow85, tavikRed60 } = ConnectivityColors;

/** The look of a battery with more than `above` percent. */
const levels = [
  { above: 80, bars: 5, color: tavikGreen70 },
  { above: 60, bars: 4, color: tavikGreen70 },
  { above: 40, bars: 3, color: tavikGreen70 },
  { above: 20, bars: 2, color: tavikGreen70 },
  { above: 1, bars: 1, color: tavikYellow85 },
];
const empty = { bars: 1, color: tavikRed60 };

/** A battery that has not told its level looks empty. */
export const chargeOf = (percent = 0) => levels.find(({ above }) => percent > above) ?? empty;
