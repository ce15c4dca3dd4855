import { appSettings } from "../settings/appSettings";
import { mainStore } from "../store/mainStore";

/** The back end of the member's country, asked for anew each time because a login can change it. */
export function backendAddress(): string {
  const { baseURL, china_baseUrl } = appSettings.currentEnv;
  return mainStore.getState().login.area === "CN" ? china_baseUrl : baseURL;
}
