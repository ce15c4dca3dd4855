import { registerRootComponent } from "expo";

import { App } from "./app/App";
// On a phone a module runs when something of it is first used. These have to run before the first page, or without one.
import "./app/start/backgroundMessages";
import "./app/start/services";
import "./platform/splashScreen";

registerRootComponent(App);
