import type { ParticipatedDetail } from "../store/records";
import type { CatalogueProduct } from "./catalogue";
import { type Envelope, type Page, post } from "./http";

interface CountryPage {
  country: string;
  page: number;
  perPage: number;
}

export interface ToolsForYouCampaign {
  id: number | string;
  publishDatetime?: number | null;
  unlimitedTime?: number | boolean | null;
  startTime?: number | null;
  endTime?: number | null;
  showToolsForYouPopup?: number | boolean | null;
  repeatToolsForYouPopup?: number | boolean | null;
  /** In weeks. */
  toolsForYouPopupFrequency?: number | null;
}

/** What somebody works on. */
interface ApplicationItem {
  id: number | string;
  applicationName?: string | null;
  applicationUri?: string | null;
  /** Its name in Brazilian Portuguese, whatever the member's language. */
  uniqueKey?: string | null;
}

interface MaterialItem {
  id: number | string;
  materialName?: string | null;
  materialUri?: string | null;
}

interface RecommendedToolQuery {
  applicationName: string;
  /** Left out where the question was, like the diameter. */
  materialName?: string;
  tradeId: null;
  /** Or depth, in millimetres. */
  diameter?: number;
  country: string;
  page: number;
  perPage: number;
  sortField: "maximum";
  sortAsc: boolean;
}

export const toolsForYouApi = {
  getApplicationList: (query: CountryPage & { fromConsumer: true; applicationname: null }) =>
    post<Page<ApplicationItem>>("/masterdata-service/tools-for-you/application/get", query),

  getMaterialList: (query: CountryPage & { applicationId: number | string; materialname: null }) =>
    post<Page<MaterialItem>>("/masterdata-service/tools-for-you/material/get", query),

  getRecommendedToolList: (query: RecommendedToolQuery) =>
    post<Page<CatalogueProduct>>("/product-service/tools-for-you/recommendedTool", query),

  buyNow: (tool: { sku?: number | string; baretoolNum?: string }) =>
    post<Envelope<{ participatedDetails?: ParticipatedDetail[] | null } | null>>(
      "/product-service/tools-for-you/buy-now",
      tool,
    ),

  queryCampagin: (query: { triggerEvent: string; country: string; status: number }) =>
    post<Envelope<ToolsForYouCampaign[] | null>>("/campaign-service/campaign/query", query),
};
