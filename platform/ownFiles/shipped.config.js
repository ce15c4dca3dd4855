// Copies the files of assets/shipped/ to where pages and documents on a phone are looked up.
const { cp, readdir } = require("node:fs/promises");
const { join, relative } = require("node:path");
const { IOSConfig, withDangerousMod, withXcodeProject } = require("expo/config-plugins");

const folder = "assets/shipped";

const withAndroidAssets = (config) =>
  withDangerousMod(config, [
    "android",
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const target = join(platformProjectRoot, "app/src/main/assets");
      await cp(join(projectRoot, folder), target, { recursive: true });
      return mod;
    },
  ]);

const withIosResources = (config) =>
  withXcodeProject(config, async (mod) => {
    const { projectRoot, platformProjectRoot } = mod.modRequest;
    const groupName = "Resources";
    IOSConfig.XcodeUtils.ensureGroupRecursively(mod.modResults, groupName);
    for (const name of await readdir(join(projectRoot, folder)))
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath: relative(platformProjectRoot, join(projectRoot, folder, name)),
        groupName,
        isBuildFile: true,
        project: mod.modResults,
      });
    return mod;
  });

module.exports = (config) => withIosResources(withAndroidAssets(config));
