import { StyleSheet, View } from "react-native";

import { scaleSizeH, scaleSizeW } from "../../platform/screen";
import type { AppNavigation } from "../navigation/useAppNavigation";
import { traitsOf } from "../settings/countries";
import { mainStore } from "../store/mainStore";
import { colors } from "../../common/looks/colors";
import { looks } from "../../common/looks/text";
import { I18n } from "../text/I18n";
import { Text } from "../../common/widgets/text";
import { TouchableButton } from "../widgets/touchableButton";

const explanations = {
  1: "userDelete.deleteTrlCrm",
  2: "userDelete.workday",
  3: "userDelete.deleteQlid",
} as const;

/** The result of asking for the account's deletion; without a kind it failed. */
export function accountDeletionRenderButtons(
  kind: number | null | undefined,
  navigation: Pick<AppNavigation, "navigate">,
) {
  const explanation = explanations[kind as keyof typeof explanations] ?? "withdraw.try_again";
  const { hasOtherClients } = traitsOf(mainStore.getState().login.area);
  const notice = hasOtherClients ? I18n.t("userDelete.deleteNotice") : "";
  return (
    <View style={styles.block}>
      <Text style={styles.title}>
        {I18n.t(kind ? "productReview.submitted" : "withdraw.failed")}
      </Text>
      <Text style={styles.text}>{I18n.t(explanation)}</Text>
      {notice !== "" && (
        <Text style={styles.text}>
          {notice.split(/(\*)/).map((part, at) => (
            <Text key={at} style={part === "*" && styles.star}>
              {part}
            </Text>
          ))}
        </Text>
      )}
      {!kind && (
        <TouchableButton
          text={I18n.t("registration.my_tool")}
          onPress={() => {
            navigation.navigate("HomePage");
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "stretch", gap: scaleSizeH(16), paddingHorizontal: scaleSizeW(24) },
  title: { ...looks.title, textAlign: "center" },
  text: { ...looks.label, textAlign: "center", color: colors.quietText },
  star: { color: colors.danger },
});
