import { action } from "../action";
import type { ServiceRecord } from "../cloud";
import { reducerOf } from "../reducers";
import { generateRandomAccessToken } from "./accessToken";
import type { Capabilities } from "./capabilities";
import { withStatus } from "./changes";
import type { DeviceRecord } from "./record";
import { formatToolServiceRecords, mergeServiceRecords } from "./serviceRecords";

/** A new service record, for which the tool's own usage counter has not been read yet. */
export type DraftedService = Omit<ServiceRecord, "toolUsageCounter"> & Partial<ServiceRecord>;

/** The maintenance of a tool and its records, on the phone, in the tool and in the cloud. */
export const serviceActions = {
  preCheckForMaintenance: (id: string) => action("PRE_CHECK_FOR_MAINTENANCE", { id }),
  passedPreCheckForMaintenance: () => action("PASSED_PRE_CHECK_FOR_MAINTENANCE"),
  failedPreCheckForMaintenance: () => action("FAILED_PRE_CHECK_FOR_MAINTENANCE"),
  clearDisclaimerModal: () => action("device/CLEAR_DISCLAIMER_MODAL"),

  draftLatestServiceRecord: (latestServiceRecord: DraftedService) =>
    action("device/DRAFT_LATEST_SERVICE_RECORD", { latestServiceRecord }),
  setLatestServiceRecord: (latestServiceRecord: ServiceRecord) =>
    action("device/SET_LATEST_SERVICE_RECORD", {
      latestServiceRecord,
      operationId: generateRandomAccessToken(),
    }),
  setLatestServiceRecordSuccessful: (latestServiceRecord: ServiceRecord) =>
    action("device/SET_LATEST_SERVICE_RECORD_SUCCESSFUL", { latestServiceRecord }),
  setLatestServiceRecordError: (error: unknown) =>
    action("SET_LATEST_SERVICE_RECORD_ERROR", { error }),

  uploadServiceRecord: (serviceRecord: ServiceRecord, id: string, ptId: string, uuid?: string) =>
    action("UPLOAD_SERVICE_RECORD", { serviceRecord, id, ptId, uuid }),
  uploadServiceRecordSuccessful: (serviceRecord: ServiceRecord) =>
    action("UPLOAD_SERVICE_RECORD_SUCCESSFUL", { serviceRecord }),
  uploadServiceRecordFailed: () => action("UPLOAD_SERVICE_RECORD_FAILED"),

  getServiceRecordsFromCloudSuccessful: (serviceRecordsFromCloud?: readonly ServiceRecord[]) =>
    action("device/GET_SERVICE_RECORDS_FROM_CLOUD_SUCCESSFUL", { serviceRecordsFromCloud }),
  getServiceRecordsFromToolSuccessful: (
    caps: Capabilities,
    serviceRecordsFromCloud?: readonly ServiceRecord[],
  ) => action("device/GET_SERVICE_RECORDS_FROM_TOOL_SUCCESSFUL", { caps, serviceRecordsFromCloud }),
  getServiceRecordsError: (error: unknown) => action("device/GET_SERVICE_RECORDS_ERROR", { error }),
  getServiceRecordsFinished: () => action("device/GET_SERVICE_RECORDS_FINISHED"),
};

export const serviceReducer = reducerOf<DeviceRecord>({
  PRE_CHECK_FOR_MAINTENANCE: (tool) => withStatus(tool, { checking: true }),
  PASSED_PRE_CHECK_FOR_MAINTENANCE: (tool) => ({
    ...withStatus(tool, { checking: false, mergingServiceRecords: true }),
    isShowDisclaimer: true,
  }),
  FAILED_PRE_CHECK_FOR_MAINTENANCE: (tool) => withStatus(tool, { checking: false }),
  "device/CLEAR_DISCLAIMER_MODAL": (tool) => ({ ...tool, isShowDisclaimer: false }),

  "device/GET_SERVICE_RECORDS_FROM_CLOUD_SUCCESSFUL": (tool, { serviceRecordsFromCloud }) => ({
    ...tool,
    serviceRecords: mergeServiceRecords(tool.serviceRecords, serviceRecordsFromCloud),
  }),
  "device/GET_SERVICE_RECORDS_FROM_TOOL_SUCCESSFUL": (tool, { caps, serviceRecordsFromCloud }) => ({
    ...tool,
    serviceRecords: mergeServiceRecords(
      mergeServiceRecords(tool.serviceRecords, serviceRecordsFromCloud),
      formatToolServiceRecords(caps),
    ),
  }),
  "device/GET_SERVICE_RECORDS_FINISHED": (tool) =>
    withStatus(tool, { mergingServiceRecords: false }),

  "device/SET_LATEST_SERVICE_RECORD": (tool, { latestServiceRecord }) => ({
    ...tool,
    serviceRecords: [...(tool.serviceRecords ?? []), latestServiceRecord],
  }),
  // A merge may have replaced the record since the upload began, so look it up by its index and date.
  UPLOAD_SERVICE_RECORD_SUCCESSFUL: (tool, { serviceRecord: uploaded }) => ({
    ...tool,
    serviceRecords: tool.serviceRecords?.map((record) =>
      record.maintenanceIndex === uploaded.maintenanceIndex &&
      record.maintenanceDatetime === uploaded.maintenanceDatetime
        ? { ...record, trloUserId: undefined }
        : record,
    ),
  }),
});
