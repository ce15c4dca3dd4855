import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import type { ReviewItem } from "#/foundation/api/reviews";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { ProductInfo } from "#/foundation/products/productInfo";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";

import { MyRating } from "./myRating";
import { FoldedReviews, useOpenRows } from "./reviewInfo";
import { useReviewPages } from "./reviewPages";

/** The tools that the member has reviewed, with what they wrote. */
export function ReviewedList() {
  const tools = useReviewPages("reviewed");
  const openRows = useOpenRows();
  return (
    <>
      <PagedList
        pages={tools}
        data={tools.rows}
        extraData={openRows.rows}
        hasEndMark
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <View style={styles.entry}>
            <View style={styles.tool}>
              <ProductInfo item={item} register />
            </View>
            <MyRating rating={item.rating ?? 0} starSize={12} />
            <FoldedReviews
              entry={item}
              isOpen={openRows.rows.has(index)}
              onOpen={() => openRows.open(index)}
            />
            <Ways entry={item} />
          </View>
        )}
      />
      {tools.isLoading && <Loading />}
    </>
  );
}

/** Links to other members' reviews of the product, and to a second review. */
function Ways({ entry }: { entry: ReviewItem }) {
  const navigation = useAppNavigation();
  const { id, status = 0, productRatingDtoList } = entry;
  const first = productRatingDtoList?.[0];
  const way = (text: string, event: "review_see_all" | "review_review_again", open: () => void) => (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.way, pressed && styles.pressed]}
      onPress={() => {
        onTrackEvent(eventNameObject[event], { category: "reviewed" });
        open();
      }}
    >
      <Text style={styles.wayText}>{text}</Text>
    </Pressable>
  );
  return (
    <View style={styles.ways}>
      {way(I18n.t("reviewed.see"), "review_see_all", () =>
        navigation.navigate("productReview", { fromReviewed: true, item: entry }),
      )}
      {first &&
        status < 3 &&
        way(I18n.t("myReview.again"), "review_review_again", () =>
          navigation.navigate("submitReview", { productId: id, rId: first.id }),
        )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { marginBottom: 10, padding: 16, backgroundColor: colors.ground },
  tool: { ...lines.below, paddingBottom: 12, marginBottom: 12 },
  ways: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    gap: 12,
    marginTop: 12,
  },
  way: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.primary,
  },
  pressed: { backgroundColor: colors.tint },
  wayText: { ...looks.label, ...looks.medium, color: colors.primary },
});
