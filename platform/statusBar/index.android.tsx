import { StatusBar as ReactStatusBar } from "react-native";

import type { StatusBarHeight, StatusBarProps } from "./contract";

export const statusBarHeight: StatusBarHeight = ReactStatusBar.currentHeight ?? 0;

export const StatusBar = ({ content, hidden }: StatusBarProps) => (
  <ReactStatusBar
    barStyle={content === "dark" ? "dark-content" : "light-content"}
    hidden={hidden}
  />
);
