import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

interface LoginNoticeProps {
  /** Members keep their accounts and need not register again. */
  keptAccounts: boolean;
  onClose: () => void;
}

/** Tells existing members that they log in at a new service. */
export function LoginNotice({ keptAccounts, onClose }: LoginNoticeProps) {
  const notice = keptAccounts ? "binding.notice_br" : "binding.notice";
  return (
    <TavikModal
      visible
      footer={() => (
        <View style={styles.button}>
          <TouchableButton text={I18n.t("newTCAndPP.confirm")} onPress={onClose} />
        </View>
      )}
      onClose={onClose}
      onBack={onClose}
    >
      <Text style={styles.sign}>{glyphs.notice}</Text>
      <Text role="heading" style={styles.title}>
        {I18n.t(`${notice}.title`)}
      </Text>
      <View style={styles.body}>
        <Text style={looks.label}>{I18n.t(`${notice}.content`)}</Text>
        {!keptAccounts && <Text style={looks.label}>{I18n.t("binding.notice.tips")}</Text>}
      </View>
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  sign: {
    ...glyphLook(70),
    paddingTop: 24,
    textAlign: "center",
    color: colors.primary,
  },
  title: { ...looks.heading, textAlign: "center", paddingHorizontal: 20, paddingTop: 20 },
  body: { paddingHorizontal: 24, paddingTop: 16, gap: 12 },
  button: { padding: 24 },
});
