import { withDefaults, withRetries } from "#/common/store/savedRecord";
import { appState } from "#/platform/appState";
import { keyValue } from "#/platform/keyValue";
import { network } from "#/platform/network";
import { push } from "#/platform/push";

import type { ConsumerInfo } from "../store/records";

/** The member whose messages the phone gets. It stays stored until the phone has left them. */
interface Receiver {
  memberId: number;
  topics: string[];
}
const storedAs = "pushReceiver";
/** Stands for one that can't be read. */
const somebody: Receiver = { memberId: 0, topics: [] };

/** The back end writes to all members of a country, and to those of one type there. */
const topicsOf = ({ country, consumerTypeId }: ConsumerInfo) => [
  `${country}_CONSUMER_${consumerTypeId}`,
  `${country}_CONSUMER`,
];

let last: Promise<void> = Promise.resolve();
let tryAgain = () => {};

/**
 * Lets the phone get messages of this member only, or of nobody. Resolves when those of the member before have ended,
 * for which the phone needs a network: without one, it waits. After a restart of the app, the next call goes on with it.
 */
export function receiveMessagesOf(member: ConsumerInfo | null): Promise<void> {
  tryAgain();
  last = last
    .then(() => replaceReceiver(member))
    .catch((failure: unknown) =>
      console.warn("[push] Whose messages come is not stored.", failure),
    );
  return last;
}

async function replaceReceiver(member: ConsumerInfo | null): Promise<void> {
  const held = await withRetries(read).catch(() => somebody);
  const goesOn = member !== null && member.id === held?.memberId;
  if (held && !goesOn) {
    await leave(held);
    await withRetries(() => keyValue.remove(storedAs));
  }
  if (!member) return;
  const topics = new Set([...(goesOn ? held.topics : []), ...topicsOf(member)]);
  const receiver: Receiver = { memberId: member.id, topics: [...topics] };
  await withRetries(() => keyValue.set(storedAs, JSON.stringify(receiver)));
}

async function read(): Promise<Receiver | undefined> {
  const text = await keyValue.get(storedAs);
  return text ? withDefaults(somebody, JSON.parse(text)) : undefined;
}

const patienceMs = 10_000;

async function leave({ topics }: Receiver): Promise<void> {
  // The topics first, since their messages still reach a token for a while after it was given up. Without a network the
  // push service remembers to leave them, and answers only then.
  const left = topics.map((topic) =>
    push.unsubscribeFromTopic(topic).then(
      () => console.log(`[push] unsubscribed from ${topic}`),
      () => console.warn(`[push] not unsubscribed from ${topic}`),
    ),
  );
  let clock: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise((resolve) => (clock = setTimeout(resolve, patienceMs)));
  await Promise.race([Promise.all(left), patience]);
  clearTimeout(clock);
  let isGivenUp = false;
  while (!isGivenUp) {
    // Watch from now on: the network can return while the attempt fails.
    const chance = nextChance();
    isGivenUp = await push.giveUpToken().then(
      () => true,
      () => false,
    );
    // Ends the watching, too.
    if (isGivenUp) tryAgain();
    await chance;
  }
}

/** Resolves when the network returns, the member opens or leaves the app, or somebody logs in. */
const nextChance = () =>
  new Promise<void>((resolve) => {
    const ends = [network.watchReturn(() => tryAgain()), appState.watch(() => tryAgain())];
    tryAgain = () => {
      for (const end of ends) end();
      resolve();
    };
  });

/** A failure is only logged: a phone without a push service gets no messages anyway. */
export function joinTopics(member: ConsumerInfo): void {
  for (const topic of topicsOf(member))
    push.subscribeToTopic(topic).then(
      () => console.log(`[push] subscribed to ${topic}`),
      () => console.warn(`[push] not subscribed to ${topic}`),
    );
}
