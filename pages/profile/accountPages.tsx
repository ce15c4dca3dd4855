import { StyleSheet, View } from "react-native";

import { rootNavigation } from "../../foundation/navigation/rootNavigation";
import { CHANGE_ACCOUNT_TYPE, ciamType } from "../../foundation/settings/constants";
import { useAppSelector } from "../../foundation/store/hooks";
import { I18n } from "../../foundation/text/I18n";
import { looks } from "../../common/looks/text";
import { Text } from "../../common/widgets/text";
import { ButtonType, TouchableButton } from "../../foundation/widgets/touchableButton";

/** The ways to the account pages and out of the login. */
export function AccountPages() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const email = member?.emailBnding
    ? { type: CHANGE_ACCOUNT_TYPE.CHANGE_EMAIL, text: I18n.t("ciam.change_email") }
    : { type: CHANGE_ACCOUNT_TYPE.BIND_EMAIL, text: I18n.t("ciam.bind_email") };
  const pages = [
    email,
    { type: CHANGE_ACCOUNT_TYPE.MOBILE, text: I18n.t("ciam.change_phone") },
    { type: CHANGE_ACCOUNT_TYPE.PASSWORD, text: I18n.t("ciam.change_password") },
    { type: ciamType.DELETE_ACCOUNT, text: I18n.t("accountDeletion.title") },
    { type: "logout" as const, text: I18n.t("profile.logout") },
  ];
  return (
    <View style={styles.list}>
      <Text style={styles.name}>{member?.name}</Text>
      {pages.map(({ type, text }) => (
        <TouchableButton
          key={type}
          type={ButtonType.TRANSPARENT_WITH_BORDER}
          text={text}
          onPress={() => rootNavigation.navigate("ciam", { type, openId: member?.openId })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: "80%", alignSelf: "center", gap: 12, paddingVertical: 24 },
  name: { ...looks.heading, marginBottom: 12, textAlign: "center" },
});
