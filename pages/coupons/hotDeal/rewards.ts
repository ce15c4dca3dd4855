import type { CampaignDetailRow } from "#/foundation/api/campaigns";
import type { HotDealGroup } from "#/foundation/campaigns/hotDeals";
import { usNumberFormat } from "#/foundation/format/numbers";
import { dateFormatDots } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";

export interface RewardChip {
  kind: "points" | "professionalPoints" | "warranty" | "cash";
  text: string;
}

/** A campaign either names its products or rewards any. */
export const namesProducts = ({ campaignDetails: [first] }: HotDealGroup) =>
  Boolean(first?.productName);

const cashOf = (row?: CampaignDetailRow) => row?.fixedCash || row?.cash;

/** Whether the amount of cash is drawn by lot. Rows that name an amount show it nevertheless. */
export const paysRandomCash = (campaign: HotDealGroup): boolean =>
  Boolean(campaign.rewardType?.includes("CASH_REWARD")) &&
  (namesProducts(campaign) || !cashOf(campaign.campaignDetails[0]));

function chipsOf(row: CampaignDetailRow, hasRandomCash: boolean) {
  const points = row.fixedPoints || row.points;
  const professional = row.fixedAmbrilPoints || row.ambrilPoints || row.ambrilPoint;
  const month = row.fixedWarranty || row.warranty;
  const cash = cashOf(row);
  return {
    points:
      points &&
      I18n.t(Math.abs(points) > 1 ? "hotDeals.points" : "hotDeals.point", {
        points: usNumberFormat(points),
      }),
    professionalPoints:
      professional &&
      I18n.t(Math.abs(professional) > 1 ? "ambril.ambrilAmount" : "ambril.ambrilAmountSingle", {
        amount: usNumberFormat(professional),
      }),
    warranty:
      month && I18n.t("hotDeals.month_warranty_extension", { month: usNumberFormat(month) }),
    cash: cash
      ? `${usNumberFormat(cash)} ${row.cashUnit ?? ""}`.trimEnd()
      : hasRandomCash && I18n.t("hotDeals.random_cash"),
  };
}

const inOrder = (texts: ReturnType<typeof chipsOf>, kinds: RewardChip["kind"][]): RewardChip[] =>
  kinds.flatMap((kind) => {
    const text = texts[kind];
    return text ? [{ kind, text }] : [];
  });

/** What one product earns. */
export function productRewards(
  row: CampaignDetailRow,
  { hasRandomCash = false, triggerEvent }: { hasRandomCash?: boolean; triggerEvent?: string } = {},
): RewardChip[] {
  const kinds: RewardChip["kind"][] = ["points", "professionalPoints", "warranty", "cash"];
  /** Random cash stands a little further from its sign. */
  const plusOf = (kind: RewardChip["kind"]) => (kind === "cash" && !cashOf(row) ? "+  " : "+ ");
  return inOrder(
    chipsOf(row, hasRandomCash),
    kinds.filter(
      (kind) => kind !== "warranty" || triggerEvent !== "SELLER_UPLOAD_INVOICE_FOR_CONSUMER",
    ),
  ).map(({ kind, text }) => ({ kind, text: plusOf(kind) + text }));
}

/** What any product earns in a campaign that names none. */
export function campaignRewards(campaign: HotDealGroup): RewardChip[] {
  const [first] = campaign.campaignDetails;
  if (!first) return [];
  return inOrder(chipsOf(first, paysRandomCash(campaign)), [
    "professionalPoints",
    "points",
    "warranty",
    "cash",
  ]);
}

/** How long a campaign runs; nothing when it has no start. */
export function periodText(
  { startTime, endTime }: HotDealGroup,
  key: "hotDeals.valid_period" | "hotDeals.valid_from",
): string | undefined {
  const start = dateFormatDots(startTime);
  if (!start) return undefined;
  const end = dateFormatDots(endTime);
  // Without an end, "from ... to" would look unfinished.
  return end ? I18n.t(key, { start, end }) : I18n.t("hotDeals.valid_period", { start }).trimEnd();
}

/** Their texts are whole sentences, which need no "Earn more" before them. */
const wholePhrases = ["CONSUMER_SELLER_UPLOAD_INVOICE", "CONSUMER_SELLER_REGISTER_PRODUCT"];

/** What to do for the rewards, in one line. */
export function phraseOf(campaign: HotDealGroup): string {
  if (!namesProducts(campaign)) return ` ${I18n.t("hotDeals.all_product")}`;
  const { triggerEvent, campaignDetails } = campaign;
  const what = I18n.find(`hotDeals.${triggerEvent}`, { msg: campaignDetails[0]?.leastWords });
  const start = wholePhrases.includes(triggerEvent) ? "" : I18n.t("hotDeals.earn_more");
  return what === undefined ? start : `${start} ${what}`;
}

/** The campaigns with those of their products whose name or segment contains the text. */
export function findProducts(campaigns: readonly HotDealGroup[], text: string): HotDealGroup[] {
  if (text === "") return [];
  const wanted = text.toUpperCase();
  const contains = (name?: string | null) => Boolean(name?.toUpperCase().includes(wanted));
  return campaigns
    .map((campaign) => ({
      ...campaign,
      campaignDetails: campaign.campaignDetails.filter(
        ({ segmentName, productName }) => contains(segmentName) || contains(productName),
      ),
    }))
    .filter(({ campaignDetails }) => campaignDetails.length > 0);
}
