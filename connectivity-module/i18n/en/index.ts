import type { TranslationOf } from "#/common/text/tables";

import { alertsByTool } from "../alertsByTool";
import { addTools } from "./addTools";
import { alerts } from "./alerts";
import { app } from "./app";
import { common } from "./common";
import { error } from "./error";
import { help } from "./help";
import { landing } from "./landing";
import { maintenanceReminderDisclaimerTexts } from "./maintenanceReminderDisclaimerTexts";
import { messageBanner } from "./messageBanner";
import { modal } from "./modal";
import { spoken } from "./spoken";
import { termsAndConditions } from "./termsAndConditions";
import { toolDetail } from "./toolDetail";

/** The English texts as they are written: each alert once, whichever tools report it. */
export const written = {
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
  spoken,
  alerts,
};

const { alerts: _, ...sections } = written;

/** The reference table. It has every key, and its texts replace those that another language lacks. */
export const en = {
  ...sections,
  toolDetail: {
    ...toolDetail,
    alerts: { ...toolDetail.alerts, alertDetail: alertsByTool(alerts) },
  },
};

/** A named type keeps the compiler's messages short. */
export interface ModuleEnglish extends Readonly<typeof en> {}

/** The table of another language, arranged like the English texts. */
export type ModuleLanguage = TranslationOf<typeof written>;
