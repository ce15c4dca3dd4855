import { type Launch, launchFrom } from "./contract";

// The server writes its settings into the page, so that one build works for all editions.
const { tradeloom: chosen } = globalThis as { tradeloom?: { [Name in keyof Launch]?: unknown } };

export const launch = launchFrom(
  // During development the page does not come from our server.
  chosen ?? {
    edition: process.env.EXPO_PUBLIC_EDITION,
    env: process.env.EXPO_PUBLIC_ENVIRONMENT,
    simulatedTools: process.env.EXPO_PUBLIC_SIMULATED_TOOLS,
  },
  // Unit tests run without a page.
  typeof location === "undefined" ? "http://127.0.0.1:4600" : location.origin,
);
