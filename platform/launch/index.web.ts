import { launchFrom } from "./contract";

// The server that hands out the page writes its choice into it, so one build serves all editions.
const chosen = (globalThis as { tradeloom?: { edition?: unknown; env?: unknown } }).tradeloom;

export const launch = launchFrom(
  // While developing, no server of ours writes the page.
  chosen?.edition ?? process.env.EXPO_PUBLIC_EDITION,
  chosen?.env ?? process.env.EXPO_PUBLIC_ENVIRONMENT,
  // Unit tests run without a page.
  typeof location === "undefined" ? "http://127.0.0.1:4600" : location.origin,
);
