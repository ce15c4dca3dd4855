import type { AppLanguage } from "#/common/text/languages";
import { loginApi } from "#/foundation/api/login";
import { getDeviceInfo } from "#/foundation/device/device";
import {
  getLoginChannelToCookieMapInStorage,
  holdsSignIn,
  type LoginChannelToCookieMap,
  setLoginChannelToCookieMapInStorage,
  transferCookieByLogin,
  whenCookiesAreCleared,
} from "#/foundation/identity/cookies";
import type { LoginParams } from "#/foundation/navigation/params/login";
import { isSocialLogin, LOGIN_CHANNEL, SOCIAL_LOGIN_TYPE } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { cookies } from "#/platform/cookies";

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
 * page needs.
 */
export async function openLoginPage(params: LoginParams): Promise<string | undefined> {
  const { country, type, socialLoginChannel, nonce } = params;
  const { area, haveEnteredQLID, loginChannel } = mainStore.getState().login;
  // Without the stored cookies members just have to sign in again.
  const map = await getLoginChannelToCookieMapInStorage().catch(
    () => ({}) as LoginChannelToCookieMap,
  );
  const { imei } = getDeviceInfo();
  const reply = await loginApi.getCIAMLink({
    forceIdp: haveEnteredQLID,
    imei,
    location: area,
    language: loginPageLanguage(),
    ...(socialLoginChannel && { socialLoginChannel }),
    ...(nonce && { nonce }),
  });
  const address = reply.data.data;
  if (!address) return undefined;

  const origin = /^(https?:\/\/[^/:?#]+)/i.exec(address)?.[1];
  if (!origin) throw new TypeError("The login page has no web address.");
  const keepsSignIn =
    !traitsOf(country).leavesLoginCookies &&
    type !== SOCIAL_LOGIN_TYPE.oldSocialAccountReLogin &&
    loginChannel !== LOGIN_CHANNEL.normalLogin;
  await whenCookiesAreCleared();
  if (keepsSignIn) await putBack(address, map[loginChannel]?.cookie);

  mainStore.dispatch(appActions.setQuillonIdUrl(origin));
  mainStore.dispatch(appActions.setCiamLink(address));
  const entry = { ...map[loginChannel], ciamLink: address };
  setLoginChannelToCookieMapInStorage({ ...map, [loginChannel]: entry }).catch(() => {
    // The failure is logged already, and this login doesn't need the map.
  });
  return address;
}

async function putBack(
  address: string,
  held: LoginChannelToCookieMap[string]["cookie"] = {},
): Promise<void> {
  for (const cookie of Object.values(held)) {
    await cookies.set(address, cookie).catch(() => {
      console.warn("A cookie of an earlier login was not taken.");
    });
  }
}

/**
 * Keeps the cookies of a normal login for the account pages. Without them these would ask for a new sign-in after a
 * restart of the app. Resolves with false while there is no sign-in to keep.
 */
export async function keepSignIn(): Promise<boolean> {
  const { loginChannel, quillonIdUrl } = mainStore.getState().login;
  if (!cookies.endWithApp || isSocialLogin(loginChannel)) return true;
  const held = await cookies.get(quillonIdUrl);
  const isSignedIn =
    holdsSignIn(held) &&
    // If the member was refused meanwhile, keep nothing: the next one would get into their account.
    mainStore.getState().login.quillonIdUrl === quillonIdUrl;
  if (isSignedIn) transferCookieByLogin(held, quillonIdUrl);
  return isSignedIn;
}
