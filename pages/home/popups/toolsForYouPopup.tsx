import { Image, StyleSheet } from "react-native";

import toolsForYouRightTools from "#/assets/images/toolsForYouRightTools.png";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

interface ToolsForYouPopupProps {
  onStart: () => void;
  onClose: () => void;
}

/** Invites to the search for the right tool while a campaign rewards it. */
export function ToolsForYouPopup({ onStart, onClose }: ToolsForYouPopupProps) {
  return (
    <PopupCard onClose={onClose}>
      <Image source={toolsForYouRightTools} style={styles.picture} />
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("toolsForYou.popup.title")}
      </Text>
      <Text style={cardTexts.text}>{I18n.t("toolsForYou.popup.content")}</Text>
      <TouchableButton text={I18n.t("toolsForYou.popup.start")} onPress={onStart} />
    </PopupCard>
  );
}

const styles = StyleSheet.create({ picture: { width: 106, height: 102, alignSelf: "center" } });
