import { availabilityApi } from "#/foundation/api/availability";
import { termsApi } from "#/foundation/api/terms";
import { compareAppVersion, getAppVersion } from "#/foundation/device/appVersion";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import type { PopupQueue } from "./popupQueue";

/** Offers a newer version of the app and the documents that the member must accept again. */
export async function checkVersionAndTerms(queue: PopupQueue, member: ConsumerInfo): Promise<void> {
  const [installed, platformKey] = getAppVersion(member.country);
  const [version, policies] = await Promise.all([
    availabilityApi.getAppPublishVersion(platformKey, installed),
    termsApi.getPolicies(member.id),
  ]);
  const { tcInfos, pnInfos, smsInfos } = policies.data.data ?? {};

  // The record may have changed during the call.
  const { consumerInfo } = mainStore.getState().login;
  if (smsInfos?.acceptedFlag && consumerInfo?.id === member.id) {
    mainStore.dispatch(appActions.setConsumerInfo({ ...consumerInfo, smsSubscription: true }));
  }

  const { version: published, forcedUpdate } = version.data;
  if (compareAppVersion(installed, published)) {
    queue.offer({ kind: "appUpdate", isForced: forcedUpdate === "true" });
  }

  const terms = Boolean(tcInfos?.reSigned);
  const privacy = Boolean(pnInfos?.reSigned);
  if (terms || privacy) queue.offer({ kind: "terms", terms, privacy });
}

/** Nobody awaits this. If it fails, the next start asks for the documents again. */
export async function acceptDocuments(accepts: { terms: boolean; privacy: boolean }) {
  try {
    if (accepts.terms && accepts.privacy) await termsApi.acceptTcAndPn();
    else await termsApi.acceptTcAndPnWithType(accepts.terms ? "TC" : "PRIVACY_NOTICE");
  } catch {
    // See above.
  }
}
