import { InteractionManager } from "react-native";

/** Milliseconds for which rows may render without a pause. */
const turn = 16;

/**
 * Long lists render their further rows when the browser is idle. While somebody scrolls or much is going on that may
 * never happen, and the list would end after its first rows. With a deadline they do not wait for idle time.
 */
export const drawListsWhileBusy = (): void => InteractionManager.setDeadline(turn);
