import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { checkProfile } from "#/foundation/member/profile";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW } from "#/platform/screen";

interface CompletenessProps {
  member: ConsumerInfo;
  /** Completing the profile earns something at present. */
  isRewarded: boolean;
}

/** How much of the profile is filled in, and what to gain by the rest. */
export function Completeness({ member, isRewarded }: CompletenessProps) {
  const { rate } = checkProfile(member);
  const told = I18n.t("profile.progressTitle", { percent: rate });
  return (
    <View style={styles.block}>
      {/* Private members have no figure. */}
      {rate !== undefined && (
        <>
          <View
            role="progressbar"
            accessibilityLabel={told}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={rate}
            style={styles.bar}
          >
            <View style={[styles.filled, { width: `${rate}%` }]} />
          </View>
          <Text style={looks.label}>{told}</Text>
          {isRewarded && member.isProfile !== "Y" && (
            <Text style={styles.reward}>{I18n.t("profile.complete_reward")}</Text>
          )}
        </>
      )}
      {!member.emailBnding && <Text style={styles.email}>{I18n.t("profile.unComplete")}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: 6 },
  bar: { width: scaleSizeW(175), height: 6, borderRadius: 3, backgroundColor: colors.band },
  filled: { height: 6, borderRadius: 3, backgroundColor: colors.accent },
  reward: { ...looks.hint, color: colors.primary },
  email: { ...looks.hint, color: colors.danger },
});
