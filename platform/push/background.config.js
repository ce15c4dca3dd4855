// On an iPhone the app does nothing in the background, and the App Store refuses apps that only claim to. For all apps
// with expo-task-manager, that package does.
const { withInfoPlist } = require("expo/config-plugins");

module.exports = (config) =>
  withInfoPlist(config, (mod) => {
    delete mod.modResults.UIBackgroundModes;
    return mod;
  });
