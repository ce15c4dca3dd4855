/* The servers that the app talks to, for all tests together. */
module.exports = async () => {
  const { startBackend } = await import("../../scripts/backend.mjs");
  globalThis.standIns = await startBackend({ edition: "global" });
  process.env.EXPO_PUBLIC_BACKEND = globalThis.standIns.url;
};
