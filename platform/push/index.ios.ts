import type { Push } from "./contract";
import { messages } from "./messages";

export const push: Push = {
  ...messages,
  // With scenes, an iPhone would start the closed app for a message and run no task of it, and then wake it less often.
  onReceivedInBackground: () => undefined,
};
