import dayjs from "dayjs";

import type { RegisteredProduct } from "../store/records";
import { BATTERY_SERIAL_NUMBER_REGEX, SERIAL_NUMBER_REGEX } from "../text/codePatterns";
import { dateFormat } from "../text/dates";

type Instant = number | string | null | undefined;

/** The additional months of warranty from campaigns, without those that still await approval. */
function rewardMonths({
  participatedResponse,
}: Pick<RegisteredProduct, "participatedResponse">): number {
  return (participatedResponse?.participatedDetails ?? [])
    .filter(
      ({ rewardType, grantStatus }) =>
        rewardType === "EXTENDED_WARRANTY" && grantStatus !== "WAITING_FOR_APPROVAL",
    )
    .reduce((sum, { reward }) => sum + Number(reward ?? 0), 0);
}

function monthsAfter(date: Instant, months: number): string | null {
  return date ? dateFormat(dayjs(date).add(months, "month").valueOf()) : null;
}

/** The months of a registered product's warranty and the days on which they end. */
export function transferWarranties(
  product: Pick<RegisteredProduct, "warranties" | "purchaseDate" | "participatedResponse">,
) {
  let extraDuration = rewardMonths(product);
  let standardDuration = 0;
  for (const { type, warrantyDuration } of product.warranties ?? []) {
    if (["REGISTER_EXTENSION", "EXTENDED_WARRANTY"].includes(type))
      extraDuration += warrantyDuration;
    else standardDuration += warrantyDuration;
  }
  const duration = standardDuration + extraDuration;
  return {
    extraDuration,
    standardDuration,
    duration,
    estimateStandardWarrantyEnd: monthsAfter(product.purchaseDate, standardDuration),
    estimateTotalWarrantyEnd: monthsAfter(product.purchaseDate, duration),
  };
}

export function combineExtendExpireDateAndRewardWarrantyDate(
  product: Pick<RegisteredProduct, "extendExpireDate" | "participatedResponse">,
): string | null {
  return monthsAfter(product.extendExpireDate, rewardMonths(product));
}

/** The product comes with full service. */
export function bundledFS(
  product: Pick<RegisteredProduct, "warranties"> | null | undefined,
): boolean {
  return product?.warranties?.[0]?.type === "FULL_SERVICE";
}

export function checkSerialNumber(product: { serialNumber: string; isBattery?: boolean }): boolean {
  return (product.isBattery ? BATTERY_SERIAL_NUMBER_REGEX : SERIAL_NUMBER_REGEX).test(
    product.serialNumber,
  );
}
