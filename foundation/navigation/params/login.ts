import type { LoginRecord } from "../../api/login";
import type { SOCIAL_LOGIN_TYPE } from "../../settings/constants";

export interface LoginParams {
  /** The country chosen on the landing page. */
  country?: string;
  /** Of `LOGIN_CHANNEL.socialLogin`. */
  socialLoginChannel?: string;
  /** Set when an account page sends a member here who has no password yet. */
  type?: typeof SOCIAL_LOGIN_TYPE.oldSocialAccountReLogin;
  /** What that account page was opened with. */
  otherNavigationParams?: AccountPageParams;
  nonce?: string;
}

export interface AccountPageParams {
  /** Of `CHANGE_ACCOUNT_TYPE` or `ciamType`; "logout" shows no page. */
  type: number | "logout";
  openId?: string;
  /** Opened by the home page, to confirm the member's e-mail address. */
  isHome?: boolean;
}

export interface BindingParams {
  /** Stands for the login that waits for the phone number. */
  nonce: string;
  bindingCallBack?: (login: LoginRecord) => void;
}
