import { mainStore } from "../store/mainStore";
import type { ParticipatedDetail, RegisteredProduct, Warranty } from "../store/records";
import { type Envelope, get, type Page, post, put, type RequestOptions } from "./http";
import { path } from "./path";

interface CodeRequest {
  /** The tool's code as parsed. */
  code: string;
  /** And as scanned. */
  rawCode: string;
  country: string;
}

interface NumbersRequest {
  bareToolNumber: string;
  serialNumber: string;
  country: string;
}

export interface ProductCheck {
  battery?: boolean;
  charger?: boolean;
  /** Somebody has registered it. */
  hasOwner?: boolean;
  /** The member has. */
  isOwner?: boolean;
}

export interface ProductInfo {
  segmentThreeCn?: string;
  name?: string;
  productImage?: string;
  bu?: string;
  serialNum?: string;
  /** 1 for heavy-duty tools. */
  isHeavyDuty?: number | null;
  baretoolNum?: string;
  plantName?: string;
  countryOfOrigin?: string;
  manufacturingDate?: string | null;
}

export interface KitProduct extends ProductInfo {
  alreadyRegistered?: boolean;
  dmc?: string;
  sku?: string;
  skuSerialNumber?: string;
  isCharger?: boolean;
}

export interface RegisterProductItem {
  purchaseDate: string | null;
  fromSeller?: string | null;
  fromSellerId?: number | string | null;
  fromSellerType?: number | string | null;
  cellphone?: string;
  ownerRealName?: string;
  country: string;
  userType: "CONSUMER";
  /** Either the scanned code, or both numbers. */
  qrCode?: string;
  baretoolNum?: string;
  serialNumber?: string;
  sku?: string | null;
  skuSerialNumber?: string | null;
  underKit?: boolean;
  manufacturingDate?: string | null;
  mainProduct?: boolean;
  ocrScreenShotUri?: string;
  fromOCR?: boolean;
}

interface Receipt {
  productId?: number;
  /** Addresses of the pictures or of the PDF, joined by commas. */
  mediaId: string;
  userType: "CONSUMER";
  country: string;
}

interface OtherMakersTool {
  productName: string;
  baretoolNum: string;
  serialNumber: string;
  purchaseDate: string | null;
  brand: string;
  note: string;
  userType: "CONSUMER";
  country: string;
  ownerRealName?: string;
  toolImage: string;
}

/** A file as a data address: "data:image/png;base64,...". */
interface Base64File {
  base64String: string;
}

export interface ERepairStatusHistory {
  status?: string;
  [field: string]: unknown;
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

export interface CatalogueProduct {
  id: number | string;
  productName: string;
  name?: string | null;
  segmentName?: string;
  baretoolNum?: string;
  imgUrl?: string;
  gtin?: string;
  /** Average stars. */
  rating?: number;
  reviews?: number | null;
  price?: number | null;
  priceUnit?: string | null;
  sku?: number | string;
}

export interface ProductRatingDto {
  id: number | string;
  comments: string;
  commentsDate?: string;
  imgs: string[];
  /** The maker's answer. */
  replyContent?: string | null;
  replyTime?: string | null;
}

export interface ReviewItem {
  id: number | string;
  /** 1: one review, above 3: a second one. */
  status?: number;
  /** Stars of this review. */
  rating?: number;
  productRatingDtoList?: ProductRatingDto[] | null;
  imgUrl?: string;
  segmentName?: string;
  productName?: string;
  serialNum?: string;
  manufacturingDate?: string | null;
  registerBy?: string;
  registerDate?: string;
  avatarUrl?: string | null;
  consumerName?: string;
  description?: string;
  isPraise?: boolean;
  praiseNum?: number;
  /** Average stars of the product, and how many reviews it has. */
  productRating?: number;
  reviews?: number;
}

interface Contents<Row> {
  content: Row[];
  totalElements: number;
}

interface CatalogueQuery {
  perPage: number;
  country: string;
  /** One of the three. */
  hot?: "Y";
  segmentName?: string;
  searchName?: string;
}

interface Rating {
  firstRating: number;
  overallComments: string;
  productId: number | string;
  /** The member's id. */
  consumerOpenId: number;
  imgs: string[];
}

/** A second review, some time after the first. */
interface SupplementRating {
  /** Of the first review. */
  id: number | string;
  secondRating: number;
  secondComments: string;
  imgs: string[];
}

interface RecommendedToolQuery {
  applicationName: string;
  materialName: string;
  tradeId: null;
  diameter: number | string | null;
  country: string;
  page: number;
  perPage: number;
  sortField: string;
  sortAsc: boolean;
}

/** Members in China get a number at the start of a registration, and all its calls carry it. */
function registrationFlow(): RequestOptions {
  const { flowId } = mainStore.getState().productRegister;
  return flowId ? { headers: { "TRLO-FLOW-ID": flowId } } : {};
}

export const productApi = {
  validateHash: (request: CodeRequest) =>
    post<Envelope<ProductCheck>>("/product-service/validate/qrCode", request),

  validBaretoolNumAndSerialNum: (request: NumbersRequest) =>
    post<Envelope<ProductCheck>>(
      "/product-service/validate/bareToolNumAndSerialNumAndCountry",
      request,
    ),

  validateBoxHash: (request: CodeRequest) => post("/product-service/validate/qrCodeBox", request),

  getProductInfo: (code: string, country: string) =>
    get<Envelope<ProductInfo>>(path`/product-service/product/${code}`, { params: { country } }),

  getProductInfoFromBaretool: (request: NumbersRequest) =>
    post<Envelope<ProductInfo>>(
      "/product-service/product/bareToolNumAndSerialNumAndCountry",
      request,
    ),

  /** The main tool first. Each result can still carry an `errorCode`. */
  registerProduct: (items: readonly RegisterProductItem[], byNumbers: boolean) =>
    post<Envelope<RegisteredProduct[]>>(
      path`/product-service/product/${byNumbers ? "manual" : "code"}/kitRegister`,
      items.map((item) => ({ ...item, registerFrom: "CONSUMER_APP" })),
      registrationFlow(),
    ),

  postReceiptImage: (receipt: Receipt) =>
    post<Envelope<RegisteredProduct>>(
      "/product-service/product/receipt",
      { ...receipt, uploadReceiptFrom: "CONSUMER_APP" },
      registrationFlow(),
    ),

  getKitProductInfo: (bareToolNumber: string, serialNumber: string) =>
    get<Envelope<{ productsInKit?: KitProduct[] | null; alreadyRegistered?: boolean } | null>>(
      "/product-service/product/info/manual",
      { params: { bareToolNumber, serialNumber } },
    ),

  addNonTavikTools: (tool: OtherMakersTool) =>
    post("/product-service/product/nonTavik/register", tool),

  uploadImg: (file: Base64File) =>
    post<Envelope<{ uri: string }>>("/product-service/blob/banner/base64File", file),

  getPdfUri: (file: Base64File) =>
    post<Envelope<{ uri: string; name: string }>>("/product-service/blob/other/base64File", file),

  getConsumerTools: (consumerId: number) =>
    get<Envelope<ConsumerTool[] | null>>(
      path`/product-service/product/${consumerId}/CONSUMER/CONSUMER/inventory`,
    ),

  /** JSON text of three lists: technical data, features, items included. */
  getProductDetail: (baretoolNumber: string) =>
    get<Envelope<string | null>>(path`/product-service/product/info/${baretoolNumber}`),

  getToolsForYouProductDetail: <Product = unknown>(
    baretoolNumber: string,
    toolsForYouId: number | string,
  ) =>
    get<Envelope<{ text?: string | null; productInfos?: Product[] | null } | null>>(
      path`/product-service/tools-for-you/info/${baretoolNumber}/${toolsForYouId}`,
    ),

  /** The language is the code of `translate`. */
  getVideoList: (request: { ean?: string | null; language: string }) =>
    post<Envelope<unknown[] | null>>("/product-service/product/getvideo", request),

  getProductList: (query: CatalogueQuery) =>
    post<Envelope<{ content: CatalogueProduct[] }>>(
      "/product-service/productRating/productList",
      query,
    ),

  getRoughSegment: (country: string) =>
    get<Envelope<string[] | null>>(path`/product-service/productRating/${country}/getRoughSegment`),

  /** What the catalogue's search can find. */
  getProductNameAndSegmentName: (country: string) =>
    get<Envelope<string[] | null>>(
      path`/product-service/productRating/${country}/getProductNameAndSegmentName`,
    ),

  getProductReview: (query: {
    page: number;
    productName: string;
    perPage: number;
    country: string;
  }) => post<Envelope<Contents<ReviewItem>>>("/product-service/productRating/productReview", query),

  /** Type 1: tools to review, 2: reviewed ones. */
  getReviewList: (query: { page: number; perPage: number; type: 1 | 2 }) =>
    post<Envelope<Contents<ReviewItem>>>("/product-service/productRating/reviewList", query),

  getProductInfoByProductId: (productId: number | string) =>
    get<Envelope<ReviewItem>>(path`/product-service/productRating/${productId}/productId`),

  getCommentDetail: (productId: number | string) =>
    get<Envelope<ReviewItem>>(path`/product-service/productRating/${productId}/getCommentDetail`),

  saveRating: (rating: Rating) =>
    post<Envelope<{ list?: { pointReward?: number }[] | null } | null>>(
      "/product-service/productRating/saveRating",
      rating,
    ),

  saveSupplementRating: (supplement: SupplementRating) =>
    post("/product-service/productRating/saveSupplementRating", supplement),

  /** Likes a review, or takes the like back. */
  addPraiseNumAndHistory: (like: {
    praiseUserName?: string;
    consumerOpenId: number;
    productRatingId: number | string;
  }) => put("/product-service/productRating/addPraiseNumAndHistory", like),

  getPrefillReferenceIds: (productIds: readonly number[]) =>
    post<Envelope<string>>("/product-service/repair/repair-request", productIds),

  postERepairSuccess: (productIds: readonly number[], requestId: number | string) =>
    post("/product-service/repair/repair-request-callback", { productIds, requestId }),

  addERepairDropStatus: (productIds: readonly number[]) =>
    post("/product-service/repair/addERepairDropStatus", productIds),

  markERepairRequestAsDone: (requestId: number | string) =>
    put(path`/product-service/repair/${requestId}/complete`),

  getRecommendedToolList: (query: RecommendedToolQuery) =>
    post<Page<CatalogueProduct>>("/product-service/tools-for-you/recommendedTool", query),

  buyNow: (tool: { sku?: number | string; baretoolNum?: string }) =>
    post<Envelope<{ participatedDetails?: ParticipatedDetail[] | null } | null>>(
      "/product-service/tools-for-you/buy-now",
      tool,
    ),

  getMyTools: (query: object) => post("/product-service/product/myTools", query),

  getPrefillReferenceId: (id: number | string) =>
    get(path`/product-service/repair/getReferenceId/${id}`),

  postERepairRequest: (productId: number, orderId: number | string) =>
    post("/product-service/repair/eRepairRequest", { productId, orderId }),
};
