import { jwtDecode } from "jwt-decode";

/** Seconds until the token runs out, below 0 afterwards. One that cannot be read has run out. */
export function secondsLeft(token: string, now = Date.now()): number {
  try {
    const { exp } = jwtDecode(token);
    return exp === undefined ? -Infinity : exp - now / 1000;
  } catch {
    // Not a token at all: there is nothing more to know about it.
    return -Infinity;
  }
}
