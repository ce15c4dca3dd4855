import { StyleSheet, View } from "react-native";

import { rootNavigation } from "../../foundation/navigation/rootNavigation";
import { appActions } from "../../foundation/store/actions";
import { useAppSelector } from "../../foundation/store/hooks";
import { mainStore } from "../../foundation/store/mainStore";
import { globalStyleSheet } from "../../foundation/styles/globalStyleSheet";
import { I18n } from "../../foundation/text/I18n";
import { TavikHeaderWithLogo } from "../../foundation/widgets/tavikHeaderWithLogo";
import { Text } from "../../foundation/widgets/text";
import { TouchableButton } from "../../foundation/widgets/touchableButton";

/** Stands in for the home page. */
export function HomePage() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <View style={styles.page}>
        <Text style={styles.name}>{member?.name}</Text>
        <TouchableButton
          text={I18n.t("home.index.register_tools")}
          onPress={() => {
            mainStore.dispatch(appActions.setRegisterInfoClear());
            rootNavigation.navigate("scan");
          }}
        />
        <TouchableButton
          text={I18n.t("profile.profile")}
          onPress={() => rootNavigation.navigate("profile")}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", gap: 24, padding: 40 },
  name: { fontFamily: "TavikSans-Bold", fontSize: 22, textAlign: "center" },
});
