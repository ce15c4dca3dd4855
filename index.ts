import { registerRootComponent } from "expo";

import { App } from "./app/App";
import "./app/start/backgroundMessages";

registerRootComponent(App);
