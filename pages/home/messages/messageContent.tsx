import { StyleSheet, View } from "react-native";

import deal from "#/assets/images/deal.png";
import { messageApi } from "#/foundation/api/messages";
import { showFailure } from "#/foundation/api/showFailure";
import { useReply } from "#/foundation/api/useReply";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { formatServiceMessage, type MessageContext } from "#/foundation/member/serviceMessage";
import type { MessageParams } from "#/foundation/navigation/params/home";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";
import { mainStore } from "#/foundation/store/mainStore";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { ServerPage } from "#/foundation/widgets/serverPage";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { ownFiles } from "#/platform/ownFiles";

import { linkedPage } from "./linkedPage";

export function MessageContent() {
  const navigation = useAppNavigation();
  const params = useRouteParams<"messageContent">();
  const { reply: shown, isWaiting } = useReply({
    // A push message can replace the one that is open.
    about: params,
    ask: pageOf,
    onFailure: (failure) => {
      if (!navigation.isFocused()) return;
      showFailure(failure, I18n.t("errorCode.GET_SERVICE_MESSAGE_FAILED"));
      // The inbox shows whatever can still be read.
      if ("id" in params) navigation.replace("message");
    },
  });

  const follow = ({ naviagateTo, naviagateParam }: MessageContext) => {
    if (!naviagateTo) return;
    const page = linkedPage(naviagateTo, naviagateParam);
    if (!page) return dynamicToastInfo(I18n.t("errorCode.unExceptionError"), 2);
    if (page.name !== "scan") return navigation.navigate(page.name, page.params);
    run.over();
    // Not back to a camera that is open below this message, and whose registration is over.
    navigation.push(page.name, page.params);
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
  params: MessageParams,
): Promise<{ html: string; context?: MessageContext } | undefined> {
  const message = await complete(params);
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

/** Loads what is missing: lists lack the names and links in a service message, notifications all but its id. */
async function complete(
  params: MessageParams,
): Promise<{ content?: string; context?: MessageContext } | undefined> {
  if ("item" in params && params.item.messageType !== "SERVICE")
    return ["MARKETING", "SYSTEM"].includes(params.item.messageType) ? params.item : undefined;
  const { data } = await messageApi.getServiceMessage({
    messageId: "item" in params ? params.item.id : params.id,
    country: mainStore.getState().login.consumerInfo?.country ?? "",
    language: I18n.locale,
  });
  return formatServiceMessage(data.data);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
