import type { Motion } from "./contract";

const reduced = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

export const motion: Motion = {
  native: false,
  reduced,
  // Browsers do not reveal whether a screen reader is running.
  turnsByItself: () => !reduced(),
};
