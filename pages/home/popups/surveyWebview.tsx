import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { useBackAction } from "#/common/navigation/useBackAction";
import { showAlert } from "#/common/overlays/alert";
import { memberToken } from "#/foundation/api/http";
import type { SurveyInvitation } from "#/foundation/api/surveys";
import { useReply } from "#/foundation/api/useReply";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { appSettings } from "#/foundation/settings/appSettings";
import { mainStore } from "#/foundation/store/mainStore";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { AwaitedPage } from "#/foundation/widgets/awaitedPage";
import { Loading } from "#/foundation/widgets/loading";
import { NoRows } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { isFrom } from "#/platform/webView/contract";

import { surveyAddress } from "./surveyAddress";

async function addressFor(survey: SurveyInvitation): Promise<string> {
  // The invitation may have been open since yesterday, and the page can't renew the token.
  const token = await memberToken();
  const { consumerInfo } = mainStore.getState().login;
  return surveyAddress({
    env: appSettings.currentEnv,
    apiDomain: appSettings.apiDomain,
    survey,
    country: consumerInfo?.country ?? "",
    language: I18n.locale,
    token,
  });
}

/** Runs a survey, which lives on a page of the back end. */
export function SurveyWebview() {
  const navigation = useAppNavigation();
  const { survey, onQuit } = useRouteParams<"surveyWebview">();
  const {
    reply: address,
    isWaiting,
    failure,
    tryAgain,
  } = useReply({ about: survey, ask: addressFor });
  const [progress, setProgress] = useState(0);
  /** The answers are sent. The app's own ways back are closed now; the web page has a button of its own. */
  const [isSent, setIsSent] = useState(false);

  const quit = () => {
    if (!navigation.isFocused()) return;
    onQuit();
    navigation.goBack();
  };
  const askToLeave = () =>
    showAlert({
      message: I18n.t("survey.exitTitle"),
      buttons: [
        { text: I18n.t("survey.no"), cancel: true },
        { text: I18n.t("survey.yes"), onPress: quit },
      ],
    });

  useBackAction(() => {
    if (!isSent) askToLeave();
    return true;
  });

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t("survey.title")}
        hideBack={isSent}
        isSurvey
        onSurveyBack={askToLeave}
      />
      {progress < 1 && <View style={[styles.progress, { width: `${progress * 100}%` }]} />}
      {address !== undefined && (
        <AwaitedPage
          address={address}
          onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
          // Also after a failure.
          onLoadEnd={() => setProgress(1)}
          onMessage={({ nativeEvent: { url, data } }) => {
            if (!isFrom(address, url)) return;
            if (data === "hideBackButton") setIsSent(true);
            if (data === "goToHome") navigation.navigate("HomePage");
          }}
        />
      )}
      {failure !== undefined && <NoRows failure={failure} onRetry={tryAgain} />}
      {isWaiting && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ progress: { height: 4, backgroundColor: colors.accent } });
