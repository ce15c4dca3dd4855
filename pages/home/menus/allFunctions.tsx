import { ScrollView, View } from "react-native";

import { eventCategoryObject } from "../../../foundation/analytics/eventNames";
import { onTrackEvent } from "../../../foundation/analytics/tealium";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import { wrapForCheckingAvailablity } from "../../../foundation/member/features";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { appSettings } from "../../../foundation/settings/appSettings";
import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { clipboard } from "../../../platform/clipboard";
import { type AppFunction, functionsOf } from "./functions";
import { MenuRow } from "./menuRow";

/** The tab that lists every area of the app. */
export function AllFunctions() {
  const navigation = useAppNavigation();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");

  const open = async ({ event, page }: AppFunction) => {
    if (event) onTrackEvent(event, { category: eventCategoryObject.homePage });
    if (!page) dynamicToastInfo(I18n.t("home.index.coming_soon"), 1);
    else if (page.name === "GiftList") navigation.navigate("GiftList", await testTime());
    else navigation.navigate(page.name, page.params);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("landing.more.all_functions")} hideBack />
      <ScrollView>
        {functionsOf(country).map((entry) => {
          const press = () => void open(entry);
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

/** Testers look at the gifts of another day by copying its Unix time in seconds. */
async function testTime(): Promise<{ time: string } | undefined> {
  if (appSettings.currentEnv.env === "prod") return undefined;
  const time = await clipboard.readText();
  return /^\d+$/.test(time) ? { time } : undefined;
}
