import { countryApi } from "#/foundation/api/countries";
import { getAndroidPermission } from "#/foundation/device/permission";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { location } from "#/platform/location";
import type { Position } from "#/platform/location/contract";
import { permissionNames } from "#/platform/permissions/contract";

/** The country in which the phone is cannot be told. */
export class PhoneNotLocatedError extends Error {
  override name = "PhoneNotLocatedError";
  constructor(
    /** What the member can do about it. */
    readonly textKey: "registration.location_tips" | "registration.gps_tips",
    cause: unknown,
  ) {
    super("The phone's country is not known.", { cause });
  }
}

/** Countries of their own here, which the map service counts as provinces. */
const countryOfProvince: Partial<Record<string, string>> = { 台湾省: "TW", 香港: "HK" };

/** ISO code of the country in which the phone is. */
export async function findPhoneCountry(): Promise<string> {
  const { latitude, longitude } = await position().catch((error: unknown) => {
    throw new PhoneNotLocatedError("registration.location_tips", error);
  });
  const { country, province } = await placeAt(latitude, longitude).catch((error: unknown) => {
    throw new PhoneNotLocatedError("registration.gps_tips", error);
  });
  mainStore.dispatch(appActions.setLocation(country));
  return countryOfProvince[province] ?? country;
}

async function placeAt(latitude: number, longitude: number) {
  const { data } = await countryApi.getLocation(latitude, longitude);
  const { country_code_iso2: country, province = "" } = data.addressComponent ?? {};
  if (!country) throw new Error("The map service knows no country there.");
  return { country, province };
}

async function position(): Promise<Position> {
  const { fineLocation, coarseLocation } = permissionNames;
  await new Promise<void>((resolve, reject) => {
    const refused = () => reject(new Error("The member refused the location permission."));
    getAndroidPermission([fineLocation, coarseLocation], resolve, refused).catch(reject);
  });
  return location.current({ timeoutMs: 60_000 });
}
