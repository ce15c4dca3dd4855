import { combineFlows } from "../operators/combineFlows";
import { checkActivity, enterJournal, tellFailedActivity } from "./flows/enter";
import { fetchActivity, fetchPlace } from "./flows/refresh";
import {
  askForReport,
  endWait,
  fetchReport,
  tellFailedExport,
  tellFailedReport,
} from "./flows/report";

/** What the cloud is asked about the work of an NFC tool. */
export const journalFlows = combineFlows(
  enterJournal,
  checkActivity,
  tellFailedActivity,
  fetchActivity,
  fetchPlace,
  askForReport,
  fetchReport,
  tellFailedReport,
  tellFailedExport,
  endWait,
);
