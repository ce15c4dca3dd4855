import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

import type { Build } from "./phone";

const root = join(__dirname, "../..");

/** Where a native half says what it is called. */
const ownName =
  /(?:\b(?:NAME|REACT_CLASS|MODULE_NAME|moduleName)(?::\s*String)?\s*=\s*|\bgetName\(\)(?::\s*String)?\s*(?:=|\{\s*return)\s*|\bName\(|@ReactModule\(\s*name\s*=\s*)"(\w+)"/g;
/** The interface that it implements. Made from a file of the same name in the package's scripts, it has its name from there. */
const ownInterface = /\b(Native\w+?)(?:Cxx)?Spec\b/g;
const nameInInterface = /TurboModuleRegistry\s*\.get(?:Enforcing)?(?:<[^>]*>)?\(\s*["'](\w+)["']/g;

/** Modules that packages ask for on every phone, and do without where they are not: on Android, or in a release. */
const dispensable = [
  "AccessibilityManager",
  "ActionSheetManager",
  "EXDevLauncher",
  "ExpoGo",
  "ExpoUpdates",
  "FrameRateLogger",
  "KeyboardObserver",
  "LinkingManager",
  "ModalManager",
  "NativeModulesProxy",
  "PlatformLocalStorage",
  "PushNotificationManager",
  "RNC_AsyncSQLiteDBStorage",
  "RNEdgeToEdge",
  "SegmentFetcher",
];

/** The release build for Android, whose script has been bundled already. */
export const androidBuild = (script: string): Build => ({
  script,
  nativeNames: androidNames(),
  dispensable,
});

/**
 * The names of all native modules that an Android build takes in, read from the sources of the native halves: React
 * Native finds them by exactly these, whatever a package's scripts ask for.
 */
function androidNames(): Set<string> {
  const names = new Set<string>();
  for (const { native, scripts } of nativePackages()) {
    const interfaces = new Set<string>();
    for (const text of textsIn(native, /\.(java|kt|cpp|h)$/)) {
      for (const [, name] of text.matchAll(ownName)) names.add(name!);
      for (const [, name] of text.matchAll(ownInterface)) interfaces.add(name!);
    }
    if (!scripts || interfaces.size === 0) continue;
    const files = new RegExp(`(^|/)(${[...interfaces].join("|")})\\.[jt]sx?$`);
    for (const text of textsIn(scripts, files))
      for (const [, name] of text.matchAll(nameInInterface)) names.add(name!);
  }
  return names;
}

/** Where the native halves are that a build takes in, as the build itself finds them, and the scripts with their interfaces. */
function nativePackages(): { native: string; scripts?: string }[] {
  const { dependencies } = linked("react-native-config") as {
    dependencies: Record<string, { root: string; platforms: { android?: { sourceDir: string } } }>;
  };
  const { modules } = linked("resolve") as { modules: { projects: { sourceDir: string }[] }[] };
  const reactNative = join(root, "node_modules/react-native");
  return [
    ...["ReactAndroid/src/main", "ReactCommon/react"].map((native) => ({
      native: join(reactNative, native),
      scripts: join(reactNative, "src"),
    })),
    ...Object.values(dependencies).flatMap(({ root: folder, platforms: { android } }) => {
      const { codegenConfig } = JSON.parse(readFileSync(join(folder, "package.json"), "utf8")) as {
        codegenConfig?: { jsSrcsDir: string };
      };
      const scripts = codegenConfig && join(folder, codegenConfig.jsSrcsDir);
      return android ? [{ native: android.sourceDir, scripts }] : [];
    }),
    ...modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => ({ native: sourceDir }))),
  ];
}

function linked(what: "react-native-config" | "resolve"): unknown {
  const tool = join(root, "node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js");
  const args = [tool, what, "--platform", "android", "--json"];
  return JSON.parse(execFileSync(process.execPath, args, { cwd: root, encoding: "utf8" }));
}

const textsIn = (folder: string, wanted: RegExp): string[] =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((name) => wanted.test(name.replaceAll("\\", "/")) && !/\btests?\b/.test(name))
    .map((name) => readFileSync(join(folder, name), "utf8"));
