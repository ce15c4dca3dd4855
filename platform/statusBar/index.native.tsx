import { StatusBar as ReactStatusBar } from "react-native";
import { SafeAreaInsetsContext, SafeAreaView } from "react-native-safe-area-context";

import type { ClearOfBarsProps, StatusBarProps } from "./contract";

export const StatusBar = ({ content, hidden }: StatusBarProps) => (
  <ReactStatusBar
    barStyle={content === "dark" ? "dark-content" : "light-content"}
    hidden={hidden}
  />
);

/** Pages and tabs would make room for the bars once more, if they were not told that there are none. */
const noBars = { top: 0, right: 0, bottom: 0, left: 0 };

export const ClearOfBars = ({ children }: ClearOfBarsProps) => (
  <SafeAreaView style={{ flex: 1 }}>
    <SafeAreaInsetsContext value={noBars}>{children}</SafeAreaInsetsContext>
  </SafeAreaView>
);
