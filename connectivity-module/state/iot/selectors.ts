import type { ConnectivityConfig } from "../../host/config";
import { devicesState } from "../devices/selectors";
import type { ConnectivityRootState } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Config = Pick<ConnectivityConfig, "cloudUploadDisabledElos">;

/** The member's tools, of which the cloud may know. An early version stored some without the `ptId` that names them there. */
export const reportableTools = (
  state: ConnectivityRootState,
  { cloudUploadDisabledElos }: Config,
): DeviceRecord[] =>
  devicesState(state).filter(
    ({ ptId, lastSeenDate, eloNumber }) =>
      ptId && lastSeenDate && !cloudUploadDisabledElos.includes(eloNumber),
  );

/** Those with news that are neither uploaded nor in the history. */
export const changedTools = (state: ConnectivityRootState, config: Config): DeviceRecord[] =>
  reportableTools(state, config).filter(
    ({ updatedDate = 0 }) => updatedDate > state.connectivity.iot.lastSyncDate,
  );
