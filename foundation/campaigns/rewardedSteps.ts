import { campaignApi } from "../api/campaigns";
import { mainStore } from "../store/mainStore";

const steps = { registration: 1, invoice: 2, profile: 3 };

/** Whether a campaign currently rewards this step, with this tool if that matters. */
export async function isRewarded(
  step: keyof typeof steps,
  productBareTool?: string,
): Promise<boolean> {
  const { cellphone, consumerTypeId } = mainStore.getState().login.consumerInfo ?? {};
  const query = { userCode: cellphone, userSubtype: consumerTypeId, productBareTool };
  const campaigns = (await campaignApi.getCurrentCampaign(steps[step], query)).data.data;
  return Boolean(campaigns?.length);
}
