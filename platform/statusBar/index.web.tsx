import type { StatusBarHeight, StatusBarProps } from "./contract";

export const statusBarHeight: StatusBarHeight = 0;

export const StatusBar = (_props: StatusBarProps) => null;
