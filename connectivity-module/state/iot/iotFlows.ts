import { combineFlows } from "../operators/combineFlows";
import { backUpTools } from "./flows/backUpTools";
import { keepCloudUpToDate } from "./flows/keepCloudUpToDate";
import { preCheckForMaintenance } from "./flows/preCheckForMaintenance";
import { stampChanges } from "./flows/stampChanges";
import { uploadServiceRecords } from "./flows/uploadServiceRecords";

/** What the tools' cloud learns of the member's tools. */
export const iotFlows = combineFlows(
  keepCloudUpToDate,
  stampChanges,
  backUpTools,
  uploadServiceRecords,
  preCheckForMaintenance,
);
