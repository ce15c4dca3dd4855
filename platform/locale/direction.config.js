// In Arabic an iPhone mirrors its own controls, such as sliders. The app's pages are not mirrored, so turn that off.
const { withAppDelegate } = require("expo/config-plugins");

const start = "    let delegate = ReactNativeDelegate()\n";
const keepDirection = "    UIView.appearance().semanticContentAttribute = .forceLeftToRight\n";

module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(keepDirection)) return mod;
    if (!contents.includes(start)) throw new Error("The iPhone's app begins elsewhere now.");
    mod.modResults.contents = contents.replace(start, keepDirection + start);
    return mod;
  });
