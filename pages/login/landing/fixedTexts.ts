import type { EnvironmentConfig } from "../../../foundation/settings/appSettings";

/** These two dialogs speak English in every language: one is for testers, the other for countries without a table. */
const labels: Partial<Record<EnvironmentConfig["env"], string>> = {
  dev: "DEV",
  local: "SIT",
  uat: "UAT",
};

export const environmentText = {
  title: (env: EnvironmentConfig["env"]) => `You are in ${labels[env] ?? ""} environment now!!!`,
  close: "close",
};

export const refusalText = {
  title: "Sorry",
  before: "The country/region you are located",
  after: "is not served by Tradeloom.",
  beforeLink: "You might visit the",
  link: "Tavik website",
  afterLink: "to get updated on Tavik products and marketing info.",
  button: "Go to Tavik website",
};
