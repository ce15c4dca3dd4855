import { appSettings } from "../settings/appSettings";
import { traitsOf } from "../settings/countries";
import { mainStore } from "../store/mainStore";

/** The back end of the member's country. Call it each time, because a login can change it. */
export function backendAddress(): string {
  const { baseURL, china_baseUrl } = appSettings.currentEnv;
  const { hasOwnBackEnd } = traitsOf(mainStore.getState().login.area);
  return hasOwnBackEnd ? china_baseUrl : baseURL;
}
