import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import type { AppNavigation } from "../navigation/useAppNavigation";
import { traitsOf } from "../settings/countries";
import { mainStore } from "../store/mainStore";
import { I18n } from "../text/I18n";
import { TouchableButton } from "../widgets/touchableButton";

/** The possible results of a request to delete the account. */
const explanations = {
  deactivated: "userDelete.deleteTrlCrm",
  queued: "userDelete.workday",
  takenByIdentityService: "userDelete.deleteQlid",
  failed: "withdraw.try_again",
} as const;
type DeletionResult = keyof typeof explanations;

type Navigator = Pick<AppNavigation, "navigate">;

/** Shows the result to the member. Unless the request has failed, that ends the login. */
export function showDeletionResult(navigation: Navigator, result: DeletionResult): void {
  navigation.navigate("status", {
    success: result !== "failed",
    title: I18n.t("accountDeletion.title"),
    renderButtons: accountDeletionRenderButtons(result, navigation),
  });
}

function accountDeletionRenderButtons(result: DeletionResult, navigation: Navigator) {
  const { hasOtherClients } = traitsOf(mainStore.getState().login.area);
  const notice = hasOtherClients ? I18n.t("userDelete.deleteNotice") : "";
  return (
    <View style={styles.block}>
      <Text style={styles.title}>
        {I18n.t(result === "failed" ? "withdraw.failed" : "accountDeletion.submitted")}
      </Text>
      <Text style={styles.text}>{I18n.t(explanations[result])}</Text>
      {notice !== "" && (
        <Text style={styles.text}>
          {notice.split(/(\*)/).map((part, at) => (
            <Text key={at} style={part === "*" && styles.star}>
              {part}
            </Text>
          ))}
        </Text>
      )}
      {result === "failed" && (
        <TouchableButton
          text={I18n.t("registration.my_tool")}
          onPress={() => navigation.navigate("Home")}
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
