import { StyleSheet, View } from "react-native";

import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { ciamType } from "../../../foundation/settings/constants";
import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";

/** Stands in for what members read before they delete their account, and leads on to the identity service. */
export function AccountDeletion() {
  const navigation = useAppNavigation();
  const openId = useAppSelector(({ login }) => login.consumerInfo?.openId);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("accountDeletion.title")} />
      <View style={styles.button}>
        <TouchableButton
          text={I18n.t("userDelete.deleteTitle")}
          onPress={() => navigation.navigate("ciam", { type: ciamType.DELETE_ACCOUNT, openId })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ button: { padding: 24 } });
