import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import type { CatalogueProduct } from "#/foundation/api/catalogue";
import type { usePages } from "#/foundation/api/usePages";
import { moneyFormat, toDecimal2 } from "#/foundation/format/numbers";
import { useMemberTraits } from "#/foundation/member/traits";
import { type ProductAction, ProductActions } from "#/foundation/products/productActions";
import { RatedProduct } from "#/foundation/products/ratedProduct";
import { useProductPages } from "#/foundation/products/useProductPages";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";

import type { ProductChoice } from "./productTabs";

interface ProductListProps {
  pages: ReturnType<typeof usePages<CatalogueProduct, ProductChoice>>;
}

/** The products of one tab or search. When the list goes, so do the requests that its cards have started. */
export function ProductList({ pages }: ProductListProps) {
  const { showsProductPrices } = useMemberTraits();
  const { actions, isWaiting } = useProductPages({
    labels: { details: "myTools.details", video: "myTools.video", reviews: "productReview.title" },
    onPress: (page) =>
      onTrackEvent(eventNameObject[events[page]], { category: "productCatalogue" }),
  });
  return (
    <>
      <PagedList
        pages={pages}
        data={pages.rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ProductCard product={item} actions={actions} showsPrice={showsProductPrices} />
        )}
        showsVerticalScrollIndicator={false}
        hasEndMark
        windowSize={7}
        style={styles.list}
      />
      {isWaiting && <Loading />}
    </>
  );
}

const events = {
  details: "catalogue_details",
  video: "catalogue_video",
  reviews: "catalogue_review",
} as const;

interface ProductCardProps {
  product: CatalogueProduct;
  actions: readonly ProductAction<CatalogueProduct>[];
  showsPrice: boolean;
}

const ProductCard = memo(function ProductCard(props: ProductCardProps) {
  const { product, actions, showsPrice } = props;
  const price = showsPrice && (product.price ?? 0) !== 0 && toDecimal2(product.price);
  return (
    <View style={styles.card}>
      <View style={styles.product}>
        <RatedProduct item={product} isInList />
        {price !== false && (
          <Text style={styles.price}>
            {moneyFormat(price)}
            <Text style={looks.hint}>{` ${product.priceUnit ?? ""}`}</Text>
          </Text>
        )}
      </View>
      <ProductActions item={product} actions={actions} />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { backgroundColor: colors.band },
  card: { borderBottomWidth: 10, borderBottomColor: colors.band, backgroundColor: colors.ground },
  product: { ...lines.below, paddingHorizontal: 16, paddingVertical: 8 },
  price: { ...looks.heading, alignSelf: "flex-end" },
});
