export { ClearOfBars } from "./clearOfBars";

/** An iPhone takes dark icons by itself over an app that is always light, and no longer lets React Native choose. */
export const StatusBar = () => null;
