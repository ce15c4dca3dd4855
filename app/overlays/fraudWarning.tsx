import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { memberApi } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { useRetry } from "#/foundation/api/useRetry";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { Trans } from "#/foundation/text/Trans";
import { InfoIcon } from "#/foundation/widgets/icons";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { links } from "#/platform/links";

import { useMemberCheck } from "./useMemberCheck";

/** Warns a member whose account attracted attention, and logs out one who is blocked. */
export function FraudWarning() {
  const [status, setStatus] = useState<"warned" | "blocked">();
  const { openId, country } = useAppSelector(({ login }) => login.consumerInfo) ?? {};
  // Before the first page the member's language may still be on its way.
  const hasStarted = useAppSelector(({ router }) => router.routers.length > 0);
  const knownHotline = useAppSelector(({ common }) => common.hotlinePhone);
  const needsHotline = status === "blocked" && !knownHotline;
  const contacts = useReply({
    about: needsHotline ? country : undefined,
    ask: loadCountryAttributes,
    isSilent: true,
  });
  useRetry(needsHotline, contacts);
  const hotline = knownHotline || contacts.reply?.Hotline;

  useMemberCheck({
    ask: memberApi.monitorAbnormalBehavior,
    onReply: ({ data }) => {
      // Nobody is suspected for a reply that says something else.
      if (data.data !== "BLOCK" && data.data !== "WARNING") {
        console.log("No abnormal behavior detected");
        return;
      }
      setStatus(data.data === "BLOCK" ? "blocked" : "warned");
      console.log("Account status:", data.data);
    },
    // Whoever is still suspected is warned again by the next check.
    onFailure: () => setStatus(undefined),
  });

  if (!status || !hasStarted) return null;
  const confirm = () => {
    if (status === "blocked") rootNavigation.navigate("ciam", { type: "logout", openId });
    setStatus(undefined);
  };

  return (
    <TavikModal
      rank="urgent"
      visible
      title={I18n.t("globalWarning.title")}
      beforeTitle={() => (
        <View style={styles.icon}>
          <InfoIcon />
        </View>
      )}
      footer={() => (
        <View style={styles.button}>
          <TouchableButton text={I18n.t("common.ok")} onPress={confirm} />
        </View>
      )}
    >
      <View style={styles.messages}>
        <Text style={looks.label}>
          {status === "blocked"
            ? I18n.t("globalWarning.account_blocked_message1")
            : I18n.t("globalWarning.account_warned_message")}
        </Text>
        {status === "blocked" && hotline && (
          <Trans
            i18nKey="globalWarning.account_blocked_message2"
            values={{ hotline }}
            components={{
              message: <Text style={looks.label} />,
              strong: <Text style={styles.hotline} onPress={() => void links.dial(hotline)} />,
            }}
          />
        )}
      </View>
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: "center", paddingTop: 24 },
  messages: { paddingHorizontal: 20, paddingTop: 12, gap: 12 },
  hotline: { ...looks.label, ...looks.bold, color: colors.primary },
  button: { padding: 20 },
});
