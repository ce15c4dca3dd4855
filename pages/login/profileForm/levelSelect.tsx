import {
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { colorCodes } from "../../../common/looks/palettes";
import { I18n } from "../../../foundation/text/I18n";
import { Text, TextInput } from "../../../common/widgets/text";
import { KeyboardScroll } from "../../../platform/keyboard";
import { ChoiceHeader } from "./choiceHeader";
import { ChoiceRow } from "./choiceRow";
import {
  choiceOf,
  isComplete,
  nothingChosen,
  type Trade,
  type TradeChoice,
  type TradeDetail,
} from "../../../foundation/member/trades";

interface LevelSelectParams {
  id: number;
  title: string;
  array: readonly Trade[];
  tradeDetail?: Partial<TradeDetail>;
  pName: string;
  /** The form to return to. */
  popPage?: string;
  /** Hears the result before that form is back. */
  callback?: (result: TradeChoice & { index: number; pName: string }) => void;
}

/** Picks an industry and then its branch, or takes the name of one that is not listed. */
export function LevelSelect() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<{ levelSelect: LevelSelectParams }>>();
  const { id, title, array, tradeDetail, pName, popPage = "Register", callback } = params;
  const [choice, setChoice] = useState(() => choiceOf(array, tradeDetail));
  const { firstLevel, child, currentIsOther, otherInput } = choice;
  const branches = currentIsOther ? undefined : firstLevel?.item.child;

  const save = () => {
    const result = { ...choice, index: id, pName };
    callback?.(result);
    navigation.navigate(popPage, result);
  };

  return (
    <View style={globalStyleSheet.container}>
      <ChoiceHeader
        title={title}
        canSave={isComplete(choice)}
        onBack={() => navigation.navigate(popPage, { id })}
        onSave={save}
      />
      <View style={styles.path}>
        {branches && (
          <Pressable
            role="button"
            style={styles.step}
            onPress={() => setChoice({ ...nothingChosen, otherInput })}
          >
            <Text style={styles.trade}>{firstLevel?.item.description}</Text>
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
            placeholderTextColor={colorCodes.O}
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
    backgroundColor: colorCodes.P,
  },
  step: { height: 44, justifyContent: "center" },
  trade: { fontSize: 14 },
  prompt: { fontSize: 14, color: colorCodes.C },
  input: {
    margin: 16,
    minHeight: 48,
    paddingHorizontal: 12,
    fontSize: 15,
    borderWidth: 1,
    borderColor: colorCodes.I,
  },
});
