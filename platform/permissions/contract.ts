/** Android's names, because texts and stored records use them as keys. */
export const permissionNames = {
  camera: "android.permission.CAMERA",
  fineLocation: "android.permission.ACCESS_FINE_LOCATION",
  coarseLocation: "android.permission.ACCESS_COARSE_LOCATION",
  contacts: "android.permission.READ_CONTACTS",
  notifications: "android.permission.POST_NOTIFICATIONS",
  bluetoothScan: "android.permission.BLUETOOTH_SCAN",
  bluetoothConnect: "android.permission.BLUETOOTH_CONNECT",
} as const;
export type PermissionName = (typeof permissionNames)[keyof typeof permissionNames];

/** "never_ask_again": the phone denies it without a dialog, and only its settings can change that. */
export type PermissionAnswer = "granted" | "denied" | "never_ask_again";

export interface Permissions {
  /** Shows no dialog. Returns "denied" also when the member was never asked. */
  check(permission: PermissionName): Promise<PermissionAnswer>;
  /** Returns one answer for each permission, in their order. The phone groups them into as few dialogs as it can. */
  request(permissions: readonly PermissionName[]): Promise<PermissionAnswer[]>;
  /** Whether `check` can return "never_ask_again". On Android only `request` does. */
  readonly checkKnowsRefusals: boolean;
  /** The phone's dialog explains what the app needs the permission for. Elsewhere the app has to. */
  readonly dialogGivesReason: boolean;
  /**
   * Older phones find tools only with the location permission and location services, and have no permission for
   * Bluetooth alone.
   */
  readonly bluetoothNeedsLocation: boolean;
}
