import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import type { CatalogueProduct } from "#/foundation/api/catalogue";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { useReply } from "#/foundation/api/useReply";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useProductPages } from "#/foundation/products/useProductPages";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { isPage } from "#/platform/links/contract";

import { CouponCard } from "./couponCard";
import { type Answers, type Application, measureOf } from "./journey";
import { type Coupon, loadDealersPage, loadRecommendations } from "./recommendations";
import { ToolRow } from "./toolRow";
import { track } from "./track";

const events = eventNameObject.tools_for_you.hitTools;
const pageEvents = {
  details: events.turnToDetail,
  video: events.turnToVideo,
  reviews: events.turnToReview,
};

interface ToolsStepProps {
  answers: Answers & { application: Application };
  country: string;
  /** Gets the address of the page that tells where tools are sold. */
  onDealers: (page: string) => void;
  onRestart: () => void;
}

/** The tools that fit, and the ways to buy them. */
export function ToolsStep({ answers, country, onDealers, onRestart }: ToolsStepProps) {
  const navigation = useAppNavigation();
  const { reply: dealers = "" } = useReply({
    about: country,
    ask: loadDealersPage,
    isSilent: true,
  });
  const [coupon, setCoupon] = useState<Coupon>();

  const pages = usePages({
    choice: { sortAsc: true },
    load: async ({ sortAsc }) => singlePage(await loadRecommendations(answers, country, sortAsc)),
    keyOf: ({ id }) => id,
    keepsRows: true,
    isSilent: true,
  });
  const { sortAsc } = pages.choice;
  const sort = () => {
    track(events.sort, sortAsc ? "DESC" : "ASC");
    pages.choose({ sortAsc: !sortAsc });
  };

  const { actions, isWaiting } = useProductPages({
    labels: {
      details: "toolsForYou.hitTools.details",
      video: "toolsForYou.hitTools.video",
      reviews: "toolsForYou.hitTools.review",
    },
    isRecommended: true,
    onPress: (page, { productName }) => track(pageEvents[page], productName),
  });

  const findDealers = async () => {
    const address = isPage(dealers) ? dealers : await loadDealersPage(country);
    if (!isPage(address)) throw new Error("The country has no page with its dealers.");
    return address;
  };
  const showOffer = ({ productName }: CatalogueProduct, offer: Coupon | string) => {
    if (typeof offer === "string") {
      track(events.click_hitTool_buyNow_to_dealer_locator, productName);
      onDealers(offer);
    } else {
      track(events.click_hitTool_buyNow_to_coupon, productName);
      setCoupon(offer);
    }
  };

  const hasLoaded = pages.isKnown || pages.rows.length > 0;
  const measure = measureOf(answers.application);
  return (
    <>
      <PagedList
        pages={pages}
        data={pages.rows}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        ListHeaderComponent={
          hasLoaded ? (
            <View style={styles.header}>
              <Text role="heading" style={looks.heading}>
                {I18n.t("toolsForYou.hitTools.title")}
              </Text>
              <View style={styles.facts}>
                <Text style={styles.count}>
                  {`${pages.rows.length} ${I18n.t("toolsForYou.hitTools.countDesc")}`}
                </Text>
                {measure && <SortButton measure={measure} isUp={sortAsc} onPress={sort} />}
              </View>
            </View>
          ) : null
        }
        renderItem={({ item }) => (
          <ToolRow tool={item} actions={actions} findDealers={findDealers} onOffer={showOffer} />
        )}
      />
      {/* A list that failed has a button of the same name, which keeps the answers. */}
      {!pages.failure && (
        <View style={globalStyleSheet.foot}>
          <TouchableButton
            text={I18n.t("common.tryAgain")}
            type={ButtonType.TRANSPARENT_WITH_BORDER}
            onPress={onRestart}
          />
        </View>
      )}
      {coupon && (
        <CouponCard
          coupon={coupon}
          onClose={() => setCoupon(undefined)}
          onBuy={() => {
            track(events.click_coupon_buyNow, coupon.couponName);
            setCoupon(undefined);
            navigation.navigate("availableSellers", { id: coupon.id });
          }}
        />
      )}
      {(pages.isLoading || isWaiting) && <Loading />}
    </>
  );
}

interface SortButtonProps {
  measure: TextKey;
  /** The smallest tool comes first. */
  isUp: boolean;
  onPress: () => void;
}

const SortButton = ({ measure, isUp, onPress }: SortButtonProps) => (
  <Pressable role="button" style={styles.sort} onPress={onPress}>
    <Text style={styles.sortText}>
      {I18n.t("toolsForYou.hitTools.sortBy", { category: I18n.t(measure) })}
    </Text>
    <Text aria-hidden style={[styles.arrow, !isUp && styles.turned]}>
      {glyphs.sortArrow}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  list: { backgroundColor: colors.band },
  header: { padding: 16, paddingBottom: 0, backgroundColor: colors.ground },
  facts: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  count: { ...looks.label, color: colors.quietText },
  sort: { minHeight: 44, flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6 },
  sortText: { ...looks.label, flexShrink: 1, color: colors.primary, textAlign: "right" },
  arrow: { ...glyphLook(16), color: colors.primary },
  turned: { transform: [{ rotate: "180deg" }] },
});
