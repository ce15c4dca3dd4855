import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import sansRegular from "../../../assets/fonts/TavikSans-Regular.ttf";
import { deal } from "../../../assets/images";
import { messageApi } from "../../../foundation/api/messages";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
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

type Shown =
  | { step: "loading" }
  | { step: "empty" }
  | { step: "message"; html: string; context?: MessageContext };

export function MessageContent() {
  const navigation = useAppNavigation();
  const { item } = useRouteParams<"messageContent">();
  const shown = useMessage(item);

  const follow = ({ naviagateTo, naviagateParam }: MessageContext) => {
    const page = naviagateTo && pageNamed(naviagateTo, naviagateParam);
    if (page) navigation.navigate(page.name, page.params);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("message.message_content_title_detail")} />
      <View style={styles.page}>
        {shown.step === "loading" && <Loading />}
        {shown.step === "message" && (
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

function useMessage(item: OpenedMessage): Shown {
  const [last, setLast] = useState<{ item: OpenedMessage; shown: Shown }>();
  useEffect(() => {
    let isWanted = true;
    void open(item).then((shown) => isWanted && setLast({ item, shown }));
    return () => {
      isWanted = false;
    };
  }, [item]);
  // A push message can replace the one on show.
  return last?.item === item ? last.shown : { step: "loading" };
}

async function open(item: OpenedMessage): Promise<Shown> {
  const message = await complete(item);
  if (!message) return { step: "empty" };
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
  return { step: "message", html, context: message.context };
}

/** Lists and push messages hold the text of a service message without the names and links in it. */
async function complete(
  item: OpenedMessage,
): Promise<(OpenedMessage & { context?: MessageContext }) | undefined> {
  if (item.messageType === "MARKETING" || item.messageType === "SYSTEM") return item;
  if (item.messageType !== "SERVICE") return undefined;
  try {
    const { data } = await messageApi.getServiceMessage({
      messageId: item.id,
      country: mainStore.getState().login.consumerInfo?.country ?? "",
      language: I18n.locale,
    });
    return formatServiceMessage(data.data);
  } catch {
    dynamicToastInfo(I18n.t("errorCode.GET_SERVICE_MESSAGE_FAILED"), 2);
    return undefined;
  }
}

const dataOrNothing = (file: number | string, mimeType: string) =>
  ownFiles.asData(file, mimeType).catch((failure: unknown) => {
    // A message can be read without them.
    console.warn("A message goes without the app's font or picture.", failure);
    return "";
  });

const styles = StyleSheet.create({ page: { flex: 1 } });
