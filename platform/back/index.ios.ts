import type { Back } from "./contract";
import { listening, pressBack } from "./listeners";

export const back: Back = {
  ...listening,
  press: pressBack,
  // The store refuses apps that do so, and members take it for a crash.
  exitApp: () => false,
};
