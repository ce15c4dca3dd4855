import { wordsOf } from "../../vocabulary/words";
import { action } from "../action";
import type { TrackingEvent, TrackingKey } from "../cloud";
import {
  isLocationPermissionGranted,
  isNetworkConnected,
  isUserLoggedIn,
} from "../common/selectors";
import type { ConnectivityRootState } from "../rootState";

/** Events on their way to the cloud. `try`: how often it may still refuse them. */
export type TrackingState = Readonly<Record<string, TrackingEvent & { readonly try: number }>>;

export const trackingKey = ({ timestamp, category, type }: TrackingKey): string =>
  `${timestamp}-${category}-${type}`;

export const trackingActions = {
  add: (payload: TrackingEvent) => action("USER_BEHAVIOR_TRACK_EVENT_ADD", { payload }),
  accepted: (payload: TrackingKey) => action("USER_BEHAVIOR_TRACK_EVENT_REMOVE", { payload }),
  refused: (payload: TrackingKey) => action("USER_BEHAVIOR_TRACK_EVENT_TRACK", { payload }),
  /** The switch that lets the member edit a tool's speeds. */
  editRPMAdjustment: (id: string, preValue: boolean, curValue: boolean) =>
    action("TOOL_EDIT_RPM_ON", { id, preValue, curValue }),
};

/** Something that a member has done or seen. */
export interface Tracked {
  category: TrackingEvent["category"];
  /** In any spelling: the cloud gets "TOOL_RPM_ADJUSTMENT" for "toolRPMAdjustment". */
  name: string;
  detail?: object;
}

export const trackingEventAdd = (
  state: ConnectivityRootState,
  timestamp: number,
  { category, name, detail }: Tracked,
) =>
  trackingActions.add({
    timestamp,
    category,
    type: wordsOf(name).join("_").toUpperCase(),
    detail,
    isOnline: isNetworkConnected(state),
    isLoggedIn: isUserLoggedIn(state),
    isLocationEnabled: isLocationPermissionGranted(state),
  });
