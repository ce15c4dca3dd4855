import type { AppLanguage } from "#/common/text/languages";
import { loginApi } from "#/foundation/api/login";
import {
  clearCookies,
  holdsSignIn,
  setCookie,
  transferCookieByLogin,
  whenCookiesAreCleared,
} from "#/foundation/identity/cookies";
import { keptCookies } from "#/foundation/identity/keptSignIns";
import type { LoginParams } from "#/foundation/navigation/params/login";
import { memberSession } from "#/foundation/session/memberSession";
import { isSocialLogin, LOGIN_CHANNEL, SOCIAL_LOGIN_TYPE } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { cookies } from "#/platform/cookies";
import { device } from "#/platform/device";

const identityLanguages: Readonly<Record<string, string>> = {
  zh: "zh-CN",
  zh_hant: "zh-TW",
} satisfies Partial<Record<AppLanguage, string>>;

/** The app's language as the identity service's pages about accounts name it. */
export const accountPageLanguage = () => identityLanguages[I18n.locale] ?? I18n.locale;

/** Its login pages know Hindi as "hi", those about accounts don't. */
export const loginPageLanguage = () => (I18n.locale === "hindi" ? "hi" : accountPageLanguage());

/**
 * Gets the address of a login page for this phone, undefined if the back end has none, and sets the cookies that the
 * page needs. Nothing is set once the page `isOver`.
 */
export async function openLoginPage(
  params: LoginParams,
  isOver: () => boolean,
): Promise<string | undefined> {
  const { country, socialLoginChannel, nonce } = params;
  // Visitors who come from a scan or the smart tools have chosen no way to log in. That of the last member isn't theirs.
  if (!mainStore.getState().login.token)
    mainStore.dispatch(appActions.setLoginChannel(socialLoginChannel ?? LOGIN_CHANNEL.normalLogin));
  const { area, haveEnteredQLID, loginChannel } = mainStore.getState().login;
  const reply = await loginApi.getCIAMLink({
    forceIdp: haveEnteredQLID,
    imei: device.product,
    location: area,
    language: loginPageLanguage(),
    ...(socialLoginChannel && { socialLoginChannel }),
    ...(nonce && { nonce }),
  });
  const address = reply.data.data;
  if (!address) return undefined;

  const origin = /^(https?:\/\/[^/:?#]+)/i.exec(address)?.[1];
  if (!origin) throw new TypeError("The login page has no web address.");
  await whenCookiesAreCleared();
  // Another login page may be open by now, and the cookies be those of a sign-in that has begun there.
  if (isOver()) return undefined;
  if (!traitsOf(country).leavesLoginCookies) await prepareCookies(address, params);

  mainStore.dispatch(appActions.setQuillonIdUrl(origin));
  mainStore.dispatch(appActions.setCiamLink(address));
  keptCookies
    .change((held) => ({ ...held, [loginChannel]: { ...held?.[loginChannel], ciamLink: address } }))
    .catch(() => {
      console.warn("The address of the login page is not kept.");
    });
  return address;
}

/** Members who log in once more find their sign-in again. Visitors find none, not even of a login that was given up. */
async function prepareCookies(address: string, { type }: LoginParams): Promise<void> {
  const { id } = memberSession;
  const { token, loginChannel } = mainStore.getState().login;
  if (!token) return clearCookies();
  if (
    type === SOCIAL_LOGIN_TYPE.oldSocialAccountReLogin ||
    loginChannel === LOGIN_CHANNEL.normalLogin
  )
    return;
  // Without the stored cookies members just have to sign in again.
  const map = await keptCookies.read().catch(() => undefined);
  if (memberSession.id === id)
    await setCookie(address, Object.values(map?.[loginChannel]?.cookie ?? {}));
}

/**
 * Keeps the cookies of a normal login for the account pages. Without them these would ask for a new sign-in after a
 * restart of the app. Resolves with false while there is no sign-in to keep.
 */
export async function keepSignIn(): Promise<boolean> {
  const { id } = memberSession;
  const { loginChannel, quillonIdUrl } = mainStore.getState().login;
  if (!cookies.endWithApp || isSocialLogin(loginChannel)) return true;
  await whenCookiesAreCleared();
  const held = await cookies.get(quillonIdUrl);
  // If a login has begun or ended meanwhile, keep nothing: the next member would get into the last one's account.
  if (!holdsSignIn(held) || memberSession.id !== id) return false;
  transferCookieByLogin(held, quillonIdUrl);
  return true;
}

/**
 * What the phone tells of a login page that did not load, without the queries: they identify the sign-in. An Android
 * phone also gives the address as the title of a page that has none.
 */
export const reportOfFailure = (event: object): string =>
  JSON.stringify(event, (_name, value: unknown) =>
    typeof value === "string" ? value.replace(/[?#].*/s, "") : value,
  );
