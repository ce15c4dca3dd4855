const { join } = require("node:path");

const rootDir = join(__dirname, "../..");
const own = "<rootDir>/tests/native";

/** Draws the app as a phone would: its own halves of `platform/`, the phone's flavour of every package. */
const on = (phone) => ({
  rootDir,
  preset: `jest-expo/${phone}`,
  // What only one phone does has its tests in a folder of its own.
  testMatch: [`${own}/*.test.tsx`, `${own}/${phone}/*.test.tsx`],
  testEnvironment: `${own}/environment.js`,
  modulePathIgnorePatterns: ["<rootDir>/dist"],
  setupFiles: ["react-native-gesture-handler/jestSetup", `${own}/nativeModules.js`],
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
});

module.exports = {
  rootDir,
  projects: [on("android"), on("ios")],
  // The first run after an edit also translates what a screen brings along.
  testTimeout: 60_000,
  globalSetup: `${own}/standIns.js`,
  globalTeardown: `${own}/standInsEnd.js`,
};
