import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { eventNameObject } from "../analytics/eventNames";
import { onTrackEvent } from "../analytics/tealium";
import { useAppNavigation } from "../navigation/useAppNavigation";
import { I18n } from "../text/I18n";
import { ButtonType, TouchableButton } from "../widgets/touchableButton";
import { ProductPicture } from "./productPicture";

/** A registered product, as far as it is known yet. */
export interface ProductSummary {
  id?: number | string;
  imgUrl?: string | null;
  segmentName?: string | null;
  productName?: string;
  serialNum?: string;
  /** As a text to show, like the date of registration. */
  manufacturingDate?: string | null;
  registerBy?: string;
  registerDate?: string;
}

interface ProductInfoProps {
  item: ProductSummary;
  /** Adds who registered it, and when. */
  register?: boolean;
  /** Adds to that line the button that leads to the first review. */
  review?: boolean;
  /** Adds a line with the date of registration. */
  registerDate?: boolean;
  showManufacturingDate?: boolean;
}

/** A short summary of a registered product, for lists and for pages about it. */
export const ProductInfo = memo(function ProductInfo(props: ProductInfoProps) {
  const { item, register, review, registerDate, showManufacturingDate = true } = props;
  const { manufacturingDate } = item;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {item.imgUrl ? (
          <ProductPicture address={item.imgUrl} quality={20} isInList style={styles.box} />
        ) : (
          <View style={styles.box} />
        )}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.fact}>
            {item.segmentName}
          </Text>
          {/* Many models differ only in the last letters of their names. */}
          <Text numberOfLines={2} style={looks.heading}>
            {item.productName}
          </Text>
          <Text style={styles.fact}>{I18n.t("myTools.sn_prop") + (item.serialNum ?? "")}</Text>
          {showManufacturingDate && manufacturingDate ? (
            <Text style={styles.fact}>
              {`${I18n.t("registration.manufacturingDate")}:${manufacturingDate}`}
            </Text>
          ) : null}
        </View>
      </View>
      {register && (
        <View style={styles.row}>
          <Text style={styles.registration}>
            {`${I18n.t("myTools.register_person")}: ${item.registerBy ?? ""} | ${item.registerDate ?? ""}`}
          </Text>
          {review && item.id !== undefined && <ReviewButton productId={item.id} />}
        </View>
      )}
      {registerDate && (
        <Text style={styles.registration}>
          {`${I18n.t("myTools.registration_date")} : ${item.registerDate ?? ""}`}
        </Text>
      )}
    </View>
  );
});

function ReviewButton({ productId }: { productId: number | string }) {
  const navigation = useAppNavigation();
  return (
    <TouchableButton
      text={I18n.t("myTools.review_text")}
      type={ButtonType.TRANSPARENT_WITH_BORDER}
      style={styles.review}
      textStyle={looks.label}
      onPress={() => {
        onTrackEvent(eventNameObject.review_review_button, { category: "toReview" });
        navigation.navigate("submitReview", { productId });
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  box: { width: scaleSizeW(75), height: scaleSizeW(75) },
  texts: { flex: 1 },
  fact: { ...looks.label, color: colors.quietText },
  registration: { ...looks.hint, flex: 1, color: colors.quietText },
  review: { width: "auto", minWidth: 88, paddingHorizontal: 12 },
});
