import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const root = join(__dirname, "../..");

/** How the native code of one phone is written. */
export interface NativeHalves {
  platform: "android" | "ios";
  /** React Native's own, relative to its folder. */
  reactNative: readonly string[];
  sources: RegExp;
  /** Matches where a module declares its name, which can be in any of the groups. */
  ownName: RegExp;
  /**
   * Matches the interface from which a module takes its name. It is generated from a file of the same name in the
   * package's scripts, which declares that name.
   */
  ownInterface: RegExp;
}

const nameInInterface = /TurboModuleRegistry\s*\.get(?:Enforcing)?(?:<[^>]*>)?\(\s*["'](\w+)["']/g;

/**
 * The names of all native modules and views in a build for the phone, read from the native source code: React Native
 * finds them by exactly these names, whatever a package's scripts ask for.
 */
export function nativeNames(halves: NativeHalves): Set<string> {
  const names = new Set<string>();
  for (const { native, scripts, listed = [] } of nativePackages(halves)) {
    for (const name of listed) names.add(name);
    const interfaces = new Set<string>();
    for (const text of textsIn(native, halves.sources)) {
      for (const [, ...found] of text.matchAll(halves.ownName))
        for (const name of found) if (name) names.add(name);
      for (const [, name] of text.matchAll(halves.ownInterface)) interfaces.add(name!);
    }
    if (!scripts || interfaces.size === 0) continue;
    const files = new RegExp(`(^|/)(${[...interfaces].join("|")})\\.[jt]sx?$`);
    for (const text of textsIn(scripts, files))
      for (const [, name] of text.matchAll(nameInInterface)) names.add(name!);
  }
  return names;
}

interface LinkedPackage {
  root: string;
  platforms: { android?: { sourceDir: string }; ios?: { podspecPath: string } };
}
type LinkedModule =
  /** On Android */
  | { projects: { sourceDir: string }[] }
  /** On an iPhone */
  | { pods: { podspecDir: string }[]; modules: object[] };

interface NativePackage {
  native: string;
  /** The package's scripts that declare the interfaces. */
  scripts?: string;
  /** Names that the package's description passes to the build. */
  listed?: string[];
}

/** The native packages of a build, found in the same way as the build finds them. */
function nativePackages({ platform, reactNative }: NativeHalves): NativePackage[] {
  const { dependencies } = linked("react-native-config", platform) as {
    dependencies: Record<string, LinkedPackage>;
  };
  const { modules } = linked("resolve", platform) as { modules: LinkedModule[] };
  const toolkit = join(root, "node_modules/react-native");
  return [
    ...reactNative.map((folder) => ({
      native: join(toolkit, folder),
      scripts: join(toolkit, "src"),
    })),
    ...Object.values(dependencies).flatMap(({ root: folder, platforms: { android, ios } }) => {
      const { codegenConfig } = JSON.parse(readFileSync(join(folder, "package.json"), "utf8")) as {
        codegenConfig?: { jsSrcsDir: string; ios?: Record<string, object> };
      };
      const scripts = codegenConfig && join(folder, codegenConfig.jsSrcsDir);
      if (android) return [{ native: android.sourceDir, scripts }];
      const listed = Object.values(codegenConfig?.ios ?? {}).flatMap(Object.keys);
      return ios ? [{ native: dirname(ios.podspecPath), scripts, listed }] : [];
    }),
    ...modules.flatMap(expoFolders).map((native) => ({ native })),
  ];
}

function expoFolders(linkedModule: LinkedModule): string[] {
  if ("projects" in linkedModule) return linkedModule.projects.map(({ sourceDir }) => sourceDir);
  // Some packages only listen to the app's start, and have their modules in another part, which may be left out.
  const hasModules = linkedModule.modules.length > 0;
  return hasModules ? linkedModule.pods.map(({ podspecDir }) => podspecDir) : [];
}

function linked(what: "react-native-config" | "resolve", platform: string): unknown {
  const tool = join(root, "node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js");
  const args = [tool, what, "--platform", platform, "--json"];
  return JSON.parse(execFileSync(process.execPath, args, { cwd: root, encoding: "utf8" }));
}

const textsIn = (folder: string, wanted: RegExp): string[] =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((name) => wanted.test(name.replaceAll("\\", "/")) && !/\btests?\b/i.test(name))
    .map((name) => readFileSync(join(folder, name), "utf8"));
