// An iPhone asks for permissions in its own language, and shows our reason in the dialog. Without a reason it ends the
// app.
const { readdir, readFile } = require("node:fs/promises");
const { join, parse } = require("node:path");
const { IOSConfig, withInfoPlist, withXcodeProject } = require("expo/config-plugins");

const folder = "i18n/purposes";

const readPurposes = async (projectRoot, file) =>
  JSON.parse(await readFile(join(projectRoot, folder, file), "utf8"));

/** For phones in a language that the app does not support. */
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
    // Not in app.json, since Android would use them as well.
    mod.modResults = await IOSConfig.Locales.setLocalesAsync(
      { locales },
      { projectRoot, project: mod.modResults },
    );
    return mod;
  });

// The first plugin in app.json runs last. Others remove the reason for the microphone, which only web pages need.
module.exports = (config) => withLanguages(withEnglish(config));
