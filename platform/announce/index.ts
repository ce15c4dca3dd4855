import type { Announce } from "./contract";

export const announce: Announce = () => undefined;
