import { glyphs } from "#/assets/icons/glyphs";

import type { CatalogueProduct } from "../api/catalogue";
import { dynamicToastInfo } from "../feedback/toast";
import { useAppNavigation } from "../navigation/useAppNavigation";
import { I18n, type TextKey } from "../text/I18n";
import type { ProductAction } from "./productActions";
import { useProductVideos } from "./useProductVideos";

export type ProductPage = "details" | "video" | "reviews";

interface ProductPagesOptions {
  labels: Record<ProductPage, TextKey>;
  /** Called for each press, even if the product has no such page. */
  onPress: (page: ProductPage, product: CatalogueProduct) => void;
  /** The details of a recommended product show what goes with it. */
  isRecommended?: boolean;
}

/** The pages about a product in the catalogue, as actions for its card. */
export function useProductPages(options: ProductPagesOptions) {
  const { labels, onPress, isRecommended = false } = options;
  const navigation = useAppNavigation();
  const { showVideos, isWaiting } = useProductVideos("myTools.no_videos");

  const open: Record<ProductPage, (product: CatalogueProduct) => void> = {
    details: ({ id, productName, baretoolNum, imgUrl: productImage, segmentName }) =>
      navigation.navigate("productDetail", {
        toolData: { productName, baretoolNum, productImage, segmentName },
        ...(isRecommended && { toolsForYouId: id }),
      }),
    video: showVideos,
    reviews: (item) => {
      if (item.reviews) navigation.navigate("productReview", { item, fromReviewed: false });
      else dynamicToastInfo(I18n.t("myTools.no_reviews"), 1);
    },
  };
  const action = (page: ProductPage, glyph: string): ProductAction<CatalogueProduct> => ({
    label: labels[page],
    glyph,
    press: (product) => {
      onPress(page, product);
      open[page](product);
    },
  });
  const actions = [
    action("details", glyphs.document),
    action("video", glyphs.video),
    action("reviews", glyphs.review),
  ];
  return {
    actions,
    /** A press is waiting for its answer; for the overlay. */
    isWaiting,
  };
}
