import { StyleSheet, View } from "react-native";

import { lines } from "#/common/looks/lines";
import { type ReviewItem, reviewApi } from "#/foundation/api/reviews";
import { usePages } from "#/foundation/api/usePages";
import type { ProductReviewParams } from "#/foundation/navigation/params/catalogue";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { RatedProduct } from "#/foundation/products/ratedProduct";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { useOpenRows } from "../reviews/reviewInfo";
import { ReviewEntry } from "./reviewEntry";
import { useLikes } from "./useLikes";

/** What members in the same country say of a product. */
export function ProductReview() {
  const navigation = useAppNavigation();
  const params = useRouteParams<"productReview">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("productReview.title")} />
      <Reviews key={params.item.productName} {...params} />
      {params.fromReviewed && (
        <View style={globalStyleSheet.foot}>
          <TouchableButton
            text={I18n.t("productReview.check")}
            onPress={() => navigation.navigate("productCatalogue")}
          />
        </View>
      )}
    </View>
  );
}

function Reviews({ item }: ProductReviewParams) {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const reviews = usePages<ReviewItem>({
    load: async (_choice, page) => {
      const { productName = "" } = item;
      const query = { page, productName, perPage: 10, country: country ?? "" };
      const { content, totalElements } = (await reviewApi.getProductReview(query)).data.data;
      return { rows: content, total: totalElements ?? undefined };
    },
    keyOf: ({ id }) => id,
    isSilent: true,
  });
  const openRows = useOpenRows();
  const like = useLikes((entry) =>
    reviews.changeRows((rows) => rows.map((row) => (row.id === entry.id ? entry : row))),
  );
  // Each review also holds the rating of its product and how many have rated it.
  const [{ productRating: rating, reviews: count } = {}] = reviews.rows;
  return (
    <>
      <View style={styles.product}>
        <RatedProduct item={{ ...item, rating, reviews: count }} />
      </View>
      <PagedList
        pages={reviews}
        data={reviews.rows}
        extraData={openRows.rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: entry, index }) => (
          <ReviewEntry
            entry={entry}
            isOpen={openRows.rows.has(index)}
            onOpen={() => openRows.open(index)}
            onLike={() => like(entry)}
          />
        )}
        showsVerticalScrollIndicator={false}
        emptyText={I18n.t("myTools.no_reviews")}
        hasEndMark
      />
      {reviews.isLoading && <Loading />}
    </>
  );
}

const styles = StyleSheet.create({
  product: { ...lines.below, paddingHorizontal: 16, paddingVertical: 8 },
});
