import { jwtDecode } from "jwt-decode";

/** Most calls ask about the same token. */
let last = { token: "", end: -Infinity };

/** Seconds until the token runs out, below 0 afterwards. One that cannot be read has run out. */
export function secondsLeft(token: string, now = Date.now()): number {
  if (token !== last.token) last = { token, end: endOf(token) };
  return last.end - now / 1000;
}

function endOf(token: string): number {
  try {
    return jwtDecode(token).exp ?? -Infinity;
  } catch {
    // Not a token at all: there is nothing more to know about it.
    return -Infinity;
  }
}
