import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { choiceOf, isComplete, nothingChosen } from "#/foundation/member/trades";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { KeyboardScroll } from "#/platform/keyboard";

import { ChoiceHeader } from "./choiceHeader";
import { ChoiceRow } from "./choiceRow";

/** Picks an industry and then its branch, or takes the name of one that is not listed. */
export function LevelSelect() {
  const navigation = useAppNavigation();
  const {
    id,
    title,
    array,
    tradeDetail,
    pName,
    popPage = "Register",
    callback,
  } = useRouteParams<"levelSelect">();
  const [choice, setChoice] = useState(() => choiceOf(array, tradeDetail));
  const { firstLevel, child, currentIsOther, otherInput } = choice;
  const branches = currentIsOther ? undefined : firstLevel?.item.child;

  const save = () => {
    const result = { ...choice, index: id, pName };
    callback?.(result);
    navigation.returnTo(popPage, result);
  };

  return (
    <View style={globalStyleSheet.container}>
      <ChoiceHeader
        title={title}
        canSave={isComplete(choice)}
        onBack={() => navigation.returnTo(popPage)}
        onSave={save}
      />
      <View style={styles.path}>
        {branches && (
          <Pressable
            role="button"
            style={styles.step}
            onPress={() => setChoice({ ...nothingChosen, otherInput })}
          >
            <Text style={looks.label}>{firstLevel?.item.description}</Text>
          </Pressable>
        )}
        <Text style={styles.prompt}>{I18n.t("select.please_select")}</Text>
      </View>
      <KeyboardScroll>
        {branches
          ? branches.map((item, index) => (
              <ChoiceRow
                key={item.id}
                label={item.description}
                isChosen={index === child?.index}
                onPress={() => setChoice({ ...choice, child: { index, item } })}
              />
            ))
          : array.map((item, index) => (
              <ChoiceRow
                key={item.description}
                label={item.description}
                isChosen={index === firstLevel?.index}
                leadsOn={item.child.length > 0}
                onPress={() =>
                  setChoice({
                    firstLevel: { index, item },
                    currentIsOther: item.child.length === 0,
                    otherInput,
                  })
                }
              />
            ))}
        {currentIsOther && (
          <TextInput
            value={otherInput}
            accessibilityLabel={I18n.t("select.please_input")}
            placeholder={I18n.t("select.please_input")}
            placeholderTextColor={colors.off}
            style={styles.input}
            onChangeText={(text) => setChoice({ ...choice, otherInput: text })}
          />
        )}
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  path: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: colors.paleGround,
  },
  step: { height: 44, justifyContent: "center" },
  prompt: { ...looks.label, color: colors.primary },
  input: {
    ...looks.body,
    margin: 16,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.frame,
  },
});
