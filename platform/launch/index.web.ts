import { type Launch, launchFrom } from "./contract";

// The server that hands out the page writes its choice into it, so one build serves all editions.
const { tradeloom: chosen } = globalThis as { tradeloom?: { [Name in keyof Launch]?: unknown } };

export const launch = launchFrom(
  // While developing, no server of ours writes the page.
  chosen ?? {
    edition: process.env.EXPO_PUBLIC_EDITION,
    env: process.env.EXPO_PUBLIC_ENVIRONMENT,
    simulatedTools: process.env.EXPO_PUBLIC_SIMULATED_TOOLS,
  },
  // Unit tests run without a page.
  typeof location === "undefined" ? "http://127.0.0.1:4600" : location.origin,
);
