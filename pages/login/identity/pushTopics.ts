import type { ConsumerInfo } from "#/foundation/store/records";
import { push } from "#/platform/push";

/** The back end writes to all members of a country, and to those of one type there. */
const topicsOf = ({ country, consumerTypeId }: ConsumerInfo) => [
  `${country}_CONSUMER_${consumerTypeId}`,
  `${country}_CONSUMER`,
];

// A failure is only logged: a phone without a push service gets no messages anyway.

export function joinPushTopics(member: ConsumerInfo): void {
  for (const topic of topicsOf(member))
    push.subscribeToTopic(topic).then(
      () => console.log(`[push] subscribed to ${topic}`),
      () => console.warn(`[push] not subscribed to ${topic}`),
    );
}

export function leavePushTopics(member: ConsumerInfo): void {
  for (const topic of topicsOf(member))
    push.unsubscribeFromTopic(topic).then(
      () => console.log(`[push] unsubscribed from ${topic}`),
      () => console.warn(`[push] not unsubscribed from ${topic}`),
    );
}
