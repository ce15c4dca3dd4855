import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { looks } from "../../../common/looks/text";
import { I18n } from "../../../foundation/text/I18n";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { Text } from "../../../common/widgets/text";
import { scaleSizeW } from "../../../platform/screen";
import { inboxTabs } from "./inbox";
import { MessageTab } from "./messageTab";

/** The member's inbox: all messages, and a tab for each kind. */
export function Message() {
  const unread = useAppSelector(({ global }) => global.unreadList);
  const [chosen, setChosen] = useState(0);
  const [opened, setOpened] = useState<readonly number[]>([0]);

  const choose = (index: number) => {
    setChosen(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("message.title")} />
      <View style={lines.below}>
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
        >
          {I18n.t("message.types").map((label, index) => {
            const isChosen = index === chosen;
            const tab = inboxTabs[index];
            const count = tab && unread[tab.count];
            return (
              <Pressable
                key={index}
                role="tab"
                aria-selected={isChosen}
                style={[styles.tab, isChosen && styles.chosen]}
                onPress={() => choose(index)}
              >
                <Text style={[styles.label, isChosen && styles.chosenLabel]}>
                  {count ? `${label} (${count})` : label}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
      {opened.map((index) => (
        <View key={index} style={index === chosen ? styles.page : styles.hidden}>
          <MessageTab index={index} isShown={index === chosen} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    minHeight: 48,
    paddingHorizontal: scaleSizeW(12),
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 3,
    borderBottomColor: "transparent",
  },
  chosen: { borderBottomColor: colors.primary },
  label: { ...looks.label, color: colors.quietText },
  chosenLabel: { ...looks.bold, color: colors.primary },
  page: { flex: 1 },
  hidden: { display: "none" },
});
