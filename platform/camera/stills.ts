import type { Still } from "./contract";

/** An interruption can swallow a still, of which nothing is heard again. */
const mostMs = 10_000;

/** The camera takes one still at a time, and the member's own comes between those that are searched. */
export function newStills() {
  let isReady = false;
  let last: Promise<unknown> = Promise.resolve();

  async function takeNow(shoot: () => Promise<Still> | undefined): Promise<Still> {
    const taken = isReady ? shoot() : undefined;
    if (!taken) throw new Error("The camera shows no picture yet");
    let clock: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_resolve, reject) => {
      clock = setTimeout(() => reject(new Error("The camera gave no picture")), mostMs);
    });
    return Promise.race([taken, late]).finally(() => clearTimeout(clock));
  }

  return {
    isReady: () => isReady,
    setReady: (ready: boolean) => {
      isReady = ready;
    },
    take: (shoot: () => Promise<Still> | undefined): Promise<Still> => {
      const taken = last.then(() => takeNow(shoot));
      last = taken.catch(() => undefined);
      return taken;
    },
  };
}
