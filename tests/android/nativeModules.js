/* The packages' native halves, which only a phone has. */
jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("@preeternal/react-native-cookie-manager", () => ({
  __esModule: true,
  default: { set: async () => true, get: async () => ({}), clearAll: async () => true },
}));
jest.mock("expo-intent-launcher", () => ({
  ActivityAction: {},
  startActivityAsync: async () => ({}),
}));
jest.mock("expo-notifications", () => {
  const refused = { granted: false };
  const listen = () => ({ remove() {} });
  return {
    AndroidImportance: { DEFAULT: 3 },
    getPermissionsAsync: async () => refused,
    requestPermissionsAsync: async () => refused,
    getDevicePushTokenAsync: () => Promise.reject(new Error("no push account")),
    getLastNotificationResponse: () => null,
    getLastNotificationResponseAsync: async () => null,
    setNotificationChannelAsync: async () => null,
    setNotificationHandler() {},
    addNotificationReceivedListener: listen,
    addNotificationResponseReceivedListener: listen,
    addPushTokenListener: listen,
  };
});
