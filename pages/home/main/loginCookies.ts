import { failureName } from "#/common/store/savedRecord";
import { holdsSignIn, whenCookiesAreCleared } from "#/foundation/identity/cookies";
import { keptCookies } from "#/foundation/identity/keptSignIns";
import { memberSession } from "#/foundation/session/memberSession";
import { LOGIN_CHANNEL, SOCIAL_LOGIN_TYPE } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { cookies } from "#/platform/cookies";

/** Keeps the cookies of the login page, so that the member's next sign-in during this login finds them again. */
export async function keepLoginCookies(): Promise<void> {
  const { id } = memberSession;
  const { ciamLink, loginChannel, socialLoginType } = mainStore.getState().login;
  if (!ciamLink) return;
  try {
    await whenCookiesAreCleared();
    const cookie = await cookies.get(ciamLink);
    if (memberSession.id !== id) return;
    await keptCookies.change((held) => {
      const map = { ...held };
      // If cookies end with the app, there are none after a restart: don't replace the stored sign-in by nothing.
      if (!cookies.endWithApp || holdsSignIn(cookie))
        map[loginChannel] = { ...map[loginChannel], cookie };
      if (socialLoginType === SOCIAL_LOGIN_TYPE.newSocialAccountReLogin)
        delete map[LOGIN_CHANNEL.normalLogin];
      return map;
    });
    mainStore.dispatch(appActions.setSocialLoginType(""));
  } catch (failure) {
    console.warn("The login's cookies are not kept.", failureName(failure));
  }
}
