import { permissions } from "#/platform/permissions";
import type { PermissionName } from "#/platform/permissions/contract";

import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";

/**
 * Requests permissions, and shows the app's own reason meanwhile unless the phone's dialog does. The result depends on
 * the first permission. Rejects when `onGranted` does.
 */
export async function getAndroidPermission(
  wanted: readonly PermissionName[],
  onGranted: () => unknown,
  onRefused: () => void = () => {},
): Promise<void> {
  const [first] = wanted;
  if (!first) return;
  if ((await permissions.check(first)) === "granted" || (await ask(first, wanted)))
    await onGranted();
  else onRefused();
}

async function ask(first: PermissionName, wanted: readonly PermissionName[]): Promise<boolean> {
  if (permissions.dialogGivesReason) return request(wanted);

  const reason = () => mainStore.getState().common.permissionReasonPopup;
  // A logout resets this flag, and otherwise only a start of the app would set it again.
  mainStore.dispatch(appActions.setPermissionReasonPopupInitialized(true));
  mainStore.dispatch(appActions.setPermissionReasonPopup({ ...reason(), current: first }));
  const isGranted = await request(wanted);
  const neverAskAgain = [...new Set([...reason().neverAskAgain, first])];
  mainStore.dispatch(appActions.setPermissionReasonPopup({ current: "", neverAskAgain }));
  return isGranted;
}

async function request(wanted: readonly PermissionName[]): Promise<boolean> {
  try {
    const [answer] = await permissions.request(wanted);
    return answer === "granted";
  } catch (failure) {
    console.warn("The phone could not ask for a permission.", failure);
    return false;
  }
}
