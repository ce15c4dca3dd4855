import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors } from "#/common/looks/colors";
import { WebView } from "#/platform/webView";
import type { WebViewProps } from "#/platform/webView/contract";

import { useNetworkReturn } from "../api/useNetworkReturn";
import { dynamicToastInfo } from "../feedback/toast";
import { I18n } from "../text/I18n";
import { Loading } from "./loading";
import { FailedRest, NoRows } from "./noRows";

interface AwaitedPageProps extends Pick<
  WebViewProps,
  "geolocationEnabled" | "onLoadProgress" | "onLoadEnd" | "onMessage"
> {
  address: string;
  /**
   * The message that the page posts when it is ready. Without one, the page counts as ready once half of it has loaded.
   */
  readyMessage?: string;
  style?: StyleProp<ViewStyle>;
}

/** "refused": the server has answered with a page that says why, or that asks for something. */
type State = "loading" | "ready" | "refused" | "absent";

/** A web page that fills the rest of a screen: under a loading overlay until it is ready, and loaded again if it fails. */
export function AwaitedPage(props: AwaitedPageProps) {
  const { address, readyMessage, style, geolocationEnabled, ...on } = props;
  const [state, setState] = useState<State>("loading");
  const [tries, setTries] = useState(0);
  const failure = {
    refused: I18n.t("errorCode.unExceptionError"),
    absent: I18n.t("common.network_error"),
  };
  const fail = (how: keyof typeof failure) => {
    setState(how);
    dynamicToastInfo(failure[how], 2);
  };
  const show = () => setState((before) => (before === "loading" ? "ready" : before));
  const tryAgain = () => {
    setState("loading");
    setTries(tries + 1);
  };
  const hasFailed = state === "refused" || state === "absent";
  useNetworkReturn({ isWaiting: state === "loading", hasFailed }, tryAgain);
  return (
    <View style={styles.place}>
      {state === "absent" ? (
        <NoRows failure={failure.absent} onRetry={tryAgain} />
      ) : (
        <WebView
          key={tries}
          source={{ uri: address }}
          style={style}
          geolocationEnabled={geolocationEnabled}
          onMessage={(event) => {
            if (event.nativeEvent.data === readyMessage) show();
            on.onMessage?.(event);
          }}
          // Leads on from the server's answer, such as a question whether this is a person.
          onLoadStart={() => setState((before) => (before === "refused" ? "ready" : before))}
          onLoadProgress={(event) => {
            if (readyMessage === undefined && event.nativeEvent.progress >= 0.5) show();
            on.onLoadProgress?.(event);
          }}
          onLoadEnd={on.onLoadEnd}
          onError={() => fail("absent")}
          onHttpError={() => fail("refused")}
        />
      )}
      {state === "refused" && <FailedRest failure={failure.refused} onRetry={tryAgain} />}
      {state === "loading" && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, backgroundColor: colors.ground } });
