import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import type { AppLanguage } from "#/common/text/languages";
import { Text } from "#/common/widgets/text";
import { useReply } from "#/foundation/api/useReply";
import { useMemberTraits } from "#/foundation/member/traits";
import { replaceStack } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { currentAppLanguageList, languageNames } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { loadLanguage, setLanguage } from "#/foundation/text/language";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

const threeLanguages: readonly AppLanguage[] = ["en", "fr", "ar"];

/** The choice of the language in which the app speaks. */
export function LanguageSelect() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { offersThreeLanguages } = useMemberTraits();
  const [chosen, setChosen] = useState(I18n.locale);
  const languages = offersThreeLanguages ? threeLanguages : currentAppLanguageList;

  // Waits for the texts: without them the home page would show in English.
  const change = useReply({
    ask: async (code?: AppLanguage) => code && loadLanguage(code),
    onReply: (_texts, code) => {
      if (!navigation.isFocused()) return;
      if (code) {
        setLanguage(code);
        dispatch(appActions.setAppLanguage(code));
      }
      // Closes all other pages, which would stay in the old language.
      replaceStack(navigation, () => [{ name: "HomePage" }]);
    },
    failureText: I18n.t("common.network_error"),
  });

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle
        title={I18n.t("setting.language")}
        save
        onPressSave={() => {
          // A keyboard can press this again while the texts load. The new choice then replaces the old one.
          change.end();
          change.send(languages.find((code) => code === chosen));
        }}
      />
      <ScrollView role="radiogroup">
        {languages.map((code) => (
          <Pressable
            key={code}
            role="radio"
            aria-checked={code === chosen}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => setChosen(code)}
          >
            <Text style={styles.name}>{languageNames[code]}</Text>
            {code === chosen && <Text style={styles.mark}>{glyphs.check}</Text>}
          </Pressable>
        ))}
      </ScrollView>
      {change.isWaiting && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    minHeight: touchHeight(50),
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: colors.tint },
  name: { ...looks.body, flex: 1 },
  mark: { ...glyphLook(18), color: colors.primary },
});
