import { random } from "#/platform/random";

/**
 * A random whole number from 0 up to, but not including, `Number.MAX_SAFE_INTEGER`. A tool recognises this phone by
 * such a token, so it must be impossible to guess. Requests to a tool use one as their `operationId`.
 */
export function generateRandomAccessToken(): number {
  const [top = 0, ...rest] = random.bytes(7);
  const token = rest.reduce((number, byte) => number * 256 + byte, top % 32);
  return token < Number.MAX_SAFE_INTEGER ? token : generateRandomAccessToken();
}
