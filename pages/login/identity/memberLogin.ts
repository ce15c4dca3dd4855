import { ConnectivityModule } from "#/connectivity-module";
import { messageApi } from "#/foundation/api/messages";
import { getDevice } from "#/foundation/device/device";
import { loadDisabledFeatureList } from "#/foundation/member/features";
import type { LoginParams } from "#/foundation/navigation/params/login";
import { jumpAndResetHomepage, replaceStack } from "#/foundation/navigation/stackOperations";
import type { AppNavigation } from "#/foundation/navigation/useAppNavigation";
import { joinTopics, receiveMessagesOf } from "#/foundation/push/pushReceiver";
import { run } from "#/foundation/registration/run";
import { memberSession } from "#/foundation/session/memberSession";
import { LOGIN_CHANNEL, SOCIAL_LOGIN_TYPE } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { keyValue } from "#/platform/keyValue";
import { push } from "#/platform/push";

import type { LoginToken } from "./loginMessage";

const { dispatch } = mainStore;

/** Makes the phone the member's. */
export function storeLogin({ consumer, emailBnding, security }: LoginToken): ConsumerInfo {
  const member = { ...consumer, emailBnding };
  memberSession.begin(security, member.id);
  dispatch(appActions.setConsumerInfo(member));
  return member;
}

/** Ends a successful sign-in: stores the login and opens the screen on which the member goes on. */
export function completeLogin(
  navigation: AppNavigation,
  params: LoginParams,
  token: LoginToken,
): void {
  const member = storeLogin(token);
  void registerForPush(member);
  if (!mainStore.getState().login.area) takeCountry(member.country);

  if (mainStore.getState().login.haveEnteredQLID) {
    dispatch(appActions.setHaveEnteredQLID(false));
    jumpAndResetHomepage(navigation, { name: "profile" });
    return;
  }
  void loadDisabledFeatureList(member);
  openNextScreen(navigation, params, member);
}

function openNextScreen(
  navigation: AppNavigation,
  { type, otherNavigationParams }: LoginParams,
  member: ConsumerInfo,
): void {
  // The pages below may be somebody else's, who looked at the account pages: none of them stays.
  if (member.tags !== "Initialized") {
    replaceStack(navigation, () => [{ name: "Register" }]);
    return;
  }
  // Not a visitor: before a page about the account, this member has logged in once more.
  const isSameMember = otherNavigationParams?.openId === member.openId;
  if (type === SOCIAL_LOGIN_TYPE.oldSocialAccountReLogin && otherNavigationParams && isSameMember) {
    dispatch(appActions.setSocialLoginType(type));
    dispatch(appActions.setLoginChannel(LOGIN_CHANNEL.normalLogin));
    navigation.replace("ciam", otherNavigationParams);
    return;
  }
  const waiting = run.resumed();
  if (waiting) jumpAndResetHomepage(navigation, { name: waiting });
  else replaceStack(navigation, () => [{ name: "HomePage" }]);
}

/** The account belongs to another country, for which the landing page then asks. */
export function forgetCountry(): void {
  dispatch(appActions.setArea(""));
  keyValue.remove("SelectedCountry").catch(() => {
    console.warn("The country could not be cleared.");
  });
}

/** No country was chosen before the login, so that of the account becomes the phone's. */
function takeCountry(country: string): void {
  dispatch(appActions.setArea(country));
  ConnectivityModule.setCountry(country);
  keyValue.set("SelectedCountry", country).catch(() => {
    console.warn("The country could not be stored.");
  });
}

/** Tells the back end which phone gets the member's push messages, once it has given up the token of the last one. */
async function registerForPush(member: ConsumerInfo): Promise<void> {
  const { id } = memberSession;
  // A push service can take its time. The phone may be another member's by then.
  const isOver = () => memberSession.id !== id;
  try {
    await receiveMessagesOf(member);
    if (isOver()) return;
    if (member.tags) joinTopics(member);
    const token = await push.deviceToken();
    if (!token || isOver()) return;
    dispatch(appActions.setFCMToken(token));
    await messageApi.updateToken(member.openId, token, getDevice());
    console.log("[webview] update token success");
  } catch {
    // The call has said so itself, and the next login tries again.
  }
}
