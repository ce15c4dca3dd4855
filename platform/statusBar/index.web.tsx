import type { ClearOfBarsProps } from "./contract";

export const StatusBar = () => null;

export const ClearOfBars = ({ children }: ClearOfBarsProps) => children;
