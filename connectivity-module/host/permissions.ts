import { permissions } from "#/platform/permissions";

/** Older phones find tools only with the permission and the switch for places, and have no permission for Bluetooth alone. */
export const isBLENeedLocation = (): boolean => permissions.bluetoothNeedsLocation;
