const { isWanted } = require("./platform/appEvents/kit.config");

// As part of a build, the kit for app events would start and ask for permissions even without an account.
const leftOut = { platforms: { android: null, ios: null } };

module.exports = { dependencies: isWanted ? {} : { "react-native-fbsdk-next": leftOut } };
