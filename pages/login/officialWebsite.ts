import { appSettings } from "#/foundation/settings/appSettings";
import { links } from "#/platform/links";

/** The maker's website, in the visitor's own country. */
export const openOfficialWebsite = () =>
  void links.openPage(
    `${appSettings.currentEnv.baseURL}/api/masterdata-service/location/redirect/officialWebsite`,
  );
