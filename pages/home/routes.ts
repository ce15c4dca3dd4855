import { type AppRoute, noBackSwipe, screen } from "../../foundation/navigation/screens";

export const homeRoutes: AppRoute[] = [
  { name: "HomePage", component: screen(() => import("./homePage"), "HomePage") },
  { name: "myReferral", component: screen(() => import("./myReferral"), "MyReferral") },
  { name: "message", component: screen(() => import("./message"), "Message") },
  { name: "messageContent", component: screen(() => import("./messageContent"), "MessageContent") },
  { name: "phoneList", component: screen(() => import("./phoneList"), "PhoneList") },
  { name: "surveyWebview", component: screen(() => import("./surveyWebview"), "SurveyWebview"), navigationOptions: noBackSwipe },
];
