import { InteractionManager } from "react-native";

/** Milliseconds for which rows may be drawn without a pause. */
const turn = 16;

/**
 * Long lists draw their further rows when the browser calls itself idle. While somebody scrolls or much is under way it
 * may never do so, and the list would end with the rows that it began with. With a time for each turn they need no idling.
 */
export const drawListsWhileBusy = (): void => InteractionManager.setDeadline(turn);
