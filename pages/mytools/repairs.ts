import type { ConsumerTool, ERepairStatusHistory } from "#/foundation/api/myTools";
import { FEATURE_NAME } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n, type TextKey } from "#/foundation/text/I18n";

/** `null` until the list has come. Until then nothing counts as switched off. */
type DisabledFeatures = readonly string[] | null;

/** What a member can do about repairs in the app. Each can be switched off without the other. */
export function repairFeatures(country: string | undefined, disabledFeatures: DisabledFeatures) {
  const { repairsOnline } = traitsOf(country?.toUpperCase());
  const has = (feature: string) => repairsOnline && !disabledFeatures?.includes(feature);
  return {
    takesRequests: has(FEATURE_NAME.eRepair),
    showsProgress: has(FEATURE_NAME.eRepairStatusIntegration),
  };
}

export function useRepairFeatures() {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const disabledFeatures = useAppSelector(({ common }) => common.disabledFeatures);
  return repairFeatures(country, disabledFeatures);
}

export const isInService = ({ erepairRequestStatus }: ConsumerTool) => erepairRequestStatus === 1;

/** If the app isn't told how far repairs are, a tool "in service" may be back already, and can be sent again. */
export const canBeRepaired = (tool: ConsumerTool, disabledFeatures: DisabledFeatures) =>
  !isInService(tool) || Boolean(disabledFeatures?.includes(FEATURE_NAME.eRepairStatusIntegration));

export interface RepairStep extends ERepairStatusHistory {
  key: string;
}

/** The newest first. Of a status that was reported several times in a row only the last report counts. */
export const repairSteps = (
  history: readonly ERepairStatusHistory[] | null | undefined,
): RepairStep[] =>
  (history ?? [])
    .filter(({ StatusText }, at, all) => StatusText !== all[at + 1]?.StatusText)
    .map((step) => ({ ...step, key: `${step.StatusDate ?? ""}${step.StatusText}` }))
    .sort((a, b) => (b.StatusDate ?? 0) - (a.StatusDate ?? 0));

const statusTexts: Readonly<Partial<Record<string, TextKey>>> = {
  SUBMITTED: "eRepair.status.submitted",
  ORDER_CREATED: "eRepair.status.orderCreated",
  REPAIR_DONE: "eRepair.status.repairDone",
  ORDER_DONE: "eRepair.status.orderDone",
  IN_PROGRESS: "eRepair.status.inProgress",
  REPAIR_CANCELLED: "eRepair.status.repairCancelled",
  DELIVERY_SHIPPED: "eRepair.status.deliveryShipped",
  REMINDER_OF_ESTIMATE_SENT: "eRepair.status.reminderEstimateSent",
  ESTIMATE_SENT: "eRepair.status.estimateSent",
  NEW_TOOL_EXCHANGE: "eRepair.status.toolExchange",
};

/** A status that the app has no text for is shown as it came. */
export function repairStatusText(status: string): string {
  const key = statusTexts[status];
  return key ? I18n.t(key) : status;
}
