import { isRecord } from "#/common/store/savedRecord";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { replyOf } from "#/foundation/api/http";
import { registrationApi } from "#/foundation/api/registration";
import { memberTraits } from "#/foundation/member/traits";
import { bundledFS } from "#/foundation/member/warranties";
import { run } from "#/foundation/registration/run";
import { loginCheck } from "#/foundation/session/memberSession";
import { mainStore } from "#/foundation/store/mainStore";
import type {
  ParticipatedDetail,
  ProductRegisterState,
  RegisteredProduct,
} from "#/foundation/store/records";
import { getErrorMessage, getFirstErrorCode } from "#/foundation/text/errorCodes";
import type { TextKey } from "#/foundation/text/I18n";
import { uploadPicture } from "#/foundation/uploads/uploadPicture";

import { errorKeyOf } from "../common/errorKey";
import { earnedRewards, postReceipt } from "../common/receipt";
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
  /**
   * `enter` puts the result into the registration under way. Only as the next page opens: the form would ask anew about
   * the numbers there.
   */
  | ({ step: "registered"; enter: () => void } & WayOn);

interface WayOn {
  next: "uploadInvoice" | "success";
  hasLostInvoice?: boolean;
}

interface Submission {
  kit: Kit;
  /** The tool's photo as a data address. */
  picture: string | undefined;
}

/** Registers the tool that is in the form now, and the chosen components. */
export async function registerTools({ kit, picture }: Submission): Promise<Outcome> {
  // Whoever has logged in meanwhile would get the tools.
  const checkLogin = loginCheck();
  const { productRegister: form, login, fullService } = mainStore.getState();
  const pictureUri = picture && (await prepare(picture));

  const problem = firstProblem(form, {
    hasPicture: Boolean(picture),
    needsSeller: !memberTraits().needsNoSeller,
  });
  if (problem) return { step: "incomplete", problem };
  checkLogin();
  const byNumbers = isByNumbers(form);
  onTrackEvent(eventNameObject.next_button_step1, {
    category: byNumbers ? "toolRegisterManual" : "toolRegister",
  });

  let records: RegisteredProduct[] | null;
  try {
    const items = registrationItems(form, login.consumerInfo, kit, pictureUri);
    records = (await registrationApi.registerProduct(items, byNumbers)).data.data;
  } catch (failure) {
    // Without a reply nobody knows, nor with one that gives no reason: from a gateway that ran out of time, say.
    const mayBeRegistered = getFirstErrorCode(replyOf(failure)) ? undefined : "tool";
    return { step: "refused", errorMessage: errorKeyOf(failure), mayBeRegistered };
  }
  checkLogin();
  // What has no result is perhaps registered all the same.
  if (!records?.length || records.some((record) => !isRecord(record)))
    return { step: "refused", mayBeRegistered: "tool" };
  const refusal = records.find(({ errorCode }) => errorCode)?.errorCode;
  if (refusal) {
    const mayBeRegistered = records[0]?.errorCode ? "components" : "tool";
    return { step: "refused", errorMessage: getErrorMessage(refusal), mayBeRegistered };
  }

  const { bundledFS: hasFullService } = fullService;
  const rewards = hasFullService ? fullServiceRewards(records) : records.flatMap(earnedRewards);
  // With full service there is no invoice to ask for.
  const wayOn: HandedIn = hasFullService
    ? { next: "success" }
    : await handInInvoice(form, records, rewards);
  const enter = () => {
    run.registered({ ...kit, tool: form.registerProductInfo }, records, rewards);
    wayOn.enterInvoice?.();
  };
  return { step: "registered", ...wayOn, enter };
}

/** The photo's address; where members have levels, also the number by which their growth is known. */
async function prepare(picture: string): Promise<string | undefined> {
  let uri: string | undefined;
  try {
    uri = await uploadPicture(picture);
    if (memberTraits().hasMembershipLevels)
      run.numbered((await registrationApi.getFlowId()).data.data);
  } catch {
    // The tool can be registered without either.
  }
  return uri;
}

function fullServiceRewards([product]: readonly RegisteredProduct[]): ParticipatedDetail[] {
  const rewards = product?.participatedResponse?.participatedDetails ?? [];
  if (!bundledFS(product)) return [...rewards];
  const reward = product?.warranties?.[0]?.warrantyDuration;
  return [...rewards, { rewardType: "FULL_SERVICE", reward }];
}

type HandedIn = WayOn & { enterInvoice?: () => void };

/** The next tool of a purchase shares its invoice, if there was one. */
async function handInInvoice(
  { isSameRegister, invoice }: ProductRegisterState,
  records: readonly RegisteredProduct[],
  rewards: ParticipatedDetail[],
): Promise<HandedIn> {
  if (!isSameRegister) return { next: "uploadInvoice" };
  if (!invoice) return { next: "success" };
  try {
    const receipts = await Promise.all(records.map(({ id }) => postReceipt(id, invoice)));
    const earned = [...rewards, ...receipts.flatMap(earnedRewards)];
    return { next: "success", enterInvoice: () => run.invoiced(invoice, receipts, earned) };
  } catch {
    // The tools are registered, so the member only has to bring the invoice again.
    return { next: "uploadInvoice", hasLostInvoice: true, enterInvoice: () => run.invoiceLost() };
  }
}
