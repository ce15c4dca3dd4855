import "./stand-in/desk/devServer";

import { type ComponentType, lazy } from "react";
import { AppRegistry } from "react-native";

import "./stand-in/desk/phone";
import { App } from "./app/App";
import { loadTexts } from "./foundation/text/I18n";
import { drawListsWhileBusy } from "./platform/longLists";
import "./platform/keyboard/pressKeys";
import { startPicture } from "./platform/startPicture";

const gallery = lazy(async () => {
  const [{ WidgetGallery }] = await Promise.all([
    import("./foundation/widgets/gallery"),
    loadTexts("home"),
    loadTexts("later"),
  ]);
  return { default: WidgetGallery as ComponentType };
});

// /app/?gallery shows every widget in its states instead of the app.
const showsGallery = new URL(location.href).searchParams.has("gallery");
if (showsGallery) startPicture.end();

drawListsWhileBusy();
AppRegistry.registerComponent("main", () => (showsGallery ? gallery : App));
AppRegistry.runApplication("main", { rootTag: document.getElementById("root") });
