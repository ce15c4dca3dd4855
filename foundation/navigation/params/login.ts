import type { LoginRecord } from "../../api/login";
import type { Trade, TradeChoice, TradeDetail } from "../../member/trades";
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

/** A row of the first profile whose value is picked from a list. */
interface ChoiceRow {
  /** Its place in the form; 0 is the user type. */
  id: number;
  title: string;
}

export interface ProfileOption {
  id: number;
  description: string;
  /** The description in the member's language. */
  descs?: string;
  name?: string;
}

export interface SelectParams extends ChoiceRow {
  pName: "consumerTypeId" | "gender";
  array: readonly ProfileOption[];
  /** The current choice; -1 when it is not among the options. */
  index: number;
  item?: ProfileOption;
}

export interface LevelSelectParams extends ChoiceRow {
  pName: "tradeId";
  array: readonly Trade[];
  tradeDetail?: Partial<TradeDetail>;
  /** The form to return to. */
  popPage?: "Register" | "profile";
  /** Hears the result before that form is back. */
  callback?: (result: TradeResult) => void;
}

/** `index` is the place of the row in the form. */
type TradeResult = TradeChoice & { pName: "tradeId"; index: number };

/** What such a list hands back to the form. */
export type ChoiceResult =
  | { pName: "consumerTypeId" | "gender"; index: number; item?: ProfileOption }
  | TradeResult
  | { pName?: undefined };
