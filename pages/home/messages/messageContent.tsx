import { StyleSheet, View } from "react-native";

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
import { ServerPage } from "../../../foundation/widgets/serverPage";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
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
          <ServerPage html={shown.html} onTarget={() => shown.context && follow(shown.context)} />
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
  return message && { html: await messagePage(message.content ?? ""), context: message.context };
}

async function messagePage(content: string): Promise<string> {
  const picture = await ownFiles.asData(deal, "image/png").catch((failure: unknown) => {
    console.warn("A message goes without the app's picture.", failure);
    return "";
  });
  // Chinese has no blanks at which a line could end.
  const wordBreak = I18n.locale === "zh" ? "break-all" : "normal";
  return `<style>
body { margin: 0; }
#message { box-sizing: border-box; min-height: 70vh; padding: 2rem 5rem; word-break: ${wordBreak}; }
#deal { display: block; width: 80%; margin: 0 10% 4rem; }
</style>
<div id="message">${content}</div>
<img id="deal" alt="" src="${picture}">`;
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

const styles = StyleSheet.create({ page: { flex: 1 } });
