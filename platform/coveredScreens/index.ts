import { enableScreens } from "react-native-screens";

/** Takes covered screens out of the layout; else each stays laid out behind the open one in the browser. */
export const setCoveredScreensAside = (): void => enableScreens(true);
