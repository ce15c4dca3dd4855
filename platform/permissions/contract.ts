/** Android's own names, because texts and stored records are keyed by them. */
export const permissionNames = {
  camera: "android.permission.CAMERA",
  fineLocation: "android.permission.ACCESS_FINE_LOCATION",
  coarseLocation: "android.permission.ACCESS_COARSE_LOCATION",
  contacts: "android.permission.READ_CONTACTS",
  photos: "android.permission.READ_MEDIA_IMAGES",
  notifications: "android.permission.POST_NOTIFICATIONS",
  bluetoothScan: "android.permission.BLUETOOTH_SCAN",
  bluetoothConnect: "android.permission.BLUETOOTH_CONNECT",
} as const;
export type PermissionName = (typeof permissionNames)[keyof typeof permissionNames];

/** "never_ask_again": the phone refuses without a dialog, only its settings can change that. */
export type PermissionAnswer = "granted" | "denied" | "never_ask_again";

export interface Permissions {
  /** Shows no dialog. "denied" also where the member was never asked. */
  check(permission: PermissionName): Promise<PermissionAnswer>;
  /** One answer for each permission, in their order. The phone groups them into as few dialogs as it can. */
  request(permissions: readonly PermissionName[]): Promise<PermissionAnswer[]>;
  /** Whether `check` answers "never_ask_again", too. Android says that to nobody but who requests. */
  readonly checkKnowsRefusals: boolean;
  /** The phone's dialog says what the app needs the permission for. Elsewhere the app has to. */
  readonly dialogGivesReason: boolean;
  /** Older phones find tools only with the permission and the switch for places, and have none for Bluetooth alone. */
  readonly bluetoothNeedsLocation: boolean;
}
