import { nativeNames } from "./nativeNames";
import { screen } from "./nativeViews";
import type { Build } from "./phone";

const pixels = { width: screen.width * 2, height: screen.height * 2, scale: 2, fontScale: 1 };

/** The release build for Android, from a finished bundle. */
export const androidBuild = (script: string): Build => ({
  name: "Android",
  script,
  nativeNames: nativeNames({
    platform: "android",
    reactNative: ["ReactAndroid/src/main", "ReactCommon/react"],
    sources: /\.(java|kt|cpp|h)$/,
    ownName:
      /(?:\b(?:NAME|REACT_CLASS|MODULE_NAME|moduleName)(?::\s*String)?\s*=\s*|\bgetName\(\)(?::\s*String)?\s*(?:=|\{\s*return)\s*|\bName\(|@ReactModule\(\s*name\s*=\s*)"(\w+)"/g,
    ownInterface: /\b(Native\w+?)(?:Cxx)?Spec\b/g,
  }),
  constants: {
    DeviceInfo: { Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } },
    PlatformConstants: { Version: 35 },
  },
  callsOfTheStart: [
    "ExpoBackgroundNotificationTasksModule.registerTaskAsync",
    "ExpoSplashScreen.preventAutoHideAsync",
  ],
  dispensable: [
    "AccessibilityManager",
    "ActionSheetManager",
    "KeyboardObserver",
    "LinkingManager",
    "ModalManager",
    "PushNotificationManager",
    "RNEdgeToEdge",
  ],
});
