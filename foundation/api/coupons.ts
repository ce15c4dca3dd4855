import { type Envelope, type Page, post } from "./http";

/** What a campaign offers. Many members may hold a coupon of it. */
export interface CouponDto {
  id: number;
  couponName: string;
  couponImage?: string | null;
  /** HTML. */
  couponDetail?: string | null;
  /** 1: it never ends, whatever its dates say. */
  unlimitedTime?: number | null;
  couponValidityFromTime?: number | null;
  couponValidityToTime?: number | null;
}

/** A coupon that the member holds. */
export interface UserCoupon {
  id: number;
  redeemTime?: number | null;
  couponDto: CouponDto;
}

/** "0" valid, "1" and "2" used, "3" expired. */
export type CouponStatus = "0" | "1" | "2" | "3";

interface CouponPage {
  userCouponDtos?: UserCoupon[] | null;
  // Of all coupons, whatever was asked for.
  validNum: number;
  usedNum: number;
  expiredNum: number;
}

/** What a seller scans to redeem a coupon. */
export interface CouponCode {
  qrCode: string;
  /** For the member, to read and copy. */
  displayCouponId: string;
}

export interface CouponSeller {
  name: string;
  address?: string | null;
  city?: string | null;
  province?: string | null;
  fixedPhone?: string | null;
  /** "null", in letters, where there is none. */
  sellerOnlineStore?: string | null;
}

interface SellerPage extends Page<CouponSeller> {
  pagination?: { totalElements?: number | null } | null;
}

export const couponApi = {
  getUserCoupons: (query: {
    country: string;
    status: readonly CouponStatus[];
    page: number;
    perPage: number;
  }) => post<Envelope<CouponPage>>("/coupon-service/user/coupon/app/findUserCouponPageable", query),

  getUserQrcode: (body: object) => post("/coupon-service/user/coupon/app/getQrCode", body),

  getUserQrcodeV2: (body: { userCouponId: number }) =>
    post<CouponCode>("/coupon-service/v2/user/coupon/app/getQrCode", body),

  getCouponSellerList: (query: {
    couponId: number;
    page: number;
    perPage: number;
    /** Empty for all sellers. */
    searchKey: string;
  }) => post<SellerPage>("/coupon-service/user/coupon/app/getCouponSellerList", query),

  /** Answers true once a seller has redeemed the coupon with this code. */
  checkUserCoupon: (body: { data: string }, signal?: AbortSignal) =>
    post<Envelope<boolean | null>>("/coupon-service/user/coupon/app/checkUserCoupon", body, {
      signal,
      isSilent: true,
    }),
};
