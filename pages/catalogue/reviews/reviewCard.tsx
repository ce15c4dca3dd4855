import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook } from "#/common/looks/text";
import { Collapse } from "#/common/widgets/collapse";
import { Text } from "#/common/widgets/text";
import { ProductInfo, type ProductSummary } from "#/foundation/products/productInfo";
import type { RegisteredProductEntry } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import type { PickedPicture } from "#/platform/pictures/contract";

import { MyRating } from "./myRating";
import { emptyDraft, type ReviewDraft, reviewSender } from "./reviewDraft";
import { ReviewForm } from "./reviewForm";

export interface ReviewCardState extends ReviewDraft {
  tool: ProductSummary & { id: number };
  isOpen: boolean;
  /** The back end has the review, so it can't be changed any more. */
  isSaved: boolean;
  send: ReturnType<typeof reviewSender>;
}

/** One for each tool that was registered; the first one is open. */
export const reviewCards = (registered: readonly RegisteredProductEntry[]): ReviewCardState[] =>
  registered
    .flatMap(({ productInfo, registerProductSuccessInfo: { id } }) =>
      id === undefined ? [] : [{ productInfo, id }],
    )
    .map(({ productInfo: { model, image, segment3, sn }, id }, at) => ({
      ...emptyDraft,
      tool: { id, productName: model, imgUrl: image, segmentName: segment3, serialNum: sn },
      isOpen: at === 0,
      isSaved: false,
      send: reviewSender({ productId: id }),
    }));

interface ReviewCardProps {
  card: ReviewCardState;
  onChange: (change: Partial<ReviewCardState>) => void;
  onAddPhotos: (photos: readonly PickedPicture[]) => void;
}

/** One of several tools to review. Closed, it shows only the stars. */
export function ReviewCard({ card, onChange, onAddPhotos }: ReviewCardProps) {
  const { tool, isOpen, isSaved, stars } = card;
  return (
    <View>
      <View style={styles.tool}>
        <ProductInfo item={tool} />
      </View>
      <Collapse isOpen={isOpen}>
        <Divider />
        <ReviewForm
          draft={card}
          placeholder={I18n.t("productReview.placeholder2")}
          onChange={onChange}
          onAddPhotos={onAddPhotos}
        />
      </Collapse>
      <View style={styles.row}>
        {isOpen ? <View /> : <MyRating rating={stars} starSize={15} />}
        {isSaved ? (
          <Text
            accessibilityLabel={I18n.t("productReview.submit_successfully")}
            style={[styles.mark, styles.saved]}
          >
            {glyphs.check}
          </Text>
        ) : (
          <Pressable
            role="button"
            aria-expanded={isOpen}
            accessibilityLabel={I18n.t("myReview.title")}
            style={styles.toggle}
            onPress={() => onChange({ isOpen: !isOpen })}
          >
            <Text style={styles.mark}>{isOpen ? glyphs.up : glyphs.down}</Text>
          </Pressable>
        )}
      </View>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  tool: { padding: 16 },
  row: {
    ...lines.above,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingLeft: 16,
  },
  toggle: { width: 56, height: 48, alignItems: "center", justifyContent: "center" },
  mark: { ...glyphLook(20), color: colors.primary },
  saved: { width: 56, textAlign: "center", color: colors.success },
});
