import { nativeNames } from "./nativeNames";
import { screen } from "./nativeViews";
import type { Build } from "./phone";

const points = { width: screen.width, height: screen.height, scale: 3, fontScale: 1 };

/** The release build for the iPhone, from a finished bundle. */
export const iosBuild = (script: string): Build => ({
  name: "The iPhone",
  script,
  nativeNames: nativeNames({
    platform: "ios",
    reactNative: ["Libraries", "React", "ReactApple", "ReactCommon/react"],
    sources: /\.(swift|mm?|cpp|h)$/,
    // A module can also be found by its class name, with or without React Native's prefix.
    ownName:
      /\bRCT_EXPORT_MODULE(?:_NO_LOAD)?\((\w+)|\bRCT_EXTERN_(?:REMAP_)?MODULE\((?:RCT)?(\w+)|@implementation (?:RCT)?(\w+)(?=(?:(?!@implementation)[^])*?\bRCT_EXPORT_MODULE\()|\+ ?\(NSString \*\)moduleName\s*\{\s*return @"(\w+)"|\bname == "(\w+)"sv|\bName\("(\w+)"/g,
    ownInterface: /\bpublic (Native\w+?)CxxSpec\b/g,
  }),
  constants: {
    DeviceInfo: { Dimensions: { window: points, screen: points } },
    ExpoDevice: {
      brand: "Apple",
      manufacturer: "Apple",
      osVersion: "18.6",
      platformApiLevel: null,
    },
    PlatformConstants: { interfaceIdiom: "phone", osVersion: "18.6", systemName: "iOS" },
  },
  callsOfTheStart: ["ExpoSplashScreen.preventAutoHideAsync"],
  dispensable: [
    "AccessibilityInfo",
    "DialogManagerAndroid",
    "HeadlessJsTaskSupport",
    "IntentAndroid",
    "NativeUnimoduleProxy",
    "PermissionsAndroid",
    "ShareModule",
    "SoundManager",
  ],
});
