import type { ReactNode } from "react";

/** Fades what it holds and brings it back, without end. It goes on while the app is busy. */
export interface PulsingProps {
  children: ReactNode;
}
