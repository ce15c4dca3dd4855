import { StatusBar as SystemStatusBar } from "react-native";

export { ClearOfBars } from "./clearOfBars";

export const StatusBar = () => <SystemStatusBar barStyle="dark-content" />;
