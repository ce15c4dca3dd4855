import { isRecord } from "#/common/store/savedRecord";
import type { AppLanguage } from "#/common/text/languages";
import { secondsLeft } from "#/foundation/session/tokenLife";
import type { LoginState } from "#/foundation/store/records";
import { languageOf, regionalLanguage } from "#/foundation/text/languageTags";

export type Start =
  | { route: "loginPage" | "HomePage" | "Register" }
  | { route: "webviewPage"; params: { country: string | undefined } };

type StoredLogin = Pick<LoginState, "refreshToken" | "area" | "consumerInfo" | "haveEnteredQLID">;

/** Where a freshly started app goes, from what is stored alone. */
export function decideStart(login: StoredLogin, now: number): Start {
  const member = login.consumerInfo;
  if (!login.refreshToken || !login.area || !isRecord(member)) return { route: "loginPage" };
  if (secondsLeft(login.refreshToken, now) < 0) return { route: "loginPage" };
  if (member.tags !== "Initialized") return { route: "Register" };
  if (login.haveEnteredQLID) return { route: "webviewPage", params: { country: member.country } };
  return { route: "HomePage" };
}

/** The language of this start. Two device languages win over a stored choice. */
export const resolveLanguage = (stored: string, deviceLocale: string): AppLanguage =>
  regionalLanguage(deviceLocale) ?? languageOf(stored || deviceLocale) ?? "en";
