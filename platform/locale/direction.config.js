// In Arabic an iPhone turns its own controls round, such as sliders. The pages around them stay as they are.
const { withAppDelegate } = require("expo/config-plugins");

const start = "    let delegate = ReactNativeDelegate()\n";
const keepDirection = "    UIView.appearance().semanticContentAttribute = .forceLeftToRight\n";

module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(keepDirection))
      mod.modResults.contents = contents.replace(start, keepDirection + start);
    return mod;
  });
