import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { ProductInfo } from "#/foundation/products/productInfo";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";

import { useReviewPages } from "./reviewPages";

/** The tools that the member has yet to review. */
export function ToReviewList({ onCount }: { onCount: (count: number) => void }) {
  const tools = useReviewPages("toReview", onCount);
  return (
    <>
      <PagedList
        pages={tools}
        data={tools.rows}
        hasEndMark
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View style={styles.tool}>
            <ProductInfo item={item} register review />
          </View>
        )}
      />
      {tools.isLoading && <Loading />}
    </>
  );
}

const styles = StyleSheet.create({
  tool: { marginBottom: 10, padding: 16, backgroundColor: colors.ground },
});
