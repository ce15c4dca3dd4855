import { isDialogOpen } from "#/common/overlays/layers";

import { productApi } from "../api/products";
import { useReply } from "../api/useReply";
import { dynamicToastInfo } from "../feedback/toast";
import { translate } from "../format/languages";
import type { FilmedProduct } from "../navigation/params/catalogue";
import { useAppNavigation } from "../navigation/useAppNavigation";
import { I18n, type TextKey } from "../text/I18n";

/**
 * Opens the page with a product's videos, if there are any. One search runs at a time, under the overlay of its page;
 * the videos open only if the screen still has the focus, and not over a dialog.
 */
export function useProductVideos(noVideos: TextKey) {
  const navigation = useAppNavigation();
  const { send, isWaiting } = useReply({
    ask: ({ gtin }: FilmedProduct) => productApi.getVideoList({ ean: gtin, language: translate() }),
    onReply: ({ data }, item) => {
      if (!navigation.isFocused() || isDialogOpen()) return;
      if (data.data?.length) navigation.navigate("video", { item });
      else dynamicToastInfo(I18n.t(noVideos), 1);
    },
  });
  return { showVideos: send, isWaiting };
}
