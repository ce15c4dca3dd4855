import { isRecord } from "#/common/store/savedRecord";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";

export interface LoginToken {
  phoneCountry: string | null;
  emailBnding: boolean;
  consumer: ConsumerInfo;
  security: { accessToken: string; refreshToken: string };
}

/** What the login page tells when a sign-in or a logout has ended. */
export interface LoginMessage {
  /** "unusable": there is one, but without the member or the tokens. */
  token?: LoginToken | "unusable";
  logout: boolean;
  errorCode: string;
  openId: string;
  nonce: string;
}

export function toLoginMessage(message: Record<string, unknown>): LoginMessage {
  const { token, logout, errorCode, openId, nonce } = message;
  return {
    token: token ? (toLoginToken(token) ?? "unusable") : undefined,
    logout: Boolean(logout),
    errorCode: textOf(errorCode),
    openId: textOf(openId),
    nonce: textOf(nonce),
  };
}

const textOf = (value: unknown) => (typeof value === "string" ? value : "");

function toLoginToken(token: unknown): LoginToken | undefined {
  if (!isRecord(token) || !isRecord(token.consumer) || !isRecord(token.security)) return undefined;
  const accessToken = textOf(token.security.accessToken);
  const refreshToken = textOf(token.security.refreshToken);
  if (!accessToken || !refreshToken) return undefined;
  return {
    phoneCountry: textOf(token.phoneCountry) || null,
    emailBnding: token.emailBnding === true,
    // The rest of the record belongs to the back end and goes back to it as it came.
    consumer: token.consumer as unknown as ConsumerInfo,
    security: { accessToken, refreshToken },
  };
}

export type LoginStep =
  | { step: "loggedIn"; token: LoginToken }
  | { step: "loggedOut" }
  | { step: "phoneNotServed"; openId: string }
  | { step: "countryNotServed"; openId: string }
  | { step: "phoneMissing"; nonce: string }
  | { step: "refused"; code: string; openId: string }
  | { step: "failed" }
  | { step: "nothing" };

/** What follows a message. Until the list of served countries has come, no phone is refused. */
export function stepAfter(message: LoginMessage, servedCountries: readonly string[]): LoginStep {
  const { logout, errorCode } = message;
  const token = message.token === "unusable" ? undefined : message.token;
  const openId = message.openId || token?.consumer.openId || "";
  if (token && servedCountries.length > 0 && !servedCountries.includes(token.phoneCountry ?? ""))
    return { step: "phoneNotServed", openId };
  if (logout) return { step: "loggedOut" };
  if (token && !traitsOf(token.consumer.country).letsMembersIn)
    return { step: "countryNotServed", openId };
  if (errorCode === "A10026") return { step: "phoneMissing", nonce: message.nonce };
  if (errorCode) return { step: "refused", code: errorCode, openId };
  if (token) return { step: "loggedIn", token };
  return { step: message.token ? "failed" : "nothing" };
}
