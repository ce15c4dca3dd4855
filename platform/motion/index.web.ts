import type { Motion } from "./contract";

const reduced = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

export const motion: Motion = {
  native: false,
  reduced,
  // No browser says whether somebody listens to it.
  turnsByItself: () => !reduced(),
};
