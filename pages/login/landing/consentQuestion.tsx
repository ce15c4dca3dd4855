import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { appState } from "#/platform/appState";
import { back } from "#/platform/back";

import { LinkedSentence } from "../linkedSentence";

/** Asks for the consent to the terms and the data protection notice, without which China's app does nothing. */
export function ConsentQuestion({ onAgree }: { onAgree: () => void }) {
  const navigation = useAppNavigation();
  const read = (type: "tc" | "pp") => () => navigation.navigate("clause", { type });
  /** Somebody has refused, but the app can't close itself: the question hides until they come back to the app. */
  const [isPutOff, setIsPutOff] = useState(false);
  useEffect(
    () =>
      appState.watch((state) => {
        if (state === "active") setIsPutOff(false);
      }),
    [],
  );
  return (
    <TavikModal
      visible={!isPutOff}
      title={I18n.t("login.tcAndPp.tcAndPp")}
      titleSize={17}
      footer={() => (
        <View style={styles.buttons}>
          <TouchableButton text={I18n.t("login.tcAndPp.agree")} onPress={onAgree} />
          <TouchableButton
            type="inverted"
            text={I18n.t("login.tcAndPp.disagree")}
            onPress={() => setIsPutOff(!back.exitApp())}
          />
        </View>
      )}
    >
      <View style={styles.body}>
        <Text style={styles.welcome}>{I18n.t("login.tcAndPp.welcome")}</Text>
        <Text style={looks.body}>
          <LinkedSentence
            texts={[
              I18n.t("login.tcAndPp.tc1"),
              [I18n.t("login.tcAndPp.tc2"), read("tc")],
              I18n.t("login.tcAndPp.tc3"),
              [I18n.t("login.tcAndPp.tc4"), read("pp")],
              I18n.t("login.tcAndPp.tc5"),
            ]}
            linkStyle={looks.link}
          />
        </Text>
      </View>
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 24, paddingTop: 16, gap: 8 },
  welcome: { ...looks.body, ...looks.medium },
  buttons: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 12, gap: 4 },
});
