import { mainStore } from "../store/mainStore";
import type { ParticipatedDetail, RegisteredProduct } from "../store/records";
import { all, any, equal, like, noneOf } from "./filter";
import { type Envelope, get, type Page, post, type RequestOptions, saving } from "./http";
import { path } from "./path";

export interface SellerRecord {
  id: number | string;
  type?: number | string;
  name: string;
  code?: string;
  phoneNumber?: string;
  businessRegistration?: string;
  address?: string;
  city?: string;
  state?: string;
}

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

export interface RegistrableProduct {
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

/** What was sold in one pack with a tool, and whether the tool itself has an owner. */
export interface KitContents {
  productsInKit?: KitProduct[] | null;
  alreadyRegistered?: boolean;
}

export interface KitProduct extends RegistrableProduct {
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

/** Members in China get a number at the start of a registration, and all its calls carry it. */
function registrationFlow(): RequestOptions {
  const { flowId } = mainStore.getState().productRegister;
  return flowId ? { headers: { "TRLO-FLOW-ID": flowId } } : {};
}

export const registrationApi = {
  validateHash: (request: CodeRequest) =>
    post<Envelope<ProductCheck>>("/product-service/validate/qrCode", request),

  validBaretoolNumAndSerialNum: (request: NumbersRequest) =>
    post<Envelope<ProductCheck>>(
      "/product-service/validate/bareToolNumAndSerialNumAndCountry",
      request,
    ),

  validateBoxHash: (request: CodeRequest) =>
    post("/product-service/validate/qrCodeBox", request, saving),

  getProductInfo: (code: string, country: string) =>
    get<Envelope<RegistrableProduct>>(path`/product-service/product/${code}`, {
      params: { country },
    }),

  getProductInfoFromBaretool: (request: NumbersRequest) =>
    post<Envelope<RegistrableProduct>>(
      "/product-service/product/bareToolNumAndSerialNumAndCountry",
      request,
    ),

  getKitProductInfo: (bareToolNumber: string, serialNumber: string) =>
    get<Envelope<KitContents | null>>("/product-service/product/info/manual", {
      params: { bareToolNumber, serialNumber },
    }),

  /** The main tool first. Each result can still carry an `errorCode`. */
  registerProduct: (items: readonly RegisterProductItem[], byNumbers: boolean) =>
    post<Envelope<RegisteredProduct[]>>(
      path`/product-service/product/${byNumbers ? "manual" : "code"}/kitRegister`,
      items.map((item) => ({ ...item, registerFrom: "CONSUMER_APP" })),
      { ...registrationFlow(), keepsGaps: true },
    ),

  postReceiptImage: (receipt: Receipt) =>
    post<Envelope<RegisteredProduct | null>>(
      "/product-service/product/receipt",
      { ...receipt, uploadReceiptFrom: "CONSUMER_APP" },
      registrationFlow(),
    ),

  addNonTavikTools: (tool: OtherMakersTool) =>
    post("/product-service/product/nonTavik/register", tool, saving),

  /** Other makers of tools. */
  getBrandList: () =>
    post<Page<{ name: string }>>(
      "/masterdata-service/competitor/getCompetitorPage",
      { name: "", page: 0, perPage: 9999 },
      { needs: ["name"] },
    ),

  searchSellerName: (country: string, text: string) =>
    get<Page<SellerRecord>>("/user-service/v2/sellers", {
      params: {
        q: all(
          equal("country", country),
          equal("isSubAccount", "N"),
          noneOf("status", [0, 4, 3, 6]),
          any(
            like("name", text),
            like("code", text),
            like("phoneNumber", text),
            like("businessRegistration", text),
          ),
        ),
        pageSize: 10,
        pageNumber: 0,
      },
    }),

  /** Ties the calls of one registration together. */
  getFlowId: () => post<Envelope<string>>("/campaign-service/flows"),

  getCampaignWithFlowId: (flowId: string) =>
    get<
      Envelope<{
        responseList?: { participatedDetails?: ParticipatedDetail[] | null }[] | null;
      } | null>
    >(path`/campaign-service/flows/${flowId}/rewards`),
};
