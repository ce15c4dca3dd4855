import { memo, useState } from "react";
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
  /** Measured on the first card and the same for all, so that the list can scroll to its end at once. */
  const [height, setHeight] = useState<number>();
  return (
    <>
      <PagedList
        pages={pages}
        data={pages.rows}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={
          height === undefined
            ? undefined
            : (_products, index) => ({ index, length: height, offset: index * height })
        }
        renderItem={({ item }) => (
          <ProductCard
            product={item}
            actions={actions}
            showsPrice={showsProductPrices}
            height={height}
            onHeight={setHeight}
          />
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
  /** Products without a price keep an empty line for it, so that all cards are equally high. */
  showsPrice: boolean;
  height: number | undefined;
  onHeight: (height: number) => void;
}

const ProductCard = memo(function ProductCard(props: ProductCardProps) {
  const { product, actions, showsPrice, height, onHeight } = props;
  const price = (product.price ?? 0) === 0 ? false : toDecimal2(product.price);
  return (
    <View
      style={[styles.card, { height }]}
      onLayout={
        height === undefined ? (event) => onHeight(event.nativeEvent.layout.height) : undefined
      }
    >
      <View style={styles.product}>
        <RatedProduct item={product} isInList />
        {showsPrice && (
          <View style={styles.price}>
            {price !== false && (
              <Text style={looks.heading}>
                {moneyFormat(price)}
                <Text style={looks.hint}>{` ${product.priceUnit ?? ""}`}</Text>
              </Text>
            )}
          </View>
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
  price: { height: looks.heading.lineHeight, alignItems: "flex-end" },
});
