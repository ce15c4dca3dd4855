// Generates the native projects in a temporary folder, as a build for a phone would, and checks the settings that
// matter.
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { join } from "node:path";

import { root, run } from "./prepare.mjs";

const copy = join(root, "dist/native-projects");
const made = (file) => readFileSync(join(copy, file), "utf8");

export async function generateNativeProjects() {
  rmSync(copy, { recursive: true, force: true });
  mkdirSync(copy, { recursive: true });
  for (const name of ["app.json", "package.json", "assets", "i18n", "platform"])
    cpSync(join(root, name), join(copy, name), { recursive: true });
  symlinkSync(join(root, "node_modules"), join(copy, "node_modules"), "dir");
  await run("npx", ["expo", "prebuild", "--no-install"], { quiet: true, cwd: copy });
  checkAndroid();
  // On Windows the tool only generates the Android project.
  if (process.platform !== "win32") checkIos();
}

function checkAndroid() {
  const manifest = made("android/app/src/main/AndroidManifest.xml");
  const removed = [
    "READ_MEDIA_IMAGES",
    "READ_PHONE_STATE",
    "RECORD_AUDIO",
    "SYSTEM_ALERT_WINDOW",
    "WRITE_CONTACTS",
  ];
  for (const part of [
    'android:scheme="consumer"',
    "android.permission.CAMERA",
    "android.permission.BLUETOOTH_SCAN",
    'android:networkSecurityConfig="@xml/network_security_config"',
    // Removed even if a package asks for them.
    ...removed.map((name) => `"android.permission.${name}" tools:node="remove"`),
  ]) {
    if (!manifest.includes(part)) throw new Error(`The Android manifest lacks ${part}`);
  }
  if (manifest.includes("usesCleartextTraffic"))
    throw new Error("The Android manifest speaks of unencrypted traffic besides its rules.");
  if (!/^AsyncStorage_db_size_in_MB=50$/m.test(made("android/gradle.properties")))
    throw new Error("The Android project lacks room for the member's tools");
  const activity = made("android/app/src/main/java/com/tradeloom/consumer/MainActivity.kt");
  for (const part of ["    setIntent(intent)\n", "setIntent(Intent(Intent.ACTION_MAIN))\n"]) {
    if (!activity.includes(part))
      throw new Error("An Android phone loses links that reopen the app, or opens old ones again");
  }
  for (const file of ["build.gradle", "src/main/assets/eRepair.html"]) {
    if (!existsSync(join(copy, "android/app", file)))
      throw new Error(`The Android project lacks ${file}`);
  }
  for (const [build, expected] of [
    ["main", "127.0.0.1 localhost"],
    ["debug", "127.0.0.1 localhost 10.0.2.2"],
  ]) {
    const rules = made(`android/app/src/${build}/res/xml/network_security_config.xml`);
    const hosts = [...rules.matchAll(/<domain [^>]*>([^<]*)</g)].map(([, host]) => host).join(" ");
    if (hosts !== expected || !rules.includes('<base-config cleartextTrafficPermitted="false"'))
      throw new Error(`In a ${build} build, unencrypted traffic is allowed with: ${rules}`);
  }
}

const iosParts = {
  "Tradeloom/Info.plist": [
    "<string>consumer</string>",
    "<key>ExpoLocalization_supportsRTL</key><false/>",
    "<key>UIViewControllerBasedStatusBarAppearance</key><true/>",
    "<string>Tavik-Icon.ttf</string>",
    // Without it an app built with Xcode 27 ends at its start.
    "<string>EXExpoAppSceneDelegate</string>",
  ],
  "Tradeloom/AppDelegate.swift": [".forceLeftToRight", "configuration.urlCache = nil"],
  // The App Store rejects apps that also list "NDEF".
  "Tradeloom/Tradeloom.entitlements": ["formats</key><array><string>TAG</string></array>"],
  "Tradeloom.xcodeproj/project.pbxproj": [
    'TARGETED_DEVICE_FAMILY = "1"',
    "eRepair.html in Resources",
    "zh-Hant.lproj/InfoPlist.strings",
  ],
  // Packages that come as finished binaries lack our changes to them.
  "Podfile.properties.json": ['"EXPO_USE_PRECOMPILED_MODULES": "false"'],
  Podfile: ['exclude: ["react-native-fbsdk-next"]', "['EXPO_MLKIT_OCR_DISABLE_MLKIT'] = '1'"],
};

/** Anything missing here would only be noticed by the App Store, or when an iPhone ends the app. */
function checkIos() {
  const content = (file) => made(`ios/${file}`).replace(/>\s+</g, "><");
  for (const [file, parts] of Object.entries(iosParts)) {
    const missing = parts.find((part) => !content(file).includes(part));
    if (missing) throw new Error(`ios/${file} lacks ${missing}`);
  }
  const info = content("Tradeloom/Info.plist");
  if (info.includes("UIBackgroundModes"))
    throw new Error("The iPhone's app claims to work in the background.");

  // An iPhone finds a font by the names inside the file, which use two bytes per letter.
  const fonts = [...info.matchAll(/<string>([\w-]+)\.ttf</g)].map(([, name]) => [name, name]);
  for (const [file, name] of [...fonts, ["Tavik-Icon", "iconfont"]]) {
    const inside = Buffer.from(name, "utf16le").swap16();
    if (!readFileSync(join(root, `assets/fonts/${file}.ttf`)).includes(inside))
      throw new Error(`An iPhone finds no font ${name}`);
  }

  // Packages add reasons of their own, only in English, for permissions that the app never requests.
  const asked = [...info.matchAll(/<key>(\w+UsageDescription)</g)].map(([, name]) => name);
  const translated = Object.keys(JSON.parse(made("i18n/purposes/en.json")));
  const unexpected = asked.filter((name) => !translated.includes(name));
  if (unexpected.length > 0) throw new Error(`An iPhone's reasons have ${unexpected.join(", ")}`);
}
