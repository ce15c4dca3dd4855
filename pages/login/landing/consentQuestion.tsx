import { StyleSheet, View } from "react-native";

import { looks } from "../../../common/looks/text";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { I18n } from "../../../foundation/text/I18n";
import { TavikModal } from "../../../foundation/widgets/tavikModal";
import { Text } from "../../../common/widgets/text";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";
import { back } from "../../../platform/back";

/** Asks for the consent to the terms and the data protection notice, without which China's app does nothing. */
export function ConsentQuestion({ visible, onAgree }: { visible: boolean; onAgree: () => void }) {
  const navigation = useAppNavigation();
  const link = (text: string, type: "tc" | "pp") => {
    const name = text.trimEnd();
    return (
      <>
        <Text
          role="link"
          style={looks.link}
          onPress={() => navigation.navigate("clause", { type })}
        >
          {name}
        </Text>
        {text.slice(name.length)}
      </>
    );
  };
  return (
    <TavikModal
      visible={visible}
      title={I18n.t("login.tcAndPp.tcAndPp")}
      titleSize={17}
      footer={() => (
        <View style={styles.buttons}>
          <TouchableButton text={I18n.t("login.tcAndPp.agree")} onPress={onAgree} />
          <TouchableButton
            type="inverted"
            text={I18n.t("login.tcAndPp.disagree")}
            onPress={() => back.exitApp()}
          />
        </View>
      )}
    >
      <View style={styles.body}>
        <Text style={styles.welcome}>{I18n.t("login.tcAndPp.welcome")}</Text>
        <Text style={looks.body}>
          {I18n.t("login.tcAndPp.tc1")} {link(I18n.t("login.tcAndPp.tc2"), "tc")}
          {I18n.t("login.tcAndPp.tc3")}
          {link(I18n.t("login.tcAndPp.tc4"), "pp")}
          {I18n.t("login.tcAndPp.tc5")}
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
