import { registrationApi } from "#/foundation/api/registration";
import { mainStore } from "#/foundation/store/mainStore";
import type { ParticipatedDetail, RegisteredProduct } from "#/foundation/store/records";

/** Ties an uploaded invoice to a registered product, which may earn something by it. */
export async function postReceipt(
  productId: number | undefined,
  mediaId: string,
): Promise<RegisteredProduct | null> {
  const country = mainStore.getState().login.consumerInfo?.country ?? "";
  const receipt = { productId, mediaId, userType: "CONSUMER", country } as const;
  return (await registrationApi.postReceiptImage(receipt)).data.data;
}

/** What a registration or an invoice has earned, each reward with the product that earned it. */
export function earnedRewards(product: RegisteredProduct | null | undefined): ParticipatedDetail[] {
  const { name, baretoolNum, serialNum, participatedResponse } = product ?? {};
  const rewards = participatedResponse?.participatedDetails ?? [];
  return rewards.map((reward) => ({ ...reward, name, baretoolNum, serialNum }));
}
