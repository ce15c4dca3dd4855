import { Image, StyleSheet } from "react-native";

import allUUserRemove from "#/assets/images/allUUserRemove.png";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

/** Tells a member who has asked for the account's deletion that it is under way. */
export function DeletionPending({ onClose }: { onClose: () => void }) {
  return (
    <PopupCard onClose={onClose}>
      <Image source={allUUserRemove} style={styles.picture} />
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("userDelete.deleteTitle")}
      </Text>
      <Text style={cardTexts.text}>{I18n.t("errorCode.A10030")}</Text>
      <TouchableButton text={I18n.t("common.ok")} onPress={onClose} />
    </PopupCard>
  );
}

const styles = StyleSheet.create({ picture: { width: 70, height: 70, alignSelf: "center" } });
