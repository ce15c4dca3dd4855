// The social network's kit for app events starts by itself with the app, as its records in the native project say.
const { EXPO_PUBLIC_SOCIAL_APP_ID: appID, EXPO_PUBLIC_SOCIAL_CLIENT_TOKEN: clientToken } =
  process.env;
const isWanted = Boolean(appID && clientToken);

module.exports = (config) => {
  if (!isWanted) return config;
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
