import { del, type Envelope, get, post, saving } from "./http";
import { path } from "./path";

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

export interface BrazilianAddress {
  state?: string;
  city?: string;
  street?: string;
  neighborhood?: string;
}

export const shippingAddressApi = {
  saveShippingAddress: (address: ShippingAddress) =>
    post("/masterdata-service/external/shippingAddress/save", address, saving),

  getShippingAddress: () =>
    get<Envelope<ShippingAddress[] | null>>(
      "/masterdata-service/external/shippingAddress/byUserIdAndCategory",
    ),

  deleteShippingAddress: (id: number | string) =>
    del(path`/masterdata-service/external/shippingAddress/${id}/byId`, saving),

  getShippingAddressByCEP: (cep: string) =>
    get<Partial<Envelope<BrazilianAddress | null>>>(
      "/masterdata-service/external/shipping-address/location",
      { params: { cep }, mayBeEmpty: true },
    ),

  getProfileShippingAddress: () => get("/masterdata-service/external/create/shippingAddress"),
};
