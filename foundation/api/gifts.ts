import { type Envelope, get, ordering, type Page, post } from "./http";
import { path } from "./path";
import type { ShippingAddress } from "./shippingAddresses";

interface GiftQuery {
  giftStatus: 1;
  country: string;
  page: number;
  perPage: number;
  targetUser: "CONSUMER";
  giftName: string;
  sortField?: "consumedTimes";
  giftType?: number | string;
}

export interface GiftRecord {
  id: number | string;
  name: string;
  remark?: string | null;
  consumedTimes?: number;
  /** 0 or undefined: the stock is unknown. */
  totalQuantity?: number | null;
  startTime?: number | null;
  endTime?: number | null;
  /** 1: no time limit. */
  unlimitedTime?: number | null;
  /** 1: there is a price for membership days. */
  membershipDayFlag?: number | null;
  membershipDayStartTime?: number | null;
  membershipDayEndTime?: number | null;
  giftMembershipDayDetails?: { membershipLevel: number; requiredPoints: number }[] | null;
  /** 0: one price for all, 6: one for each consumer type. */
  dimensionConsumer?: number | null;
  /** Prices and pictures. */
  giftDetails?:
    | {
        category: string;
        subcategory: string;
        valueInt1?: number | null;
        valueStr1?: string | null;
        remark?: string | null;
      }[]
    | null;
  /** 1: sent by post, 0: by e-mail. */
  giftTypeCategory?: number | null;
  /** 1: paid in Ambril points. */
  giftTypeSubCategory?: number | null;
  createDatetime?: number | null;
}

export interface GiftType {
  id: number | string;
  value: string;
}

export interface GiftOrderRequest extends Pick<
  ShippingAddress,
  | "shippingUserName"
  | "shippingUserPhone"
  | "shippingUserEmail"
  | "shippingState"
  | "shippingCity"
  | "shippingLine1"
  | "shippingLine2"
  | "shippingPostcode"
  | "shippingAddress"
  | "flag"
> {
  giftId: number | string;
  quantity: number;
  orderUserType?: string;
}

export interface Refusable {
  /** The order was refused, although the call succeeded. */
  failed?: boolean;
  exception?: { errorCode?: string } | null;
}

interface GiftOrderResult extends Refusable {
  /** What is left. */
  quantity?: number;
  /** What one member may order. */
  singleLimit?: number;
}

export interface GiftOrderRecord {
  /** The order's number. */
  name: string;
  createDatetime: number;
  status?: number | null;
  quantity?: number | null;
  /** Points for each. */
  amount?: number | null;
  /** When it will arrive. */
  atr5?: string | null;
  shippingUserName?: string;
  shippingUserPhone?: string;
  shippingUserEmail?: string;
  shippingAddress?: string;
  /** The gift as it was ordered. */
  snapshot?: {
    imageUrl?: string;
    name?: string;
    giftTypeCategory?: number | null;
    giftTypeSubCategory?: number | null;
  } | null;
}

export const giftApi = {
  getGiftList: (query: GiftQuery) =>
    post<Page<GiftRecord>>("/campaign-service/gift/operate/findWithDetail/pageable", query),

  getGiftType: (userType: "CONSUMER", consumerTypeId: number) =>
    get<Envelope<GiftType[] | null>>(
      path`/campaign-service/gift/operate/list/${userType}/${consumerTypeId}/giftType`,
      { needs: ["value"] },
    ),

  createOrder: (order: GiftOrderRequest) =>
    post<Envelope<GiftOrderResult | null>>("/campaign-service/gift/order/create", order, ordering),

  /** Both times in milliseconds since 1970, or null for all time. */
  getOrderList: (query: {
    targetUser: "CONSUMER";
    country: string;
    startTime: number | null;
    endTime: number | null;
    giftType?: number | string;
  }) =>
    post<Envelope<GiftOrderRecord[] | null>>(
      "/campaign-service/gift/order/listWithSnapshot",
      query,
    ),
};
