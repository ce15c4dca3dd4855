import { addTools } from "./addTools";
import { app } from "./app";
import { common } from "./common";
import { error } from "./error";
import { help } from "./help";
import { landing } from "./landing";
import { maintenanceReminderDisclaimerTexts } from "./maintenanceReminderDisclaimerTexts";
import { messageBanner } from "./messageBanner";
import { modal } from "./modal";
import { termsAndConditions } from "./termsAndConditions";
import { toolDetail } from "./toolDetail";

/** The reference table: it holds every key, and stands in for what another language lacks. */
export const en = {
  app,
  termsAndConditions,
  maintenanceReminderDisclaimerTexts,
  common,
  error,
  addTools,
  landing,
  toolDetail,
  modal,
  messageBanner,
  help,
};

/** A name of its own keeps the compiler's messages short. */
export interface ModuleEnglish extends Readonly<typeof en> {}
