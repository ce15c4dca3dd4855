import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { leavePushTopics } from "./pushTopics";

/** Ends what the phone keeps of a login and shows the login page. `member` is who was logged in. */
export function leaveLogin(member: ConsumerInfo | null): void {
  mainStore.dispatch({ type: "USER_LOGOUT" });
  mainStore.dispatch(appActions.setClearToken());
  if (member) leavePushTopics(member);
}
