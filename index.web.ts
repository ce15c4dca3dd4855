import "./stand-in/desk/devServer";
import { type ComponentType, lazy } from "react";
import { AppRegistry } from "react-native";

import "./stand-in/desk/phone";
import { App } from "./app/App";
import { drawListsWhileBusy } from "./platform/longLists";
import "./platform/keyboard/pressKeys";
import { splashScreen } from "./platform/splashScreen";

// /app/?gallery shows every widget of the app in its states instead of the app, /app/?gallery=tools those of the tools' module.
const galleries: Readonly<Record<string, ComponentType>> = {
  "": lazy(async () => ({ default: (await import("./foundation/gallery")).WidgetGallery })),
  tools: lazy(async () => ({
    default: (await import("./connectivity-module/screens/gallery")).ToolGallery,
  })),
};
const gallery = galleries[new URL(location.href).searchParams.get("gallery") ?? "none"];
if (gallery) splashScreen.end();

drawListsWhileBusy();
AppRegistry.registerComponent("main", () => gallery ?? App);
AppRegistry.runApplication("main", { rootTag: document.getElementById("root") });
