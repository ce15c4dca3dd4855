import { useEffect, useRef, useState } from "react";

import { eventNameObject } from "../../../foundation/analytics/eventNames";
import { onTrackEvent } from "../../../foundation/analytics/tealium";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import { mainStore } from "../../../foundation/store/mainStore";
import type { ParticipatedDetail } from "../../../foundation/store/records";
import { I18n } from "../../../foundation/text/I18n";
import {
  type Invoice,
  type InvoicedProducts,
  keepReceipts,
  postReceipts,
  storeInvoice,
} from "./invoiceReceipts";

/** While "preparing" nothing is tied to the products yet, so the member may still turn back. */
type Step = "open" | "preparing" | "sending";

export function useInvoiceUpload(products: InvoicedProducts, onStored: () => void) {
  const [step, setStep] = useState<Step>("open");
  // Two presses can come before the page is drawn again.
  const running = useRef<AbortController>(undefined);
  const [earned] = useState(() => new Map<number | undefined, ParticipatedDetail[]>());
  useEffect(() => () => running.current?.abort(), []);

  const upload = async (invoice: Invoice) => {
    if (running.current) return;
    const ended = new AbortController();
    running.current = ended;
    setStep("preparing");
    try {
      const mediaId = await storeInvoice(invoice);
      if (ended.signal.aborted) return;
      trackNext();
      setStep("sending");
      const records = await postReceipts(mediaId, products, earned);
      if (ended.signal.aborted) return;
      const rewards = products.ids.flatMap((id) => earned.get(id) ?? []);
      keepReceipts(mediaId, records, [...products.rewards, ...rewards]);
      onStored();
    } catch (failure) {
      if (ended.signal.aborted) return;
      console.warn("An invoice could not be uploaded.", failure);
      dynamicToastInfo(I18n.t("uploadInvoice.upload_failed"), 2);
    } finally {
      if (!ended.signal.aborted) release();
    }
  };
  const release = () => {
    running.current = undefined;
    setStep("open");
  };
  const turnBack = () => {
    running.current?.abort();
    release();
  };
  return { step, upload, turnBack };
}

function trackNext() {
  const { next_button_step2, manual_next_button_step2 } = eventNameObject;
  if (mainStore.getState().productRegister.isManualRegister) {
    onTrackEvent(manual_next_button_step2, { category: "toolRegisterManual" });
  } else {
    onTrackEvent(next_button_step2, { category: "toolRegister" });
  }
}
