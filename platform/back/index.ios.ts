import type { Back } from "./contract";
import { listening, pressBack } from "./listeners";

export const back: Back = {
  ...listening,
  press: pressBack,
  // The App Store rejects apps that end themselves, and members take it for a crash.
  exitApp: () => false,
};
