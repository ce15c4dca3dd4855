import type { ConnectivityConfig } from "../../host/config";
import { devicesState } from "../devices/selectors";
import type { ConnectivityRootState } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Config = Pick<ConnectivityConfig, "cloudUploadDisabledElos">;

/**
 * The member's tools that may be reported to the cloud. An early version of the app stored some without a `ptId`, and
 * the cloud couldn't identify those.
 */
export const reportableTools = (
  state: ConnectivityRootState,
  { cloudUploadDisabledElos }: Config,
): DeviceRecord[] =>
  devicesState(state).filter(
    ({ ptId, lastSeenDate, eloNumber }) =>
      ptId && lastSeenDate && !cloudUploadDisabledElos.includes(eloNumber),
  );

/** The tools that have changed since the last upload or hourly snapshot. */
export const changedTools = (state: ConnectivityRootState, config: Config): DeviceRecord[] =>
  reportableTools(state, config).filter(
    ({ updatedDate = 0 }) => updatedDate > state.connectivity.iot.lastSyncDate,
  );
