import { device } from "#/platform/device";

import { appSettings } from "../settings/appSettings";
import { BRAND_LIST } from "../settings/constants";
import { traitsOf } from "../settings/countries";
import { I18n } from "../text/I18n";

/**
 * The installed version, the app's name at the back end, its page in the phone's store, and what to say when that can't
 * be opened.
 */
export function getAppVersion(area: string): [string, string, string, string] {
  const { appName, appleAppID } = appSettings;
  return device.store === "appStore"
    ? [
        device.appVersion,
        `IOS_${appName}`,
        `https://apps.apple.com/my/app/id${appleAppID}`,
        I18n.t("home.index.appstore_open_failed"),
      ]
    : [
        device.appVersion,
        `Android_${appName}`,
        androidStorePage(area),
        I18n.t("home.index.google_play_open_failed"),
      ];
}

function androidStorePage(area: string): string {
  const { androidPackageName, chinaAppStorePage } = appSettings;
  if (!traitsOf(area).hasNoGooglePlay)
    return `https://play.google.com/store/apps/details?id=${androidPackageName}`;
  const market = BRAND_LIST[device.brand.toLowerCase()];
  return market
    ? `${market}://details?id=${androidPackageName}`
    : `${chinaAppStorePage}?pkgname=${androidPackageName}`;
}

/** True when the offered version is newer than the installed one. */
export function compareAppVersion(
  installed: string | null | undefined,
  offered: string | null | undefined,
): boolean {
  if (!installed || !offered) return false;
  const mine = installed.split(".");
  const other = offered.split(".");
  for (let at = 0; at < Math.min(mine.length, other.length); at++) {
    const step = parseInt(other[at]!, 10) - parseInt(mine[at]!, 10);
    // A part that is not a number makes the comparison undefined, and then nothing is newer.
    if (step !== 0) return step > 0;
  }
  return other.length > mine.length;
}
