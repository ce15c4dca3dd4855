module.exports = (api) => {
  const forBrowser = api.caller((caller) => caller?.platform === "web");
  return {
    presets: ["babel-preset-expo"],
    // Takes only those parts of the toolkit into the browser's build that are used.
    plugins: forBrowser ? ["react-native-web"] : [],
  };
};
