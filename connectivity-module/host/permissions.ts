import { permissions } from "#/platform/permissions";

/**
 * Older phones have no permission for Bluetooth alone. They find tools only if the app may use the location and the
 * phone's location is switched on.
 */
export const isBLENeedLocation = (): boolean => permissions.bluetoothNeedsLocation;
