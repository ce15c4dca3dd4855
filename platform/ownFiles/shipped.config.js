// Puts the files of assets/shipped/ where pages and documents on a phone find them.
const { cp } = require("node:fs/promises");
const { join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

module.exports = (config) =>
  withDangerousMod(config, [
    "android",
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const target = join(platformProjectRoot, "app/src/main/assets");
      await cp(join(projectRoot, "assets/shipped"), target, { recursive: true });
      return mod;
    },
  ]);
