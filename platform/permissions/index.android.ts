import { PermissionsAndroid, Platform } from "react-native";

import {
  type PermissionAnswer,
  type PermissionName,
  type Permissions,
  permissionNames,
} from "./contract";

const version = Number(Platform.Version);
const bluetoothNeedsLocation = version <= 30;

/** Older versions of Android don't ask for these: they are granted, or have another name. */
function nameOnThisPhone(permission: PermissionName): string | null {
  switch (permission) {
    case permissionNames.bluetoothScan:
      return bluetoothNeedsLocation ? permissionNames.fineLocation : permission;
    case permissionNames.bluetoothConnect:
      return bluetoothNeedsLocation ? null : permission;
    case permissionNames.notifications:
      return version >= 33 ? permission : null;
    default:
      return permission;
  }
}

type AndroidName = Parameters<typeof PermissionsAndroid.check>[0];

export const permissions: Permissions = {
  async check(permission) {
    const name = nameOnThisPhone(permission);
    const isHeld = name === null || (await PermissionsAndroid.check(name as AndroidName));
    return isHeld ? "granted" : "denied";
  },
  async request(wanted) {
    const names = wanted.map(nameOnThisPhone);
    const asked = names.filter((name) => name !== null) as AndroidName[];
    const answers: Partial<Record<string, PermissionAnswer>> =
      asked.length > 0 ? await PermissionsAndroid.requestMultiple(asked) : {};
    return names.map((name) => (name === null ? "granted" : (answers[name] ?? "denied")));
  },
  checkKnowsRefusals: false,
  dialogGivesReason: false,
  bluetoothNeedsLocation,
};
