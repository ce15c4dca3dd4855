// The app with fast refresh, beside the same stand-ins as with `npm start`. Needs the installed packages.
import { spawn } from "node:child_process";
import { join } from "node:path";

import { startBackend } from "./backend.mjs";
import { startOptions } from "./options.mjs";
import { root } from "./prepare.mjs";
import { copyPublicFiles } from "./publicFiles.mjs";

const { port, edition, env, simulatedTools } = startOptions();
await copyPublicFiles();
const backend = await startBackend({ edition, env, deskRoot: join(root, "stand-in/desk/page") });

// Started without npx, so that a signal reaches the server itself.
const metro = spawn(
  process.execPath,
  [
    join(root, "node_modules/expo/bin/cli"),
    "start",
    "--web",
    "--localhost",
    "--port",
    String(port),
  ],
  {
    cwd: root,
    stdio: "inherit",
    env: {
      ...process.env,
      BROWSER: "none",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      // Announces the server to the whole network, though only this computer reaches it.
      EXPO_UNSTABLE_BONJOUR: "0",
      EXPO_PUBLIC_EDITION: edition,
      EXPO_PUBLIC_ENVIRONMENT: env,
      EXPO_PUBLIC_SIMULATED_TOOLS: String(simulatedTools),
      STAND_IN_PORT: String(backend.port),
    },
  },
);
console.log(`Tradeloom: http://127.0.0.1:${port}/desk/`);

metro.on("exit", (code) => void backend.close().then(() => process.exit(code ?? 0)));
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => metro.kill(signal));
