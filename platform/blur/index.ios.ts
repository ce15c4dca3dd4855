import type { Blurred } from "./contract";

// React Native's blur filter has no effect on iPhones.
export const blurred: Blurred = { opacity: 0.15 };
