import { StyleSheet } from "react-native";

import { PopupCard } from "../../../foundation/overlays/popupCard";
import { colors } from "../../../common/looks/colors";
import { I18n } from "../../../foundation/text/I18n";
import { Text } from "../../../common/widgets/text";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";

interface ToolsForYouPopupProps {
  onStart: () => void;
  onClose: () => void;
}

/** Invites to the search for the right tool while a campaign rewards it. */
export function ToolsForYouPopup({ onStart, onClose }: ToolsForYouPopupProps) {
  return (
    <PopupCard onClose={onClose}>
      <Text role="heading" style={styles.title}>
        {I18n.t("toolsForYou.popup.title")}
      </Text>
      <Text style={styles.text}>{I18n.t("toolsForYou.popup.content")}</Text>
      <TouchableButton text={I18n.t("toolsForYou.popup.start")} onPress={onStart} />
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: "TavikSans-Bold", fontSize: 18, lineHeight: 25, textAlign: "center" },
  text: { color: colors.quietText, fontSize: 15, lineHeight: 22, textAlign: "center" },
});
