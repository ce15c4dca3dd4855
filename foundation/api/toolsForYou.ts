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

export const toolsForYouApi = {
  getApplicationList: <Row = unknown>(
    query: CountryPage & { fromConsumer: true; applicationname: null },
  ) => post<Page<Row>>("/masterdata-service/tools-for-you/application/get", query),

  getMaterialList: <Row = unknown>(
    query: CountryPage & { applicationId: number | string; materialname: null },
  ) => post<Page<Row>>("/masterdata-service/tools-for-you/material/get", query),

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
