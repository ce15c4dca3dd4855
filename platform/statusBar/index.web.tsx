import type { ClearOfBarsProps, StatusBarProps } from "./contract";

export const StatusBar = (_props: StatusBarProps) => null;

export const ClearOfBars = ({ children }: ClearOfBarsProps) => children;
