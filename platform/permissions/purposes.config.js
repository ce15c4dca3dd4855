// An iPhone asks for a permission by itself, in its own language, and shows our reason. Without one it ends the app.
const { readdir, readFile } = require("node:fs/promises");
const { join, parse } = require("node:path");
const { IOSConfig, withInfoPlist, withXcodeProject } = require("expo/config-plugins");

const folder = "i18n/purposes";

const readPurposes = async (projectRoot, file) =>
  JSON.parse(await readFile(join(projectRoot, folder, file), "utf8"));

/** For phones in a language that the app doesn't speak. */
const withEnglish = (config) =>
  withInfoPlist(config, async (mod) => {
    Object.assign(mod.modResults, await readPurposes(mod.modRequest.projectRoot, "en.json"));
    return mod;
  });

const withLanguages = (config) =>
  withXcodeProject(config, async (mod) => {
    const { projectRoot } = mod.modRequest;
    const locales = {};
    for (const file of await readdir(join(projectRoot, folder)))
      locales[parse(file).name] = { ios: await readPurposes(projectRoot, file) };
    // Not in app.json, from where Android would take them, too.
    mod.modResults = await IOSConfig.Locales.setLocalesAsync(
      { locales },
      { projectRoot, project: mod.modResults },
    );
    return mod;
  });

// First in app.json, so that it has the last word: other plugins strike the microphone, which only web pages ask for.
module.exports = (config) => withLanguages(withEnglish(config));
