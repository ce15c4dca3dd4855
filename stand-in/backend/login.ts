import type { Member } from "./records";
import {
  type Call,
  data,
  done,
  field,
  redirect,
  refused,
  type Reply,
  type Service,
  text,
} from "./service";
import { issuePageToken, issueTokens, memberOfToken } from "./tokens";
import { newId, type World } from "./world";

/** What the app learns about a member who has signed in. */
export function loginRecord(world: World, member: Member) {
  const { consumer, phoneCountry } = member;
  // Report new rewards only once.
  member.consumer = { ...consumer, listParticipated: [] };
  return {
    phoneCountry,
    emailBnding: consumer.emailBnding,
    consumer,
    security: issueTokens(world, member),
  };
}

/** The address of an identity page; unknown values are left out. */
function pageAddress({ identityOrigin }: Call, path: string, values: Record<string, string> = {}) {
  const query = new URLSearchParams(Object.entries(values).filter(([, value]) => value !== ""));
  return `${identityOrigin}/identity/${path}${query.size ? `?${query}` : ""}`;
}

/** Account pages by the number with which the app requests them. */
const accountPages: Readonly<Record<string, string>> = {
  "0": "password",
  "1": "phone",
  "5": "email",
};

function bindPhone({ world, body }: Call): Reply {
  const pending = world.pendingLogins.find(({ nonce }) => nonce === text(body, "nonce"));
  const member = world.members.find(({ consumer }) => consumer.openId === pending?.openId);
  if (!pending || !member) return refused(409, "MULTIPLE_ATTEMPTS");
  if (text(body, "verificationCode") !== pending.code) return refused(409, "A10029");
  member.consumer.cellphone = text(body, "phoneNumber");
  member.phoneCountry = text(body, "country") || member.phoneCountry;
  world.pendingLogins = world.pendingLogins.filter((other) => other !== pending);
  const { security, ...login } = loginRecord(world, member);
  return data({
    ...login,
    security: { access_token: security.accessToken, refresh_token: security.refreshToken },
  });
}

function beginWeChatLogin(call: Call): Reply {
  const { world, body } = call;
  const known = text(body, "wechatOpenId");
  // A grant is only valid together with the token that was issued with it.
  if (known && text(body, "wechatAccessToken") !== `grant-${known}`) return refused(409, "wechat");
  const wechatOpenId = known || `wx-${newId(world)}`;
  return data({
    location: pageAddress(call, "wechat", { account: wechatOpenId }),
    cookie: [`KEYCLOAK_IDENTITY=${wechatOpenId}; path=/; samesite=none; secure; httponly`],
    wechatAccessToken: `grant-${wechatOpenId}`,
    wechatOpenId,
  });
}

function sendCode({ world, body }: Call): Reply {
  const pending = world.pendingLogins.find(({ nonce }) => nonce === text(body, "nonce"));
  if (!pending) return refused(409, "MULTIPLE_ATTEMPTS");
  const to = `${text(body, "countryCode")}${text(body, "phoneNumber")}`;
  world.sms.push({ to, text: `Your Tradeloom code is ${pending.code}.` });
  return done;
}

export const loginService: Service = {
  "POST /oauth-service/oauth/ciam/loginPage/consumer": (call) =>
    data(
      pageAddress(call, "login", {
        country: text(call.body, "location"),
        channel: text(call.body, "socialLoginChannel"),
        prompt: field(call.body, "forceIdp") === true ? "login" : "",
      }),
    ),
  "POST /oauth-service/oauth/ciam/change": (call) => {
    const page = accountPages[text(call.body, "type")];
    if (!page) return refused(400, "COM0001");
    return data(pageAddress(call, `account/${page}`, { ticket: issuePageToken(call.member) }));
  },
  "GET /oauth-service/v2/oauth/consumer/:id/deleteAccountPage": (call) =>
    data(pageAddress(call, "account/deletion", { ticket: issuePageToken(call.member) })),
  "GET /oauth-service/oauth/ciam/:openId/true/logout": (call) => data(pageAddress(call, "logout")),
  "POST /oauth-service/oauth/ciam/wechatLoginPage/consumer": beginWeChatLogin,
  "GET /oauth-service/oauth/ca/refreshToken": ({ world, query }) => {
    const member = memberOfToken(world, query["refreshToken"] ?? "", "refresh");
    if (!member) return refused(401, "COM0001");
    const { accessToken, refreshToken } = issueTokens(world, member);
    return data({ access_token: accessToken, refresh_token: refreshToken });
  },
  "POST /oauth-service/v2/consumer/verification-code": bindPhone,
  "GET /oauth-service/migration/complete-page": (call) =>
    redirect(pageAddress(call, "migration", { country: call.query["countryCode"] ?? "" })),
  "POST /user-service/v2/verification-code": sendCode,
  "POST /user-service/verify/mobileDevice": ({ member }) => data(member.deviceRefusal ?? "A10000"),
};
