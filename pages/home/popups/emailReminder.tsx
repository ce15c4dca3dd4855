import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

interface EmailReminderProps {
  onUpdate: () => void;
  onLater: () => void;
}

/** Asks members in Brazil to bind an e-mail address to their account. */
export function EmailReminder({ onUpdate, onLater }: EmailReminderProps) {
  return (
    <PopupCard>
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("home.brEmailBindingTips.title")}
      </Text>
      <Text style={cardTexts.text}>{I18n.t("home.brEmailBindingTips.content")}</Text>
      <View style={styles.buttons}>
        <TouchableButton text={I18n.t("home.brEmailBindingTips.install_now")} onPress={onUpdate} />
        <TouchableButton
          type="transparentWithBorder"
          text={I18n.t("home.brEmailBindingTips.install_later")}
          onPress={onLater}
        />
      </View>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
});
