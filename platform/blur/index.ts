import type { Blurred } from "./contract";

export const blurred: Blurred = { filter: "blur(5px)" };
