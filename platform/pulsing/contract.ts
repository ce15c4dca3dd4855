import type { ReactNode } from "react";

/** Fades its children out and in for ever, without stuttering while the app is busy. */
export interface PulsingProps {
  children: ReactNode;
}
