import { toHex } from "../../link/hex";

/**
 * Describes the answer in an error, which is logged. Two bytes are enough to recognise a refusal. The rest may be
 * content of the tag and stays out of the log.
 */
export const startOf = (answer: Uint8Array): string =>
  `The tag answered ${answer.length} bytes: ${toHex(answer.subarray(0, 2))}…`;
