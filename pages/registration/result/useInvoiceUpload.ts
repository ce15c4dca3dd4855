import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { run } from "#/foundation/registration/run";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { useSubmission } from "#/foundation/uploads/useSubmission";

import { postReceipt } from "../common/receipt";
import { earnedRewards } from "../product/earnedRewards";
import { type Invoice, type InvoicedProducts, storeInvoice } from "./invoiceReceipts";

/**
 * `onStored` gets a function that puts the invoice into the registration under way, which may be another one until the
 * page is in front again.
 */
export function useInvoiceUpload(
  products: InvoicedProducts,
  onStored: (enter: () => void) => void,
) {
  const { isRunning, canCancel, submit, goBack } = useSubmission();

  const upload = (invoice: Invoice) =>
    submit(async ({ signal, beginSending }) => {
      try {
        const mediaId = await storeInvoice(invoice);
        beginSending();
        trackNext();
        const records = await Promise.all(products.ids.map((id) => postReceipt(id, mediaId)));
        if (signal.aborted) return;
        const rewards = records.flatMap(earnedRewards);
        onStored(() => run.invoiced(mediaId, records, [...products.rewards, ...rewards]));
      } catch (failure) {
        if (signal.aborted) return;
        console.warn("An invoice could not be uploaded.", failure);
        dynamicToastInfo(I18n.t("uploadInvoice.upload_failed"), 2);
      }
    });
  return { isRunning, canCancel, upload, goBack };
}

function trackNext() {
  const { next_button_step2, manual_next_button_step2 } = eventNameObject;
  if (mainStore.getState().productRegister.isManualRegister) {
    onTrackEvent(manual_next_button_step2, { category: "toolRegisterManual" });
  } else {
    onTrackEvent(next_button_step2, { category: "toolRegister" });
  }
}
