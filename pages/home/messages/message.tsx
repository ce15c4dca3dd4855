import { View } from "react-native";

import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TabPages } from "#/foundation/widgets/topTabs";

import { inboxTabs } from "./inbox";
import { MessageTab } from "./messageTab";

/** The member's inbox: all messages, and a tab for each kind. */
export function Message() {
  const unread = useAppSelector(({ global }) => global.unreadList);
  const labels = I18n.t("message.types");
  const tabs = inboxTabs.map(({ count: name }, index) => {
    const label = labels[index] ?? "";
    return { name, text: (unread[name] ?? 0) > 0 ? `${label} (${unread[name]})` : label };
  });
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("message.title")} />
      <TabPages tabs={tabs}>
        {(name, isShown) => (
          <MessageTab index={tabs.findIndex((tab) => tab.name === name)} isShown={isShown} />
        )}
      </TabPages>
    </View>
  );
}
