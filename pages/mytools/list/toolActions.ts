import { glyphs } from "#/assets/icons/glyphs";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { bundledFS } from "#/foundation/member/warranties";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import type { ProductAction } from "#/foundation/products/productActions";
import { useProductVideos } from "#/foundation/products/useProductVideos";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";

import { type Invoice, invoiceOf, onlyPdf } from "./invoice";

const track = (
  event: "tools_cert" | "tools_details" | "tools_video" | "tools_invoice" | "tools_my_reiview",
  more?: { label: string },
) => onTrackEvent(eventNameObject[event], { category: "myTools", ...more });

/** What a member can do with a tool of the maker's. */
export function useToolActions(showInvoice: (invoice: Invoice) => void) {
  const navigation = useAppNavigation<"myTools">();
  const { showVideos, isWaiting } = useProductVideos("myTools.no_video_toast");

  const openInvoice = (tool: RegisteredTool) => {
    const { receiptImage } = tool;
    if (!receiptImage) {
      // The page takes its title from it.
      mainStore.dispatch(appActions.setBundledFS(bundledFS(tool)));
      navigation.setParams({ needFetchData: true });
      navigation.push("uploadInvoice", { productId: uploadTarget(tool) });
      return;
    }
    const url = onlyPdf(receiptImage);
    if (url) navigation.navigate("pdfWebview", { url, title: I18n.t("myTools.invoice") });
    else showInvoice(invoiceOf(receiptImage));
  };

  const actions: readonly ProductAction<RegisteredTool>[] = [
    {
      label: "myTools.certification",
      glyph: glyphs.certificate,
      press: (item) => {
        track("tools_cert");
        navigation.navigate("certification", { item });
      },
    },
    {
      label: "myTools.details",
      glyph: glyphs.pages,
      press: (toolData) => {
        track("tools_details");
        navigation.navigate("productDetail", { toolData });
      },
    },
    {
      label: "myTools.video",
      glyph: glyphs.videoCamera,
      press: (tool) => {
        track("tools_video", { label: tool.name });
        showVideos(tool);
      },
    },
    {
      label: "myTools.invoice",
      glyph: glyphs.invoice,
      isDue: ({ receiptImage }) => !receiptImage,
      press: (tool) => {
        track("tools_invoice");
        openInvoice(tool);
      },
    },
    {
      label: "myTools.my_review",
      glyph: glyphs.thumbUp,
      isDue: ({ productRating }) => !productRating,
      press: ({ id: productId, productRating }) => {
        track("tools_my_reiview");
        if (productRating) {
          navigation.navigate("myReview", { productId });
          return;
        }
        navigation.setParams({ needFetchData: true });
        navigation.navigate("submitReview", { productId });
      },
    },
  ];
  return {
    actions,
    /** A press is waiting for its answer; for the overlay. */
    isWaiting,
  };
}

/** What the page for invoices wants to know of a tool that is registered already. */
const uploadTarget = (tool: RegisteredTool) => ({
  segment3: tool.segmentName ?? undefined,
  model: tool.name,
  image: tool.productImage ?? undefined,
  sn: tool.serialNum,
  baretool: tool.baretoolNum,
  productCode: tool.id,
});
