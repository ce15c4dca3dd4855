import type { Blurred } from "./contract";

// React Native's filters do not blur there.
export const blurred: Blurred = { opacity: 0.15 };
