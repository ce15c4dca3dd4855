import { getApp } from "./config";
import { host } from "./host";
import { findText, tc } from "./texts";

/** The app's name in the member's country. Countries without a region get the most common name. */
export const appName = (): string => tc(`app.${getApp() ?? "Tradeloom"}`);

/** Who answers for the data of the tools in the member's country. */
export const companyName = (): string =>
  findText(`termsAndConditions.company.${host.country}`) ??
  tc("termsAndConditions.company.default");
