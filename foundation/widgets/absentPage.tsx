import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { splashScreen } from "#/platform/splashScreen";

import { I18n } from "../text/I18n";
import { Button } from "./button";
import { Loading } from "./loading";
import { TavikTitle } from "./tavikTitle";

/** Whatever replaces a page always shows the way back, if there is one. */
function AbsentPage({ children }: { children: ReactNode }) {
  const navigation = useContext(NavigationContext);
  return (
    <View style={styles.page}>
      <TavikTitle hideBack={!navigation?.canGoBack()} />
      <View style={styles.body}>{children}</View>
    </View>
  );
}

/** Replaces a page whose code is still loading. Without a network that can take long. */
export function PageToCome() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 5000);
    return () => clearTimeout(timer);
  }, []);
  // The first page may be late, and the splash screen would hide what is said here.
  useEffect(() => {
    if (isLate) splashScreen.end();
  }, [isLate]);
  return (
    <AbsentPage>
      {isLate ? <Text style={styles.text}>{I18n.t("common.network_error")}</Text> : <Loading />}
    </AbsentPage>
  );
}

/** Replaces a page that failed to render. */
export function FailedPage({ retry }: { retry: () => void }) {
  // The first page may have failed, and then nothing else ends the splash screen.
  useEffect(() => splashScreen.end(), []);
  return (
    <AbsentPage>
      <Text style={styles.text}>{I18n.t("errorCode.unExceptionError")}</Text>
      <Button text={I18n.t("common.tryAgain")} onPress={retry} />
    </AbsentPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  body: { flex: 1, alignItems: "center", justifyContent: "center" },
  text: { ...looks.body, padding: 24, color: colors.quietText, textAlign: "center" },
});
