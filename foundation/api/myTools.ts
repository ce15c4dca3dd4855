import type { Warranty } from "../store/records";
import { type Envelope, get, post, put, saving } from "./http";
import { path } from "./path";

/** A step of a repair. */
export interface ERepairStatusHistory {
  StatusDate?: number | null;
  /** Mostly one that `repairs.ts` has a text for. */
  StatusText: string;
}

/** A registered tool of the member. Dates are in milliseconds since 1970. */
export interface ConsumerTool {
  id: number;
  name: string;
  brand?: string;
  segmentName?: string | null;
  productImage?: string | null;
  /** Picture of another maker's tool. */
  toolImage?: string | null;
  serialNum?: string;
  baretoolNum?: string;
  gtin?: string | null;
  /** Addresses of the invoice's pictures, joined by commas, or of its PDF. */
  receiptImage?: string | null;
  productRating?: number | null;
  purchaseDate?: number | null;
  extendExpireDate?: number | null;
  standardExpireDate?: number | null;
  standardWarrantyFinallyDate?: number | null;
  estimateWarrantyEnd?: number | null;
  /** End of full service. */
  fsExpireDate?: number | null;
  warranties?: Warranty[] | null;
  /** As a text to show. */
  manufacturingDate?: string | null;
  manufacturingDateTime?: number | null;
  isCharger?: boolean | null;
  warrantySpecialRequestNewTool?: boolean | null;
  /** 1 while it is being repaired. */
  erepairRequestStatus?: number | null;
  activeERepairRequestId?: number | string | null;
  activeExternalERepairRequestId?: string | null;
  activeERepairStatusHistories?: ERepairStatusHistory[] | null;
  doneERepairStatusHistories?: ERepairStatusHistory[][] | null;
  fromSeller?: string | null;
  registerMobile?: string | null;
  registerPerson?: string | null;
  isHeavyDuty?: number | null;
}

export const myToolsApi = {
  getConsumerTools: (consumerId: number) =>
    get<Envelope<ConsumerTool[] | null>>(
      path`/product-service/product/${consumerId}/CONSUMER/CONSUMER/inventory`,
    ),

  getMyTools: (query: object) => post("/product-service/product/myTools", query),

  getPrefillReferenceIds: (productIds: readonly number[]) =>
    post<Envelope<string>>("/product-service/repair/repair-request", productIds),

  postERepairSuccess: (productIds: readonly number[], requestId: number | string) =>
    post("/product-service/repair/repair-request-callback", { productIds, requestId }, saving),

  addERepairDropStatus: (productIds: readonly number[]) =>
    post("/product-service/repair/addERepairDropStatus", productIds, saving),

  markERepairRequestAsDone: (requestId: number | string) =>
    put(path`/product-service/repair/${requestId}/complete`, undefined, saving),

  getPrefillReferenceId: (id: number | string) =>
    get(path`/product-service/repair/getReferenceId/${id}`),

  postERepairRequest: (productId: number, orderId: number | string) =>
    post("/product-service/repair/eRepairRequest", { productId, orderId }, saving),
};
