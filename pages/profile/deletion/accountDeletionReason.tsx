import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { useReply } from "#/foundation/api/useReply";
import { preventDoubleClick } from "#/foundation/feedback/clickGuard";
import { showDeletionResult } from "#/foundation/member/accountDeletion";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { ciamType } from "#/foundation/settings/constants";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { keyboard, KeyboardScroll } from "#/platform/keyboard";
import { scaleSizeW } from "#/platform/screen";

import { keepsIdentityAccount, reasonsFor } from "./deletionRules";
import { requestDeletion } from "./requestDeletion";

const longestReason = 250;

/** Asks why the member leaves, and deletes the account here or has the identity service do it. */
export function AccountDeletionReason() {
  const navigation = useAppNavigation();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const reasons = reasonsFor(member);
  const [chosen, setChosen] = useState(reasons[0]);
  const [text, setText] = useState("");
  const fields = useFieldFocus<"reason">();

  const deletion = useReply({
    ask: (memberId: number) => requestDeletion(memberId, text),
    onReply: (result) => showDeletionResult(navigation, result),
    onFailure: () => {
      // If the login has ended, another page is open and has told the member why.
      if (navigation.isFocused()) showDeletionResult(navigation, "failed");
    },
    holdsEverything: true,
  });

  const submit = () => {
    keyboard.hide();
    if (!member || !chosen) return;
    if (!text) return fields.ask("reason", I18n.t("userDelete.reasonPlaceholder"));
    showAlert({
      message: I18n.t("userDelete.deleteConfirm"),
      buttons: [
        { text: I18n.t("common.cancel"), cancel: true },
        {
          text: I18n.t("common.confirm"),
          onPress: () => {
            if (keepsIdentityAccount(chosen)) deletion.send(member.id);
            else
              navigation.navigate("ciam", { type: ciamType.DELETE_ACCOUNT, openId: member.openId });
          },
        },
      ],
    });
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("accountDeletion.title")} />
      <KeyboardScroll ref={fields.form} contentContainerStyle={styles.page}>
        <Text style={styles.question}>{I18n.t("userDelete.deleteAccountQuestionTitle")}</Text>
        <Divider />
        <View role="radiogroup">
          {reasons.map((reason) => (
            <CheckBox
              key={reason}
              text={I18n.t(reason)}
              selected={reason === chosen}
              onSelect={() => {
                keyboard.hide();
                setChosen(reason);
              }}
            />
          ))}
        </View>
        <View style={styles.form}>
          <TextInput
            ref={fields.refOf("reason")}
            multiline
            maxLength={longestReason}
            placeholder={I18n.t("userDelete.reasonPlaceholder")}
            placeholderTextColor={colors.off}
            accessibilityLabel={I18n.t("userDelete.reasonPlaceholder")}
            value={text}
            style={styles.input}
            onChangeText={setText}
          />
          <TouchableButton
            text={I18n.t("myTools.submit_review_button")}
            onPress={() => preventDoubleClick(submit)}
          />
          <TouchableButton
            type="transparentWithBorder"
            text={I18n.t("userDelete.backToSetting")}
            onPress={() => navigation.navigate("Setting")}
          />
        </View>
      </KeyboardScroll>
    </View>
  );
}

interface CheckBoxProps {
  text: string;
  selected: boolean;
  onSelect: () => void;
}

const CheckBox = ({ text, selected, onSelect }: CheckBoxProps) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    style={({ pressed }) => [styles.reason, pressed && styles.pressed]}
    onPress={onSelect}
  >
    <Text style={styles.text}>{text}</Text>
    <View style={[styles.box, selected && styles.selected]}>
      <Text style={styles.tick}>{glyphs.tick}</Text>
    </View>
  </Pressable>
);

const side = scaleSizeW(22);

const styles = StyleSheet.create({
  // As high as the screen, so that a touch on its empty part closes the keyboard.
  page: { flexGrow: 1, paddingBottom: 32 },
  question: { ...looks.body, padding: 16 },
  reason: {
    ...lines.below,
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  pressed: { backgroundColor: colors.tint },
  text: { ...looks.label, flex: 1 },
  box: {
    width: side,
    height: side,
    borderRadius: scaleSizeW(18),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#D4D7DA",
  },
  selected: { backgroundColor: colors.primary },
  tick: { ...glyphLook(12, "iconfont"), color: colors.onDark },
  form: { padding: 16, gap: 12 },
  input: {
    ...looks.body,
    minHeight: 110,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.frame,
    textAlignVertical: "top",
  },
});
