import { keptGrant } from "../identity/keptSignIns";
import { memberSession } from "../session/memberSession";
import type { ConsumerInfo } from "../store/records";
import { type Envelope, get, post, put, saving } from "./http";
import { path } from "./path";

/** The language here is the identity service's code ("zh-CN"), not the app's. */
interface LoginPageRequest {
  forceIdp?: boolean;
  imei: string;
  location: string;
  language: string;
  socialLoginChannel?: string;
  nonce?: string;
}

interface AccountPageRequest {
  /** The member's `openId`. */
  code: string;
  location: string;
  userType: "CONSUMER";
  language: string;
  /** A value of `CHANGE_ACCOUNT_TYPE`. */
  type: number;
}

type WechatLoginRequest = { location: string; imei: string; language: string } & (
  | { code: string }
  | { wechatAccessToken: string; wechatOpenId: string }
);

export interface WechatLoginInfo {
  /** Address of the page that completes the login. */
  location: string;
  /** Set-Cookie texts. */
  cookie: string[];
  wechatAccessToken: string;
  wechatOpenId: string;
}

export interface PhoneBindingRequest {
  nonce: string;
  country: string;
  /** Dialling code. */
  countryCode: string;
  phoneNumber: string;
  verificationCode: string;
}

/** The member with new tokens, as after a login. */
export interface LoginRecord {
  phoneCountry?: string;
  emailBnding?: boolean;
  consumer: ConsumerInfo;
  security: { access_token: string; refresh_token: string };
}

export const loginApi = {
  getCIAMLink: (request: LoginPageRequest) =>
    post<Envelope<string>>("/oauth-service/oauth/ciam/loginPage/consumer", request),

  getOuthLink: (request: AccountPageRequest) =>
    post<Envelope<string>>("/oauth-service/oauth/ciam/change", request),

  getCiamAccountDeletionUrl: (consumerId: number) =>
    get<Envelope<string>>(path`/oauth-service/v2/oauth/consumer/${consumerId}/deleteAccountPage`),

  /**
   * Ends the login on this phone first, whatever becomes of the call, and resolves with the address of the
   * logout page. Without an id there is nobody to log out elsewhere, and no page.
   */
  async logout(openId: string | undefined): Promise<string | undefined> {
    memberSession.end("loggedOut");
    if (!openId) return undefined;
    const reply = await get<Envelope<string | undefined>>(
      path`/oauth-service/oauth/ciam/${openId}/true/logout`,
      // The member is waiting to get out.
      { timeout: 10_000 },
    );
    return reply.data.data || undefined;
  },

  getWechatLoginInfo: (request: WechatLoginRequest) =>
    post<Envelope<WechatLoginInfo | null>>(
      "/oauth-service/oauth/ciam/wechatLoginPage/consumer",
      request,
    ),

  bindSocialMobile: (request: PhoneBindingRequest) =>
    post<Envelope<LoginRecord | null>>("/oauth-service/v2/consumer/verification-code", request, {
      notNeedToken: true,
    }),

  wechatid: (code: string) =>
    get(path`/oauth-service/china/consumer/wechat/token/${code}`, {
      loggedAs: "/oauth-service/china/consumer/wechat/token/…",
    }),

  wechatBinding: (request: object) => put("/user-service//consumer/wechat/binding", request),

  wxLogout(first: string, second: string) {
    keptGrant.forget().catch(() => undefined);
    return get(path`/oauth-service/oauth/ciam/${first}/true/${second}/wechatLogout`);
  },

  /** Sends a one-time code to the phone. */
  getSocialCode: (request: Omit<PhoneBindingRequest, "verificationCode">) =>
    post("/user-service/v2/verification-code", request, { ...saving, notNeedToken: true }),

  /** "A10009": the phone is blocked, "A10010": the member uses too many. */
  verifyMobileDevice: (device: {
    model: string;
    brand: string;
    os: string;
    imei: string;
    openId: string;
  }) => post<Envelope<string | null>>("/user-service/verify/mobileDevice", device),
};
