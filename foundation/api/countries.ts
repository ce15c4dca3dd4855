import type { SystemParameterRow } from "../store/records";
import { type Envelope, get, type Page, post, type RequestOptions } from "./http";
import { path } from "./path";

/** One fact about a country. */
interface CountryAttribute {
  code: string;
  value: string;
}

export const countryApi = {
  getCountryList: (options?: RequestOptions) => countryApi.getWarrantyClause("COUNTRY", options),

  /** All system parameters of a type. */
  getWarrantyClause: (type: string, options?: RequestOptions) =>
    get<Envelope<SystemParameterRow[] | null>>(
      path`/masterdata-service/syspar/find/type/${type}`,
      options,
    ),

  getSystemParameter: (type: string, country: string) =>
    post<Page<SystemParameterRow>>("/masterdata-service/syspar/find", { type, country }),

  getIsEnableKitRegistration: (country: string) =>
    post<Page<SystemParameterRow>>("/masterdata-service/syspar/find", {
      type: "SPECIAL_PARAMETER",
      code: "Enable Kit Registration",
      page: 0,
      perPage: 100,
      country,
    }),

  /** Resolves with the parameter itself. */
  getCustomParameter: async (country: string, key: string) => {
    const reply = await get<Envelope<{ value?: string | null } | null>>(
      path`/masterdata-service/customParameters/${country}/${key}`,
    );
    return reply.data.data;
  },

  getProps: (country: string) =>
    get<Envelope<CountryAttribute[] | null>>(
      path`/masterdata-service/external/sys/COUNTRY_ATTRIBUTE/${country}/byTypeAndCountry`,
    ),

  /** Where the phone's internet address lies. */
  getLocationIpInfo: () =>
    get<{ countryRegion?: { isoCode?: string; name?: string } | null }>(
      "/masterdata-service/location/getLocationIpInfo",
    ),

  getLocation: (latitude: number, longitude: number) =>
    get<{ addressComponent?: { country_code_iso2?: string; province?: string } | null }>(
      path`/masterdata-service/external/getLocation/${latitude}/${longitude}/baidu`,
      { loggedAs: "/masterdata-service/external/getLocation/…" },
    ),

  getProvinces: (country: string) =>
    get<{ id: number | string; provinceid?: number | string; province: string }[]>(
      path`/masterdata-service/geography/provinces/${country}/all`,
      { needs: ["province"] },
    ),

  getCities: (provinceId: number | string) =>
    get<{ city: string; cityid?: number | string }[]>(
      path`/masterdata-service/geography/cities/province/${provinceId}`,
      { needs: ["city"] },
    ),
};
