import { getApp } from "./config";
import { host } from "./host";
import { findText, tc } from "./texts";

/** The app as its members know it. Countries without a region have the name of most. */
export const appName = (): string => tc(`app.${getApp() ?? "Tradeloom"}`);

/** Who answers for the data of the tools in the member's country. */
export const companyName = (): string =>
  findText(`termsAndConditions.company.${host.country}`) ??
  tc("termsAndConditions.company.default");
