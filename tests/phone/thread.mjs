import { parentPort, workerData } from "node:worker_threads";

import { require as load } from "tsx/cjs/api";

const { drawShare } = /** @type {typeof import("./drawShare")} */ (
  load("./drawShare.ts", import.meta.url)
);
parentPort?.postMessage(await drawShare(workerData));
