import { random } from "#/platform/random";

/**
 * A whole number from 0 on and below the largest that a double holds exactly. By one of these a tool knows this phone, so
 * that nobody may guess them; others tell the requests to a tool apart.
 */
export function generateRandomAccessToken(): number {
  const [top = 0, ...rest] = random.bytes(7);
  const token = rest.reduce((number, byte) => number * 256 + byte, top % 32);
  return token < Number.MAX_SAFE_INTEGER ? token : generateRandomAccessToken();
}
