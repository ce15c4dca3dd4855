import type { SurveyInvitation } from "#/foundation/api/surveys";
import { traitsOf } from "#/foundation/settings/countries";
import type { EnvironmentConfig } from "#/foundation/settings/environments";

interface SurveyPage {
  env: Pick<EnvironmentConfig, "baseURL" | "china_baseUrl">;
  /** With its leading dot; the survey's pages lie on the host whose name has "-web" before it. */
  apiDomain: string;
  survey: SurveyInvitation;
  country: string;
  language: string;
  token: string;
}

/** The address lets its reader in as the member: it must not get into any log. */
export function surveyAddress(page: SurveyPage): string {
  const { env, apiDomain, survey, country, language, token } = page;
  return [
    env.baseURL.replace(apiDomain, () => `-web${apiDomain}`),
    "survey",
    language,
    encodeURIComponent(JSON.stringify(survey)),
    token,
    encodeURIComponent(traitsOf(country).hasOwnBackEnd ? env.china_baseUrl : env.baseURL),
  ].join("/");
}
