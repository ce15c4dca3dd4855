// Android allows the app unencrypted connections only to this computer.
const { mkdir, writeFile } = require("node:fs/promises");
const { join } = require("node:path");
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require("expo/config-plugins");

const standIns = ["127.0.0.1", "localhost"];
/** The address under which an emulator reaches the computer that it runs on, and there the development server. */
const emulatorsHost = "10.0.2.2";

/** The file of a build type replaces the main one. */
const exceptions = {
  main: standIns,
  debug: [...standIns, emulatorsHost],
  debugOptimized: [...standIns, emulatorsHost],
};

const rules = (hosts) => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
${hosts.map((host) => `    <domain includeSubdomains="false">${host}</domain>`).join("\n")}
  </domain-config>
</network-security-config>
`;

const withRules = (config) =>
  withDangerousMod(config, [
    "android",
    async (mod) => {
      for (const [build, hosts] of Object.entries(exceptions)) {
        const folder = join(mod.modRequest.platformProjectRoot, "app/src", build, "res/xml");
        await mkdir(folder, { recursive: true });
        await writeFile(join(folder, "network_security_config.xml"), rules(hosts));
      }
      return mod;
    },
  ]);

const withManifestEntry = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$["android:networkSecurityConfig"] = "@xml/network_security_config";
    return mod;
  });

module.exports = (config) => withManifestEntry(withRules(config));
