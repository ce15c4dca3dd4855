module.exports = (api) => {
  const forBrowser = api.caller((caller) => caller?.platform === "web");
  const forJest = api.caller((caller) => caller?.bundler === "jest");
  return {
    presets: ["babel-preset-expo"],
    plugins: [
      // Takes only those parts of the toolkit into the browser's build that are used.
      ...(forBrowser ? ["react-native-web"] : []),
      ...(forJest ? ["./tests/native/laterImports"] : []),
    ],
  };
};
