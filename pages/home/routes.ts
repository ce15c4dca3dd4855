import { type AppRoute, noBackSwipe, screen } from "#/foundation/navigation/screens";

export const homeRoutes = [
  { name: "myReferral", component: screen(() => import("./referral/myReferral"), "MyReferral") },
  { name: "message", component: screen(() => import("./messages/message"), "Message") },
  {
    name: "messageContent",
    component: screen(() => import("./messages/messageContent"), "MessageContent"),
  },
  { name: "phoneList", component: screen(() => import("./referral/phoneList"), "PhoneList") },
  {
    name: "surveyWebview",
    component: screen(() => import("./popups/surveyWebview"), "SurveyWebview"),
    navigationOptions: noBackSwipe,
  },
] satisfies AppRoute[];
