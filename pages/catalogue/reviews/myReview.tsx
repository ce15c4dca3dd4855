import { ScrollView, StyleSheet, View } from "react-native";

import { lines } from "#/common/looks/lines";
import { reviewApi } from "#/foundation/api/reviews";
import { useReply } from "#/foundation/api/useReply";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { ProductInfo } from "#/foundation/products/productInfo";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { NoRows } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { MyRating } from "./myRating";
import { ReviewInfo } from "./reviewInfo";

/** What the member wrote about one of their tools. */
export function MyReview() {
  const navigation = useAppNavigation();
  const { productId } = useRouteParams<"myReview">();
  const review = useReply({ about: productId, ask: reviewApi.getCommentDetail });
  const entry = review.reply?.data.data ?? undefined;
  const { status = 0, productRatingDtoList } = entry ?? {};
  const [first, second] = productRatingDtoList ?? [];
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("myReview.title")} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.page}>
        {entry && (
          <>
            <View style={styles.tool}>
              <ProductInfo item={entry} registerDate />
            </View>
            <MyRating rating={entry.rating ?? 0} starSize={12} />
          </>
        )}
        {!entry && !review.isWaiting && (
          <NoRows failure={review.failure} onRetry={review.askAgain} />
        )}
        {first && <ReviewInfo review={first} reviewCount="first" />}
        {status > 3 && second && <ReviewInfo review={second} reviewCount="second" />}
      </ScrollView>
      {entry && first && status <= 3 && (
        <TouchableButton
          text={I18n.t("myReview.again")}
          onPress={() =>
            navigation.navigate("submitReview", { productId: entry.id, rId: first.id })
          }
        />
      )}
      {review.isWaiting && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  page: { paddingHorizontal: 16, paddingBottom: 32 },
  tool: { ...lines.below, paddingVertical: 16, marginBottom: 16 },
});
