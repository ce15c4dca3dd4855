import { launchFrom } from "./contract";

// Expo inserts these values into the bundle at build time.
export const launch = launchFrom(
  {
    edition: process.env.EXPO_PUBLIC_EDITION,
    env: process.env.EXPO_PUBLIC_ENVIRONMENT,
    simulatedTools: process.env.EXPO_PUBLIC_SIMULATED_TOOLS,
  },
  String(process.env.EXPO_PUBLIC_BACKEND ?? "http://127.0.0.1:4600"),
);
