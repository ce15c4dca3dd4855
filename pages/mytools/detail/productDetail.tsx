import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { MatchingProduct } from "#/foundation/api/products";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { moneyFormat, toDecimal2 } from "#/foundation/format/numbers";
import { useMemberTraits } from "#/foundation/member/traits";
import type { ProductModel } from "#/foundation/navigation/params/mytools";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TabPages } from "#/foundation/widgets/topTabs";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { useRepairFeatures } from "../repairs";
import { loadDetails } from "./loadDetails";
import { ProductHistory } from "./productHistory";
import { ProductInformation } from "./productInformation";

/** All about a model and, when it is opened from the member's list, about the member's own tool. */
export function ProductDetail() {
  const navigation = useAppNavigation();
  const { toolData, toolsForYouId } = useRouteParams<"productDetail">();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const { showsProgress } = useRepairFeatures();
  const { productName = "", baretoolNum } = toolData;
  // Kept when one of them is opened, since the member may want to see the others, too.
  const [matching, setMatching] = useState<readonly MatchingProduct[]>([]);
  const {
    reply: details,
    isWaiting,
    failure,
    askAgain,
  } = useReply({
    about: baretoolNum && country ? { baretoolNum, country, toolsForYouId } : undefined,
    ask: loadDetails,
    onReply: (loaded) => loaded.matching && setMatching(loaded.matching),
    isSilent: true,
  });
  const isLoading = useTimeLimit(isWaiting);

  const information = (
    <ProductInformation
      productName={productName}
      details={details}
      matching={matching}
      failure={failure}
      onRetry={askAgain}
    />
  );
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("productDetail.title")} />
      {/* A key for each product, so that its page starts at the top. */}
      <View key={baretoolNum} style={styles.page}>
        <Product model={toolData} price={details?.price} />
        {showsProgress && "purchaseDate" in toolData ? (
          <TabPages
            tabs={[
              { name: "information", text: I18n.t("productDetail.information") },
              { name: "history", text: I18n.t("productDetail.history") },
            ]}
          >
            {(name) => (name === "history" ? <ProductHistory tool={toolData} /> : information)}
          </TabPages>
        ) : (
          <View style={styles.information}>{information}</View>
        )}
        {isLoading && <Loading />}
      </View>
      <View style={globalStyleSheet.foot}>
        <TouchableButton
          text={I18n.t("productDetail.goToHomePage")}
          onPress={() => navigation.navigate("Home")}
        />
      </View>
    </View>
  );
}

function Product({ model, price }: { model: ProductModel; price?: number | null }) {
  const { showsProductPrices } = useMemberTraits();
  const unit = useAppSelector(({ common }) => common.currentCountryInfo.atr3);
  const amount = showsProductPrices && (price ?? 0) !== 0 ? toDecimal2(price) : false;
  return (
    <View style={styles.product}>
      <Text style={styles.name}>{model.productName}</Text>
      <Text style={styles.name}>{model.segmentName}</Text>
      {amount !== false && (
        <Text style={styles.price}>
          {moneyFormat(amount)}
          <Text style={looks.label}>{` ${unit ?? ""}`}</Text>
        </Text>
      )}
      {model.productImage ? (
        <Image
          source={{ uri: model.productImage }}
          accessibilityLabel={model.productName}
          resizeMode="contain"
          style={styles.picture}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  product: { paddingHorizontal: scaleSizeW(15), paddingTop: 16, paddingBottom: 8 },
  name: { ...looks.heading, color: colors.quietText },
  price: { ...looks.title, textAlign: "right" },
  picture: { width: scaleSizeW(345), height: scaleSizeH(220) },
  information: { ...lines.above, flex: 1 },
});
