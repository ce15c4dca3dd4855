import type { ConsumerTool } from "#/foundation/api/myTools";
import { bundledFS } from "#/foundation/member/warranties";
import { traitsOf } from "#/foundation/settings/countries";
import { I18n } from "#/foundation/text/I18n";

type Instant = number | null | undefined;

const day = 24 * 3600 * 1000;

const daysUntil = (end: Instant) => (end ? Math.ceil((end - Date.now()) / day) : 0);

/** Not with an unknown end. */
export const isWarrantyValid = (end: Instant) => daysUntil(end) > 0;

/** "3 day(s)" or "Expired". A day that has begun counts. */
export function daysLeft(end: Instant): string {
  const number = daysUntil(end);
  return number > 0 ? I18n.t("myTools.numberOfDays", { number }) : I18n.t("myTools.expired");
}

export const fullServiceMonths = ({ warranties }: Pick<ConsumerTool, "warranties">) =>
  warranties?.find(({ type }) => type === "FULL_SERVICE")?.warrantyDuration;

/** Until when a tool is covered: what stands before the date, and the date. */
export const coverOf = (tool: ConsumerTool) =>
  bundledFS(tool)
    ? {
        label: I18n.t("fullService.fs_until", { months: fullServiceMonths(tool) }),
        end: tool.estimateWarrantyEnd,
      }
    : { label: I18n.t("myTools.warranty_until"), end: tool.extendExpireDate };

/** By its segment. The tool's own flag `isCharger` is about the date that is shown, see below. */
export const isCharger = ({ segmentName }: ConsumerTool) => segmentName === "CHARGER";

/**
 * Whether the warranty runs from the day on which the tool was made: it was granted on request for a new tool, and no
 * invoice says yet when that was bought. `manufacturingDateTime` then shows in place of the purchase date.
 */
export const runsFromManufacture = (tool: ConsumerTool, country: string | undefined) =>
  traitsOf(country).grantsWarrantyWithoutInvoice &&
  Boolean(tool.warrantySpecialRequestNewTool) &&
  !tool.receiptImage;

/** The line with the text `manufacturingDate` is left out where a charger shows the other date. */
export const showsManufacturingDate = (tool: ConsumerTool, country: string | undefined) =>
  !(tool.isCharger && runsFromManufacture(tool, country));
