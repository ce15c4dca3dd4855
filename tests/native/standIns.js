/* The stand-ins for the servers, shared by all tests. */
module.exports = async () => {
  const { startBackend } = await import("../../scripts/backend.mjs");
  globalThis.standIns = await startBackend({ edition: "global" });
  process.env.EXPO_PUBLIC_BACKEND = globalThis.standIns.url;
};
