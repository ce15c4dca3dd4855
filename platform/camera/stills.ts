import type { Still } from "./contract";

/** After an interruption the camera may never answer the request for a still. */
const mostMs = 10_000;

/** Takes one still at a time, so that the member's photo does not collide with those that are searched for codes. */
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
