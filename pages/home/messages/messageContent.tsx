import { StyleSheet, View } from "react-native";

import sansRegular from "../../../assets/fonts/TavikSans-Regular.ttf";
import { deal } from "../../../assets/images";
import { messageApi } from "../../../foundation/api/messages";
import { useReply } from "../../../foundation/api/useReply";
import {
  formatServiceMessage,
  type MessageContext,
} from "../../../foundation/member/serviceMessage";
import type { OpenedMessage } from "../../../foundation/navigation/params/home";
import { pageNamed } from "../../../foundation/navigation/routeParams";
import { useAppNavigation, useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { mainStore } from "../../../foundation/store/mainStore";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { Loading } from "../../../foundation/widgets/loading";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { random } from "../../../platform/random";
import { WebView } from "../../../platform/webView";
import { messagePage } from "./messagePage";
import { ownFiles } from "../../../platform/ownFiles";

export function MessageContent() {
  const navigation = useAppNavigation();
  const { item } = useRouteParams<"messageContent">();
  const { reply: shown, isWaiting } = useReply({
    // A push message can replace the one on show.
    about: item,
    ask: pageOf,
    failureText: I18n.t("errorCode.GET_SERVICE_MESSAGE_FAILED"),
  });

  const follow = ({ naviagateTo, naviagateParam }: MessageContext) => {
    const page = naviagateTo && pageNamed(naviagateTo, naviagateParam);
    if (page) navigation.navigate(page.name, page.params);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("message.message_content_title_detail")} />
      <View style={styles.page}>
        {isWaiting && <Loading />}
        {shown && (
          <WebView
            source={{ html: shown.html }}
            linksOutside
            renderLoading={() => <Loading />}
            onMessage={({ nativeEvent }) => {
              if (nativeEvent.data === "click" && shown.context) follow(shown.context);
            }}
          />
        )}
      </View>
    </View>
  );
}

/** The message as a page; none for a kind that the app does not know. */
async function pageOf(
  item: OpenedMessage,
): Promise<{ html: string; context?: MessageContext } | undefined> {
  const message = await complete(item);
  if (!message) return undefined;
  const [font, picture] = await Promise.all([
    dataOrNothing(sansRegular, "font/ttf"),
    dataOrNothing(deal, "image/png"),
  ]);
  const html = messagePage({
    content: message.content ?? "",
    breaksInsideWords: I18n.locale === "zh",
    font,
    picture,
    secret: random.uuid(),
  });
  return { html, context: message.context };
}

/** Lists and push messages hold the text of a service message without the names and links in it. */
async function complete(
  item: OpenedMessage,
): Promise<(OpenedMessage & { context?: MessageContext }) | undefined> {
  if (item.messageType === "MARKETING" || item.messageType === "SYSTEM") return item;
  if (item.messageType !== "SERVICE") return undefined;
  const { data } = await messageApi.getServiceMessage({
    messageId: item.id,
    country: mainStore.getState().login.consumerInfo?.country ?? "",
    language: I18n.locale,
  });
  return formatServiceMessage(data.data);
}

const dataOrNothing = (file: number | string, mimeType: string) =>
  ownFiles.asData(file, mimeType).catch((failure: unknown) => {
    // A message can be read without them.
    console.warn("A message goes without the app's font or picture.", failure);
    return "";
  });

const styles = StyleSheet.create({ page: { flex: 1 } });
