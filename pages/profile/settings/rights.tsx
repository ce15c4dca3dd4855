import { StyleSheet, View } from "react-native";

import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useReply } from "#/foundation/api/useReply";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { ServerPage } from "#/foundation/widgets/serverPage";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { announcement } from "./legalTexts";

/** "About us" or "Contact us", as the maker tells it in the member's country. */
export function Rights() {
  const { page } = useRouteParams<"rights">();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const { reply: text, isWaiting } = useReply({
    about: { kind: page === I18n.t("setting.au") ? ("AU" as const) : ("CU" as const), country },
    ask: announcement,
    failureText: I18n.t("errorCode.unExceptionError"),
  });
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={page} />
      {text ? <ServerPage html={text} /> : null}
      {!text && !isWaiting && <Text style={styles.failure}>{page}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ failure: { ...looks.body, padding: 16 } });
