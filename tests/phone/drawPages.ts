import { join } from "node:path";
import { Worker } from "node:worker_threads";

import { startBackend } from "#/stand-in/backend/server";

import type { Build } from "./phone";

/** The work of one thread. */
export interface Share {
  build: Build;
  backend: string;
  /**
   * The thread renders every page whose position in the list, divided by the number of threads, leaves this remainder.
   */
  rest: number;
  threads: number;
}

export interface Outcome {
  pages: string[];
  faults: string[];
}

/**
 * Starts each release build as a phone does, and has it render every page for a member. Returns how many pages that
 * were, and rejects when any of them fails.
 */
export async function drawPages(builds: Build[]): Promise<string> {
  let drawn = 0;
  const faults = new Set<string>();
  for (const build of builds) {
    for (const outcome of await drawnBy(build)) {
      drawn += outcome.pages.length;
      for (const fault of outcome.faults) faults.add(`${build.name}: ${fault}`);
    }
  }
  if (faults.size > 0) throw new Error([...faults].join("\n"));
  return `${drawn} passed`;
}

async function drawnBy(build: Build): Promise<Outcome[]> {
  const threads = 4;
  const backend = await startBackend({ edition: "global" });
  try {
    return await Promise.all(
      Array.from({ length: threads }, (_, rest) =>
        inThread({ build, backend: backend.url, rest, threads }),
      ),
    );
  } finally {
    await backend.close();
  }
}

function inThread(share: Share): Promise<Outcome> {
  return new Promise((resolve, reject) => {
    const thread = new Worker(join(__dirname, "thread.mjs"), { workerData: share });
    thread.once("error", reject);
    thread.once("message", (outcome: Outcome) => {
      resolve(outcome);
      // The app's timers would keep the thread alive.
      void thread.terminate();
    });
  });
}
