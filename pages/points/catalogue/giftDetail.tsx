import { useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import imageplaceholder from "#/assets/images/imageplaceholder.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Carousel } from "#/foundation/widgets/carousel";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { scaleSizeW } from "#/platform/screen";
import { useTextFit } from "#/platform/textFit";

import { picturesOf } from "./giftRows";
import { GiftTexts } from "./giftTexts";
import { RedeemButton } from "./redeemButton";

export function GiftDetail() {
  const navigation = useAppNavigation();
  const { item: row } = useRouteParams<"giftDetail">();
  const pictures = picturesOf(row.item);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("giftAndRedeem.gift_detail.title")} />
      <ScrollView style={styles.page}>
        {pictures.length > 0 ? (
          <Carousel
            pages={pictures.map((picture) => ({ picture }))}
            height={pictureHeight}
            mark="number"
          />
        ) : (
          <Image source={imageplaceholder} resizeMode="contain" style={styles.noPicture} />
        )}
        <View style={styles.section}>
          <GiftTexts row={row} isLarge />
        </View>
        <View style={styles.section}>
          <Text role="heading" style={looks.heading}>
            {I18n.t("giftAndRedeem.gift_detail.description")}
          </Text>
          {row.item.remark ? <Description text={row.item.remark} /> : null}
        </View>
        <Pressable
          role="button"
          style={styles.policy}
          onPress={() => navigation.navigate("clause", { type: "redeem" })}
        >
          <Text style={styles.policyText}>{I18n.t("giftAndRedeem.redeem_policy")}</Text>
          <Text aria-hidden style={styles.glyph}>
            {glyphs.policy}
          </Text>
        </Pressable>
      </ScrollView>
      <View style={globalStyleSheet.foot}>
        <RedeemButton row={row} text={I18n.t("giftAndRedeem.gift_detail.redeem_now")} />
      </View>
    </View>
  );
}

/** Cut to three lines until the member wants to read on. */
function Description({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  const { props, fits } = useTextFit(text, isWhole ? 0 : 3);
  return (
    <>
      <Text {...props} style={looks.body}>
        {text}
      </Text>
      {(isWhole || !fits) && (
        <Pressable role="button" style={styles.more} onPress={() => setWhole(!isWhole)}>
          <Text style={styles.moreText}>
            {I18n.t(isWhole ? "giftAndRedeem.gift_detail.hide" : "giftAndRedeem.gift_detail.more")}
          </Text>
          <Text aria-hidden style={styles.glyph}>
            {isWhole ? glyphs.up : glyphs.down}
          </Text>
        </Pressable>
      )}
    </>
  );
}

const pictureHeight = 260;

const styles = StyleSheet.create({
  page: { flex: 1 },
  noPicture: { width: scaleSizeW(375), height: scaleSizeW(pictureHeight) },
  section: { ...lines.below, padding: 16, gap: 8 },
  more: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 6,
    paddingHorizontal: 16,
  },
  moreText: { ...looks.label, color: colors.primary },
  glyph: { ...glyphLook(16), color: colors.primary },
  policy: {
    ...lines.below,
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
  },
  policyText: { ...looks.body, flex: 1 },
});
