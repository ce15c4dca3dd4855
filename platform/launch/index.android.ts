import { launchFrom } from "./contract";

// Expo puts these values into the bundle when the app is built.
export const launch = launchFrom(
  process.env.EXPO_PUBLIC_EDITION,
  process.env.EXPO_PUBLIC_ENVIRONMENT,
  String(process.env.EXPO_PUBLIC_BACKEND ?? "http://127.0.0.1:4600"),
);
