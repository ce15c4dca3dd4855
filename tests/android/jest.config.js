/** Draws the app as a phone would: its own halves of `platform/`, the phone's flavour of every package. */
module.exports = {
  rootDir: "../..",
  preset: "jest-expo/android",
  // The first run after an edit also translates what a screen brings along.
  testTimeout: 60_000,
  testMatch: ["<rootDir>/tests/android/**/*.test.tsx"],
  globalSetup: "<rootDir>/tests/android/standIns.js",
  globalTeardown: "<rootDir>/tests/android/standInsEnd.js",
  modulePathIgnorePatterns: ["<rootDir>/dist"],
  setupFiles: [
    "react-native-gesture-handler/jestSetup",
    "<rootDir>/tests/android/nativeModules.js",
  ],
  // The sources, as the phone's bundler takes them: their gestures are made for the phone's own thread while translated.
  moduleNameMapper: {
    "^react-native-gesture-handler$": "<rootDir>/node_modules/react-native-gesture-handler/src",
    "^react-native-gesture-handler/ReanimatedSwipeable$":
      "<rootDir>/node_modules/react-native-gesture-handler/src/components/ReanimatedSwipeable",
  },
  // These come as modules that only a bundler reads.
  transformIgnorePatterns: [
    "node_modules/(?!(jest-)?react-native|@react-native|@react-navigation|expo|@expo|@preeternal|react-redux|jwt-decode|@noble)",
  ],
};
