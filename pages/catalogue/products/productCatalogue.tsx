import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { useBackAction } from "#/common/navigation/useBackAction";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { catalogueApi } from "#/foundation/api/catalogue";
import { textsOf } from "#/foundation/api/lists";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { PointCatalogue } from "#/foundation/campaigns/pointCatalogue";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { DrawerTabs } from "#/foundation/widgets/drawerTabs";
import { Loading } from "#/foundation/widgets/loading";
import { SearchSheet } from "#/foundation/widgets/searchSheet";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { ProductList } from "./productList";
import { firstChoice, productQuery, productTabs } from "./productTabs";

/** What the maker sells in the member's country. */
export function ProductCatalogue() {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const [isSearching, setSearching] = useState(false);
  const names = useReply({ about: country, ask: loadNames, isSilent: true });
  const [segments, setSegments] = useState<readonly string[]>();
  useReply({
    about: country,
    ask: loadSegments,
    onReply: setSegments,
    onFailure: () => setSegments((known = []) => known),
  });
  // Don't wait long for the segments: the fixed tabs work without them.
  const isWaitingForSegments = useTimeLimit(!segments);

  const products = usePages({
    choice: firstChoice(),
    load: async (choice) => {
      const { data } = await catalogueApi.getProductList(productQuery(choice, country ?? ""));
      return singlePage(data.data.content);
    },
    keyOf: ({ id }) => id,
    isShown: !isWaitingForSegments,
    isSilent: true,
  });
  const { tab, search } = products.choice;
  const isLoading = products.isLoading || isWaitingForSegments;

  const openSearch = () => {
    setSearching(true);
    names.askIfUnknown();
  };
  const chooseTab = (chosen: string) => {
    onTrackEvent(eventNameObject.catalogue_segments, { category: "productCatalogue" });
    products.choose({ tab: chosen });
  };
  const find = (text: string) => {
    onTrackEvent(eventNameObject.catalogue_search_item, {
      category: "productCatalogue",
      screenName: text,
    });
    // A search for the open tab's own name would change nothing.
    if (search || text !== tab) products.choose({ search: text });
  };
  const clearSearch = () => products.choose({ search: "" });
  useBackAction(search ? clearSearch : undefined);

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t("productCatalogue.title")}
        search={I18n.t("myTools.segment_product_name")}
        onPressSearch={openSearch}
        onSearch={search !== ""}
        clearSearch={clearSearch}
      />
      {!isLoading && <PointCatalogue />}
      {!isWaitingForSegments && (
        <DrawerTabs
          tabs={productTabs(segments ?? [])}
          chosen={tab}
          onChoose={chooseTab}
          search={search ? { text: search, onClear: clearSearch } : undefined}
        />
      )}
      <View style={styles.list}>
        {/* A key for each choice, so that its list starts at the top. */}
        {!isWaitingForSegments && <ProductList key={`${tab}/${search}`} pages={products} />}
        {isLoading && <Loading />}
      </View>
      <SearchSheet
        visible={isSearching}
        names={names.reply ?? []}
        isWaiting={names.isWaiting}
        failure={names.failure}
        onRetry={names.askAgain}
        onClose={() => setSearching(false)}
        onChoose={find}
      />
    </View>
  );
}

const loadNames = async (country: string) =>
  textsOf((await catalogueApi.getProductNameAndSegmentName(country)).data.data);

const loadSegments = async (country: string) =>
  textsOf((await catalogueApi.getRoughSegment(country)).data.data);

const styles = StyleSheet.create({ list: { flex: 1 } });
