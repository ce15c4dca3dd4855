import type { SystemParameterRow } from "../store/records";
import { type Envelope, get, type Page, post, del } from "./http";
import { path } from "./path";

/** One fact about a country. Of several with the same code the last one counts. */
export interface CountryAttribute {
  code: string;
  value: string;
}

interface Clause {
  /** HTML. */
  content?: string | null;
  /** The text for India's cash policy. */
  content2?: string | null;
}

export interface ShippingAddress {
  /** Absent on one that was never saved. */
  id?: number | string;
  version?: number | string;
  userCategory?: string;
  shippingUserName?: string;
  shippingUserPhone?: string;
  shippingUserEmail?: string;
  /** In Brazil street, number and district, joined by ",,,,,". */
  shippingLine1?: string;
  shippingLine2?: string;
  shippingState?: string;
  shippingCity?: string;
  shippingPostcode?: string;
  /** The country's name. */
  country?: string;
  cpf?: string;
  /** The whole address in one line, or the e-mail address. */
  shippingAddress?: string;
  /** 1: postal address, 0: e-mail only. */
  flag?: number;
}

interface BrazilianAddress {
  state?: string;
  city?: string;
  street?: string;
  neighborhood?: string;
}

export interface MaintenanceNotice {
  id: number | string;
  type?: number | string;
  title?: string;
  content?: string;
  /** In milliseconds since 1970. */
  startTime: number;
  endTime: number;
  userId: number | string;
}

/** What is known of a product by its bare-tool number or the code on its box. */
export interface MasterProduct {
  battery?: boolean;
  charger?: boolean;
  segment?: { name?: string } | null;
  productName?: string;
  img_url?: string;
  bu?: string;
  /** 1 for heavy-duty tools. */
  isHeavyDuty?: number | null;
  countryOfOrigin?: string | null;
  price?: number | null;
  /** JSON text of three lists: technical data, features, contents of the box. */
  techinfo?: string | null;
}

interface CountryPage {
  country: string;
  page: number;
  perPage: number;
}

export const masterdataApi = {
  getCountryList: () => masterdataApi.getWarrantyClause("COUNTRY"),

  /** All system parameters of a type. */
  getWarrantyClause: (type: string) =>
    get<Envelope<SystemParameterRow[] | null>>(path`/masterdata-service/syspar/find/type/${type}`),

  /** The industries of the profile form. */
  getIndustryList: () => masterdataApi.getWarrantyClause("INDUSTRY_PARAMETER"),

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

  /** Types: 0 terms, 1 privacy, 2 imprint, 3 licences, 4 redeeming, 5 points, 10 cash. */
  getClause: (type: number | string, country: string, userType: "CONSUMER") =>
    get<Envelope<Clause | null>>(
      path`/masterdata-service/tc/onlineOne/${type}/${country}/${userType}`,
    ),

  getProps: (country: string) =>
    get<Envelope<CountryAttribute[] | null>>(
      path`/masterdata-service/external/sys/COUNTRY_ATTRIBUTE/${country}/byTypeAndCountry`,
    ),

  getAppPublishVersion: (platformKey: string, installed: string) =>
    get<{ version?: string; forcedUpdate?: string }>(
      path`/masterdata-service/version/latest/${platformKey}/${installed}/os`,
    ),

  /** Where the phone's internet address lies. */
  getLocationIpInfo: () =>
    get<{ countryRegion?: { isoCode?: string; name?: string } | null }>(
      "/masterdata-service/location/getLocationIpInfo",
    ),

  getMasterDataAction: (terminal: "USER_APP") =>
    get<MaintenanceNotice[]>("/masterdata-service/maintenance/screen/parameter/available", {
      params: { terminal },
    }),

  getScreenisWithdraw: (noticeId: number | string) =>
    get<Envelope<boolean>>(
      path`/masterdata-service/maintenance/screen/parameter/isWithdraw/${noticeId}`,
    ),

  /** The firm of an Indian tax number, empty for a wrong one. */
  getGst: (taxNumber: string, flag: string) =>
    get<Envelope<string | null>>(path`/masterdata-service/gst/verify/${taxNumber}/${flag}`),

  getOccpuation: (consumerTypeId: number, country: string) =>
    get<Envelope<{ id: number; name: string }[] | null>>(
      path`/masterdata-service/occupation/${consumerTypeId}/${country}/filter`,
    ),

  getProvinces: (country: string) =>
    get<{ id: number | string; provinceid?: number | string; province: string }[]>(
      path`/masterdata-service/geography/provinces/${country}/all`,
    ),

  getCities: (provinceId: number | string) =>
    get<{ city: string }[]>(path`/masterdata-service/geography/cities/province/${provinceId}`),

  getLocation: (latitude: number, longitude: number) =>
    get<{ addressComponent?: { country_code_iso2?: string; province?: string } | null }>(
      path`/masterdata-service/external/getLocation/${latitude}/${longitude}/baidu`,
    ),

  /** "AU" about us, "CU" contact us. */
  getAnnouncementOne: (kind: "AU" | "CU", country: string, userType: "CONSUMER") =>
    get<{ content?: string | null }>(
      path`/masterdata-service/announcement/findOne/${kind}/${country}/${userType}`,
    ),

  saveShippingAddress: (address: ShippingAddress) =>
    post("/masterdata-service/external/shippingAddress/save", address),

  getShippingAddress: () =>
    get<Envelope<ShippingAddress[] | null>>(
      "/masterdata-service/external/shippingAddress/byUserIdAndCategory",
    ),

  deleteShippingAddress: (id: number | string) =>
    del(path`/masterdata-service/external/shippingAddress/${id}/byId`),

  getShippingAddressByCEP: (cep: string) =>
    get<Envelope<BrazilianAddress | null>>(
      "/masterdata-service/external/shipping-address/location",
      {
        params: { cep },
      },
    ),

  getProductListByBaretool: (baretoolNumber: string, country: string) =>
    get<Envelope<MasterProduct[] | null>>(
      path`/masterdata-service/external/productInfo/${baretoolNumber}/${country}/bareToolAndCountry`,
    ),

  /** An empty record in place of the envelope: no such box. */
  getBoxProductInfo: (code: string, country: string) =>
    get<Partial<Envelope<MasterProduct | null>>>(
      path`/masterdata-service/external/productInfo/${code}/byQrCode`,
      { params: { country } },
    ),

  /** Other makers of tools. */
  getBrandList: () =>
    post<Page<{ name: string }>>("/masterdata-service/competitor/getCompetitorPage", {
      name: "",
      page: 0,
      perPage: 9999,
    }),

  getApplicationList: <Row = unknown>(
    query: CountryPage & { fromConsumer: true; applicationname: null },
  ) => post<Page<Row>>("/masterdata-service/tools-for-you/application/get", query),

  getMaterialList: <Row = unknown>(
    query: CountryPage & { applicationId: number | string; materialname: null },
  ) => post<Page<Row>>("/masterdata-service/tools-for-you/material/get", query),

  getAllOccupation: () => get("/masterdata-service/occupation/all"),

  getSegment: (query: object) => post("/masterdata-service/segment/find", query),

  getAnnouncement: (query: object) => post("/masterdata-service/announcement/find", query),

  getProfileShippingAddress: () => get("/masterdata-service/external/create/shippingAddress"),
};
