import { View } from "react-native";

import { useReply } from "#/foundation/api/useReply";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { ServerPage } from "#/foundation/widgets/serverPage";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { legalText, titleOf } from "./legalTexts";

/** A legal text, as it holds in the member's country or in the one that a visitor has chosen. */
export function Clause() {
  const params = useRouteParams<"clause">() ?? {};
  const country = useAppSelector(({ login }) => login.consumerInfo?.country || login.area || "CN");
  const { reply: text } = useReply({
    about: { ...params, country },
    ask: legalText,
    failureText: I18n.t("errorCode.unExceptionError"),
  });
  const title = titleOf(params);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={title && I18n.t(title)} />
      {text ? <ServerPage html={text} /> : null}
    </View>
  );
}
