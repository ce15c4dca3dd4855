import { type AppAction, fieldSlice } from "../fieldSlice";
import type { LoginState } from "../records";

const initial: LoginState = {
  token: "",
  refreshToken: "",
  consumerInfo: null,
  bannerIdList: [],
  env: "",
  location: "",
  fcmToken: "",
  recieveNotification: false,
  unreadMessageAmount: 0,
  area: "",
  connectShow: true,
  quillonIdUrl: "",
  quillonIdCookie: [],
  membershipInfo: {},
  notificationMessage: null,
  loginChannel: "",
  ciamLink: "",
  socialLoginType: "",
  haveEnteredQLID: false,
};

const fields = fieldSlice<LoginState>()(initial, {
  setToken: { type: "SET_TOKEN", sets: "token", from: "login" },
  setConsumerInfo: { type: "SET_CONSUMER_INFO", sets: "consumerInfo", from: "login" },
  setBannerIdList: { type: "SET_BANNER_ID_LIST", sets: "bannerIdList", from: "data" },
  setEnv: { type: "SET_ENV", sets: "env", from: "login" },
  setLocation: { type: "SET_LOCATION", sets: "location", from: "login" },
  setUnreadMessageAmount: {
    type: "UNREAD_MESSAGE_AMOUNT",
    sets: "unreadMessageAmount",
    from: "data",
  },
  setArea: { type: "SET_AREA", sets: "area" },
  setConnectShow: { type: "SET_CONNECT_SHOW", sets: "connectShow" },
  setRefreshToken: { type: "SET_REFRESH_TOKEN", sets: "refreshToken", from: "login" },
  setQuillonIdUrl: { type: "SET_QUILLON_ID_URL", sets: "quillonIdUrl" },
  setQuillonIdCookie: { type: "SET_QUILLON_ID_COOKIE", sets: "quillonIdCookie" },
  setMembershipInfo: { type: "SET_MEMBERSHIP_INFO", sets: "membershipInfo" },
  setNotificationMessage: {
    type: "SET_NOTIFICATION_MESSAGE",
    sets: "notificationMessage",
    from: "data",
  },
  setLoginChannel: { type: "SET_LOGIN_CHANNEL", sets: "loginChannel" },
  setCiamLink: { type: "SET_CIAM_LINK", sets: "ciamLink" },
  setSocialLoginType: { type: "SET_SOCIAL_LOGIN_TYPE", sets: "socialLoginType" },
  setHaveEnteredQLID: { type: "SET_HAVE_ENTERED_QLID", sets: "haveEnteredQLID" },
  setFCMToken: { type: "SET_FCM_TOKEN", sets: "fcmToken", from: "data" },
  setReciveNotification: {
    type: "RECIEVE_NOTIFICATION",
    sets: "recieveNotification",
    from: "data",
  },
});

/** What ends with a login; the chosen country and the way of logging in stay. */
export const loggedOut = {
  token: initial.token,
  refreshToken: initial.refreshToken,
  /** Else the next member's account pages would be those of the last one. */
  quillonIdCookie: initial.quillonIdCookie,
  consumerInfo: initial.consumerInfo,
  membershipInfo: initial.membershipInfo,
  unreadMessageAmount: initial.unreadMessageAmount,
  notificationMessage: initial.notificationMessage,
  bannerIdList: initial.bannerIdList,
  /** The next login brings what was changed on the account pages, whoever logs in. */
  haveEnteredQLID: initial.haveEnteredQLID,
};

export function loginReducer(state = initial, action: AppAction): LoginState {
  if (action.type !== "SET_CLEAR_TOKEN") return fields.reducer(state, action);
  // A visitor's tap may have started the app. The message opens after the next login.
  const { notificationMessage } = state;
  const isOfVisitor = notificationMessage?.openFromNotification === false;
  return { ...state, ...loggedOut, ...(isOfVisitor && { notificationMessage }) };
}

export const loginActions = {
  ...fields.actions,
  setClearToken: () => ({ type: "SET_CLEAR_TOKEN" }) as const,
};
