// Brings in how the parts of a split build are loaded; without it no `import()` works.
import "expo/src/async-require";

import { AppRegistry } from "react-native";

import "./stand-in/desk/phone";
import { App } from "./app/App";

AppRegistry.registerComponent("main", () => App);
AppRegistry.runApplication("main", { rootTag: document.getElementById("root") });
