import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useReply } from "#/foundation/api/useReply";
import { run } from "#/foundation/registration/run";
import { loginCheck } from "#/foundation/session/memberSession";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";

import { earnedRewards, postReceipt } from "../common/receipt";
import { type Invoice, type InvoicedProducts, storeInvoice } from "./invoiceReceipts";

export const useInvoiceUpload = (products: InvoicedProducts, onStored: () => void) =>
  useReply({
    ask: async (invoice: Invoice) => {
      const checkLogin = loginCheck();
      const mediaId = await storeInvoice(invoice);
      checkLogin();
      trackNext();
      const records = await Promise.all(products.ids.map((id) => postReceipt(id, mediaId)));
      return { mediaId, records };
    },
    onReply: ({ mediaId, records }) => {
      run.invoiced(mediaId, records, [...products.rewards, ...records.flatMap(earnedRewards)]);
      onStored();
    },
    failureText: I18n.t("uploadInvoice.upload_failed"),
    holdsEverything: true,
  });

function trackNext() {
  const { next_button_step2, manual_next_button_step2 } = eventNameObject;
  if (mainStore.getState().productRegister.isManualRegister) {
    onTrackEvent(manual_next_button_step2, { category: "toolRegisterManual" });
  } else {
    onTrackEvent(next_button_step2, { category: "toolRegister" });
  }
}
