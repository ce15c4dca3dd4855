import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { I18n } from "../text/I18n";

/** Why a member gets a reward. */
export function getTriggerEvent(event: string): string {
  switch (event) {
    case "CONSUMER_REGISTER_PRODUCT":
      return I18n.t("registration.trigger_register_product");
    case "CONSUMER_UPLOAD_INVOICE":
      return I18n.t("registration.trigger_register_upload");
    default:
      return "";
  }
}

export function getWarrantyTypeSingle(rewardType: string): string {
  switch (rewardType) {
    case "CASH_REWARD":
      return I18n.t("registration.cash_reward");
    case "POINTS_REWARD":
      return I18n.t("registration.points_reward");
    case "EXTENDED_WARRANTY":
      return I18n.t("registration.extended_warranty");
    default:
      return "";
  }
}

/** Names of several rewards, joined by commas in the argument. */
export function getWarrantyType(rewardTypes: string): string[] {
  return [...new Set(rewardTypes.split(",").map(getWarrantyTypeSingle).filter(Boolean))];
}

/** The note below campaigns that some members earn more. */
export function membershipCampaignTips() {
  return (
    <View style={styles.row}>
      <Text style={styles.icon}>{glyphs.alert}</Text>
      <Text style={styles.text}>{I18n.t("common.membershipCampaignTips")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: scaleSizeW(6), alignItems: "flex-start" },
  icon: { ...glyphLook(14), lineHeight: looks.hint.lineHeight, color: colors.quietText },
  text: { ...looks.hint, fontFamily: "TavikSans-Light", flex: 1, color: colors.quietText },
});
