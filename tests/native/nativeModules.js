/* The native halves of React Native and of the packages, which exist only on a phone. */
// A phone knows every kind of view that the app renders.
require("react-native").UIManager.getViewManagerConfig = () => ({});
// Expo's own `fetch` passes every call to the phone. The one that it has replaced is Node's.
globalThis.fetch = globalThis.originalfetch;
jest.mock("react-native/src/private/specs_DEPRECATED/modules/NativePermissionsAndroid", () => ({
  __esModule: true,
  default: { checkPermission: async () => true },
}));
jest.mock("react-native/src/private/specs_DEPRECATED/modules/NativeImageLoaderAndroid", () => ({
  __esModule: true,
  default: { getSize: async () => ({ width: 4, height: 3 }), prefetchImage: async () => true },
}));
jest.mock("react-native/src/private/specs_DEPRECATED/modules/NativeImageLoaderIOS", () => ({
  __esModule: true,
  default: { getSize: async () => [4, 3], prefetchImage: async () => true },
}));
jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("@preeternal/react-native-cookie-manager", () => ({
  __esModule: true,
  default: {
    set: async () => true,
    get: async () => ({}),
    clearAll: async () => true,
    clearAllStores: async () => true,
  },
}));
jest.mock("expo-camera", () => ({
  ...jest.requireActual("expo-camera"),
  Camera: { getCameraPermissionsAsync: async () => ({ granted: true }) },
}));
jest.mock("expo-contacts", () => ({
  Contact: { getAllDetails: async () => [] },
  ContactField: {},
}));
jest.mock("expo-mlkit-ocr", () => ({ recognizeText: async () => ({ blocks: [] }) }));
jest.mock("react-native-ble-plx", () => ({
  BleManager: class {
    onStateChange = () => ({ remove() {} });
  },
}));
jest.mock("react-native-nfc-manager", () => ({
  __esModule: true,
  default: {
    start: () => Promise.reject(new Error("no nfc support")),
    isSupported: async () => false,
    isEnabled: async () => false,
    setEventListener() {},
  },
  NfcAdapter: {},
  NfcEvents: {},
  NfcTech: {},
}));
jest.mock("react-native-pdf", () => ({ __esModule: true, default: "Pdf" }));
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));
jest.mock("react-native-worklets", () => require("react-native-worklets/src/mock"));
jest.mock("expo-video", () => ({
  useVideoPlayer: (_film, setUp) => {
    const player = { play() {}, pause() {} };
    setUp(player);
    return player;
  },
  VideoView: "VideoView",
}));
jest.mock("expo-intent-launcher", () => ({
  ActivityAction: {},
  startActivityAsync: async () => ({}),
}));
jest.mock("expo-network", () => ({
  addNetworkStateListener: () => ({ remove() {} }),
  getNetworkStateAsync: async () => ({ isConnected: true }),
}));
jest.mock("expo-notifications", () => {
  const refused = { granted: false };
  const listen = () => ({ remove() {} });
  return {
    AndroidImportance: { DEFAULT: 3 },
    getPermissionsAsync: async () => refused,
    requestPermissionsAsync: async () => refused,
    getDevicePushTokenAsync: () => Promise.reject(new Error("no push account")),
    unregisterForNotificationsAsync: async () => undefined,
    unsubscribeFromTopicAsync: async () => null,
    getLastNotificationResponse: () => null,
    getLastNotificationResponseAsync: async () => null,
    setNotificationChannelAsync: async () => null,
    setNotificationHandler() {},
    addNotificationReceivedListener: listen,
    addNotificationResponseReceivedListener: listen,
    addPushTokenListener: listen,
  };
});
