import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { memberSession } from "#/foundation/session/memberSession";
import type { ConsumerInfo } from "#/foundation/store/records";

import { leavePushTopics } from "./pushTopics";

/** Ends what the phone keeps of a login and shows the login page. `member` is who was logged in. */
export function leaveLogin(member: ConsumerInfo | null): void {
  memberSession.end("loggedOut");
  rootNavigation.navigate("loginPage");
  if (member) leavePushTopics(member);
}
