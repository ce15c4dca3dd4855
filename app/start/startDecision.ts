import { secondsLeft } from "../../foundation/api/tokenLife";
import { currentAppLanguageList } from "../../foundation/settings/constants";
import type { LoginState } from "../../foundation/store/records";

export type Start =
  | { route: "loginPage"; tokenExpired: boolean }
  | { route: "HomePage" | "Register" }
  | { route: "webviewPage"; params: { country: string | undefined } };

type StoredLogin = Pick<LoginState, "refreshToken" | "area" | "consumerInfo" | "haveEnteredQLID">;

/** Where a freshly started app goes, from what is stored alone. */
export function decideStart(login: StoredLogin, now: number): Start {
  const member = login.consumerInfo;
  if (!login.refreshToken || !login.area || !member)
    return { route: "loginPage", tokenExpired: false };
  if (secondsLeft(login.refreshToken, now) < 0) return { route: "loginPage", tokenExpired: true };
  if (member.tags !== "Initialized") return { route: "Register" };
  if (login.haveEnteredQLID) return { route: "webviewPage", params: { country: member.country } };
  return { route: "HomePage" };
}

/** The language of this start. Two device languages win over a stored choice. */
export function resolveLanguage(stored: string, deviceLocale: string): string {
  const device = deviceLocale.toUpperCase();
  let language = stored || deviceLocale.split("-")[0]!;
  if (device.includes("PT-PT")) language = "es";
  if (device === "ZH-TW" || device.includes("ZH-HANT")) language = "zh_hant";
  if (language === "hi") language = "hindi";
  return currentAppLanguageList.find((known) => known === language) ?? "en";
}
