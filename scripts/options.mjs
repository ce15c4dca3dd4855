// The options of `npm start` and `npm run dev`.
import { parseArgs } from "node:util";

import { stop } from "./prepare.mjs";

export function startOptions() {
  const choices = { edition: ["china", "global"], env: ["prod", "uat", "dev", "local"] };
  let values;
  try {
    ({ values } = parseArgs({
      options: {
        port: { type: "string", default: "4600" },
        "no-open": { type: "boolean", default: false },
        edition: { type: "string", default: "china" },
        env: { type: "string", default: "prod" },
        "simulated-tools": { type: "boolean", default: false },
      },
    }));
  } catch (error) {
    stop(error.message);
  }
  const port = Number(values.port);
  if (!Number.isInteger(port) || port < 0 || port > 65535)
    stop(`"${values.port}" is no port number.`);
  for (const [name, allowed] of Object.entries(choices)) {
    if (!allowed.includes(values[name])) stop(`--${name} is one of: ${allowed.join(", ")}`);
  }
  const { edition, env, "no-open": isClosed, "simulated-tools": simulatedTools } = values;
  return { port, open: !isClosed, edition, env, simulatedTools };
}
