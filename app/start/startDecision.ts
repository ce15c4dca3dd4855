import { isRecord } from "#/common/store/savedRecord";
import type { AppLanguage } from "#/common/text/languages";
import type { StackDestination } from "#/foundation/navigation/routeParams";
import { secondsLeft } from "#/foundation/session/tokenLife";
import type { LoginState } from "#/foundation/store/records";
import { languageOf, regionalLanguage } from "#/foundation/text/languageTags";

type StoredLogin = Pick<LoginState, "refreshToken" | "area" | "consumerInfo" | "haveEnteredQLID">;

/** Where a freshly started app goes, from what is stored alone. */
export function decideStart(login: StoredLogin, now: number): StackDestination {
  const member = login.consumerInfo;
  if (!login.refreshToken || !login.area || !isRecord(member)) return { name: "loginPage" };
  if (secondsLeft(login.refreshToken, now) < 0) return { name: "loginPage" };
  if (member.tags !== "Initialized") return { name: "Register" };
  if (login.haveEnteredQLID) return { name: "webviewPage", params: { country: member.country } };
  return { name: "HomePage" };
}

/** The language of this start. Two device languages win over a stored choice. */
export const resolveLanguage = (stored: string, deviceLocale: string): AppLanguage =>
  regionalLanguage(deviceLocale) ?? languageOf(stored || deviceLocale) ?? "en";
