import { nfcToolFlows } from "../nfc/nfcToolFlows";
import { combineFlows } from "../operators/combineFlows";
import { askForAccess } from "./flows/askForAccess";
import { checkToken } from "./flows/checkToken";
import { connect } from "./flows/connect";
import { markLostTool, tellFailedConnection } from "./flows/connectionMessages";
import { followConnectionSwitch } from "./flows/connectionSwitch";
import { countDown } from "./flows/countDown";
import { disconnect } from "./flows/disconnect";
import { endFlightMode } from "./flows/endFlightMode";
import { hearAlerts, hearTool } from "./flows/hearTool";
import { showHiddenInformation } from "./flows/hiddenInformation";
import { pollDataLogs } from "./flows/pollDataLogs";
import { readAll } from "./flows/readAll";
import { readOnDemand } from "./flows/readOnDemand";
import { savePhoto } from "./flows/savePhoto";
import { serviceFlows } from "./flows/serviceFlows";
import { showLoading } from "./flows/showLoading";
import { switchToFavouriteMode } from "./flows/switchToFavouriteMode";

/** The flows that run separately for each tool. */
export const toolFlows = combineFlows(
  connect,
  tellFailedConnection,
  disconnect,
  savePhoto,
  readAll,
  readOnDemand,
  pollDataLogs,
  askForAccess,
  hearTool,
  hearAlerts,
  countDown,
  checkToken,
  endFlightMode,
  showHiddenInformation,
  markLostTool,
  showLoading,
  followConnectionSwitch,
  switchToFavouriteMode,
  serviceFlows,
  nfcToolFlows,
);
