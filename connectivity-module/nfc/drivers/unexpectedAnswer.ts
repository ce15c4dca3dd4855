import { toHex } from "../../link/hex";

/** For failures, which are logged: enough to tell a refusal, and nothing of what the tag holds. */
export const startOf = (answer: Uint8Array): string =>
  `The tag answered ${answer.length} bytes: ${toHex(answer.subarray(0, 2))}…`;
