import type { SurveyInvitation } from "#/foundation/api/surveys";
import { traitsOf } from "#/foundation/settings/countries";
import type { EnvironmentConfig } from "#/foundation/settings/environments";

interface SurveyPage {
  env: Pick<EnvironmentConfig, "baseURL" | "china_baseUrl">;
  /** Begins with a dot. The survey's pages are on the host that has "-web" in front of it. */
  apiDomain: string;
  survey: SurveyInvitation;
  country: string;
  language: string;
  token: string;
}

/** Never log this address: with the token in it anybody can act as the member. */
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
