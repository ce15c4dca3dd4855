const { isWanted } = require("./platform/appEvents/kit.config");

module.exports = {
  dependencies: {
    // Its iPhone half names neither its library nor the frameworks that it needs, and no app could be linked with it.
    "react-native-wechat-lib": { platforms: { ios: null } },
    // As part of a build, the kit for app events would start and ask for permissions even without an account.
    ...(!isWanted && { "react-native-fbsdk-next": { platforms: { android: null, ios: null } } }),
  },
};
