const { join } = require("node:path");

const rootDir = join(__dirname, "../..");
const own = "<rootDir>/tests/native";

/** Renders the app as a phone would, with the phone's halves of `platform/` and of every package. */
const on = (phone) => ({
  rootDir,
  preset: `jest-expo/${phone}`,
  // Tests for only one of the phones are in a folder of their own.
  testMatch: [`${own}/*.test.tsx`, `${own}/${phone}/*.test.tsx`],
  testEnvironment: `${own}/environment.js`,
  modulePathIgnorePatterns: ["<rootDir>/dist"],
  setupFiles: ["react-native-gesture-handler/jestSetup", `${own}/nativeModules.js`],
  // The sources, which the phone's bundler uses as well: their gestures are compiled for the phone's UI thread.
  moduleNameMapper: {
    "^react-native-gesture-handler$": "<rootDir>/node_modules/react-native-gesture-handler/src",
    "^react-native-gesture-handler/ReanimatedSwipeable$":
      "<rootDir>/node_modules/react-native-gesture-handler/src/components/ReanimatedSwipeable",
  },
  // These packages are published in a form that only bundlers can read.
  transformIgnorePatterns: [
    "node_modules/(?!(jest-)?react-native|@react-native|@react-navigation|expo|@expo|@preeternal|react-redux|jwt-decode|@noble)",
  ],
});

module.exports = {
  rootDir,
  projects: [on("android"), on("ios")],
  // The first run after an edit also has to compile everything that a screen imports.
  testTimeout: 60_000,
  globalSetup: `${own}/standIns.js`,
  globalTeardown: `${own}/standInsEnd.js`,
};
