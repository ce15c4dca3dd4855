import type { Motion } from "./contract";

export const motion: Motion = {
  native: false,
  reduced: () => matchMedia("(prefers-reduced-motion: reduce)").matches,
};
