// npm run dev: installs what is missing, and serves the app with fast refresh.
import { startOptions } from "./options.mjs";
import { checkNode, install } from "./prepare.mjs";

checkNode();
// Names wrong options before anything is installed.
startOptions();
await install();
await import("./devServer.mjs");
