// The social network's kit for app events starts by itself with the app, as its records in the native project say.
const { EXPO_PUBLIC_SOCIAL_APP_ID: appID, EXPO_PUBLIC_SOCIAL_CLIENT_TOKEN: clientToken } =
  process.env;
const isWanted = Boolean(appID && clientToken);

/** On an iPhone a part of it comes as an Expo module, which react-native.config.js does not keep out. */
const withoutKit = (config) => {
  const { withPodfile } = require("expo/config-plugins");
  return withPodfile(config, (mod) => {
    mod.modResults.contents = mod.modResults.contents.replace(
      /use_expo_modules!.*/,
      'use_expo_modules!(exclude: ["react-native-fbsdk-next"])',
    );
    return mod;
  });
};

module.exports = (config) => {
  if (!isWanted) return withoutKit(config);
  const { default: withKit } = require("react-native-fbsdk-next/app.plugin");
  return withKit(config, {
    appID,
    clientToken,
    displayName: config.name,
    isAutoInitEnabled: true,
    autoLogAppEventsEnabled: true,
    advertiserIDCollectionEnabled: true,
  });
};
module.exports.isWanted = isWanted;
