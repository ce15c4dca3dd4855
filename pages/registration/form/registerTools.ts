import { isRecord } from "#/common/store/savedRecord";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { replyOf } from "#/foundation/api/http";
import { registrationApi } from "#/foundation/api/registration";
import { memberTraits } from "#/foundation/member/traits";
import { bundledFS } from "#/foundation/member/warranties";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ParticipatedDetail, RegisteredProduct } from "#/foundation/store/records";
import { getErrorMessage, getFirstErrorCode } from "#/foundation/text/errorCodes";
import type { TextKey } from "#/foundation/text/I18n";
import { uploadPicture } from "#/foundation/uploads/uploadPicture";

import { purchaseOf } from "../codes/records";
import { errorKeyOf } from "../common/errorKey";
import { postReceipt } from "../common/receipt";
import { earnedRewards } from "../product/earnedRewards";
import { type Kit, registrationItems } from "./registrationItems";
import { isByNumbers } from "./registrationKind";
import { firstProblem, type Problem } from "./validation";

export type Outcome =
  | { step: "incomplete"; problem: Problem }
  /**
   * `errorMessage`: the text key for the error page, where there is one. `mayBeRegistered`: what is perhaps registered
   * all the same.
   */
  | { step: "refused"; errorMessage?: TextKey; mayBeRegistered?: "tool" | "components" }
  | { step: "registered"; next: "uploadInvoice" | "success"; hasLostInvoice?: boolean };

interface Submission {
  kit: Kit;
  /** The tool's photo as a data address. */
  picture: string | undefined;
  /** The member has ended the submission or left the form. */
  signal: AbortSignal;
  /** From here on the registration cannot be taken back. */
  onSending: () => void;
}

const { dispatch } = mainStore;

/** Registers the tool of the form and the chosen components. Without a result when it was ended. */
export async function registerTools(submission: Submission): Promise<Outcome | undefined> {
  const { kit, picture, signal, onSending } = submission;
  const pictureUri = picture && (await prepare(picture, signal));
  if (signal.aborted) return undefined;

  const { productRegister: form, login } = mainStore.getState();
  const problem = firstProblem(form, {
    hasPicture: Boolean(picture),
    needsSeller: !memberTraits().needsNoSeller,
  });
  if (problem) return { step: "incomplete", problem };
  const byNumbers = isByNumbers(form);
  onTrackEvent(eventNameObject.next_button_step1, {
    category: byNumbers ? "toolRegisterManual" : "toolRegister",
  });

  onSending();
  let records: RegisteredProduct[] | null;
  try {
    const items = registrationItems(form, login.consumerInfo, kit, pictureUri);
    records = (await registrationApi.registerProduct(items, byNumbers)).data.data;
  } catch (failure) {
    // Without a reply nobody knows, nor with one that gives no reason: from a gateway that ran out of time, say.
    const mayBeRegistered = getFirstErrorCode(replyOf(failure)) ? undefined : "tool";
    return { step: "refused", errorMessage: errorKeyOf(failure), mayBeRegistered };
  }
  if (signal.aborted) return undefined;
  // What has no result is perhaps registered all the same.
  if (!records?.length || records.some((record) => !isRecord(record)))
    return { step: "refused", mayBeRegistered: "tool" };
  const refusal = records.find(({ errorCode }) => errorCode)?.errorCode;
  if (refusal) {
    const mayBeRegistered = records[0]?.errorCode ? "components" : "tool";
    return { step: "refused", errorMessage: getErrorMessage(refusal), mayBeRegistered };
  }

  keepProducts(kit);
  if (mainStore.getState().fullService.bundledFS) return keepFullService(records);
  return keepRecords(records, signal);
}

/** The photo's address; where members have levels, also the number by which their growth is known. */
async function prepare(picture: string, signal: AbortSignal): Promise<string | undefined> {
  let uri: string | undefined;
  try {
    uri = await uploadPicture(picture);
    if (!signal.aborted && memberTraits().hasMembershipLevels) {
      const flowId = (await registrationApi.getFlowId()).data.data;
      if (!signal.aborted) dispatch(appActions.setFlowId(flowId));
    }
  } catch {
    // The tool can be registered without either.
  }
  return uri;
}

/** With full service there is no invoice to ask for. */
function keepFullService(records: RegisteredProduct[]): Outcome {
  const [product] = records;
  const rewards: ParticipatedDetail[] = [
    ...(product?.participatedResponse?.participatedDetails ?? []),
  ];
  if (bundledFS(product)) {
    const reward = product?.warranties?.[0]?.warrantyDuration;
    rewards.push({ rewardType: "FULL_SERVICE", reward });
  }
  keep(records, rewards);
  return { step: "registered", next: "success" };
}

/** The result page lists the tool and its components; one of them takes the place of a tool that is listed already. */
function keepProducts({ selected, isMainToolRegistered }: Kit): void {
  const purchase = purchaseOf(mainStore.getState().productRegister.registerProductInfo);
  const components = selected.map((component) => ({ ...component, ...purchase }));
  const mainTool = isMainToolRegistered && components.shift();
  if (mainTool) dispatch(appActions.setRegisterProductInfo(mainTool));
  dispatch(appActions.setKitRegisterProductInfo(components));
  dispatch(appActions.setOcrImage(""));
}

async function keepRecords(records: RegisteredProduct[], signal: AbortSignal): Promise<Outcome> {
  const { isSameRegister, invoice } = mainStore.getState().productRegister;
  const rewards = records.flatMap(earnedRewards);
  keep(records, rewards);
  if (!isSameRegister) return { step: "registered", next: "uploadInvoice" };
  if (!invoice) return { step: "registered", next: "success" };
  try {
    const receipts = await Promise.all(records.map(({ id }) => postReceipt(id, invoice)));
    if (!signal.aborted) keep(receipts, [...rewards, ...receipts.flatMap(earnedRewards)]);
    return { step: "registered", next: "success" };
  } catch {
    // The tools are registered, so the member only has to bring the invoice again.
    dispatch(appActions.setInvoice(""));
    return { step: "registered", next: "uploadInvoice", hasLostInvoice: true };
  }
}

function keep([mainTool = {}, ...components]: RegisteredProduct[], rewards: ParticipatedDetail[]) {
  dispatch(appActions.setRegisterProductSuccessInfo(mainTool));
  dispatch(appActions.setKitRegisterProductSuccessInfo(components));
  dispatch(appActions.setActiveList(rewards));
}
