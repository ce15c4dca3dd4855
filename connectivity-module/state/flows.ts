import { addToolsFlows } from "./addToolsFlows";
import { analyticsFlows } from "./analytics/analyticsFlows";
import { commonFlows } from "./common/commonFlows";
import { devicesFlows } from "./devices/devicesFlows";
import { iotFlows } from "./iot/iotFlows";
import { journalFlows } from "./journal/journalFlows";
import { nfcFlows } from "./nfc/nfcFlows";
import { combineFlows } from "./operators/combineFlows";
import { scanFlows } from "./scanFlows";
import { trackingFlows } from "./tracking/trackingFlows";

/** All flows of the module. Add those of a new subject here. */
export const allFlows = combineFlows(
  commonFlows,
  devicesFlows,
  nfcFlows,
  scanFlows,
  addToolsFlows,
  iotFlows,
  journalFlows,
  analyticsFlows,
  trackingFlows,
);
