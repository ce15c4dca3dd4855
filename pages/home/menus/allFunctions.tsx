import { ScrollView, View } from "react-native";

import { eventCategoryObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { wrapForCheckingAvailablity } from "#/foundation/member/features";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { type AppFunction, functionsOf } from "./functions";
import { MenuRow } from "./menuRow";

/** The tab that lists every area of the app. */
export function AllFunctions() {
  const navigation = useAppNavigation();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");

  const open = ({ event, page }: AppFunction) => {
    if (event) onTrackEvent(event, { category: eventCategoryObject.homePage });
    if (!page) dynamicToastInfo(I18n.t("home.index.coming_soon"), 1);
    else navigation.navigate(page.name, page.params);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("landing.more.all_functions")} hideBack />
      <ScrollView>
        {functionsOf(country).map((entry) => {
          const press = whenFocused(navigation, () => open(entry));
          return (
            <MenuRow
              key={entry.label}
              forward
              glyph={entry.glyph}
              title={I18n.t(entry.label)}
              onPress={entry.feature ? wrapForCheckingAvailablity(entry.feature, press) : press}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}
