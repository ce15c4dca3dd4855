import { sliceReducer } from "../reducers";
import { triesOfNew } from "../uploads";
import { trackingKey, type TrackingState } from "./tracking";

/** The queue lies in one stored record, and Android reads no value back that is above 2 MB. */
const mostEvents = 500;

const without = (events: TrackingState, key: string): TrackingState =>
  Object.fromEntries(Object.entries(events).filter(([each]) => each !== key));

export const behaviorTrackingReducer = sliceReducer<TrackingState>(
  {},
  {
    USER_BEHAVIOR_TRACK_EVENT_ADD(events, { payload }) {
      const added = { ...events, [trackingKey(payload)]: { ...payload, try: triesOfNew } };
      const all = Object.entries(added);
      return all.length > mostEvents ? Object.fromEntries(all.slice(-mostEvents)) : added;
    },
    USER_BEHAVIOR_TRACK_EVENT_REMOVE: (events, { payload }) =>
      without(events, trackingKey(payload)),
    USER_BEHAVIOR_TRACK_EVENT_TRACK(events, { payload }) {
      const key = trackingKey(payload);
      const event = events[key];
      if (!event) return events;
      return event.try > 1
        ? { ...events, [key]: { ...event, try: event.try - 1 } }
        : without(events, key);
    },
  },
);
