import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

interface MarketingPermissionProps {
  isGiven: boolean;
  onGive: () => void;
}

/** Lets the member take marketing messages. Here the permission can be given, and not withdrawn. */
export function MarketingPermission({ isGiven, onGive }: MarketingPermissionProps) {
  const [isTicked, setIsTicked] = useState(false);
  const text = I18n.t("register.sms");
  return (
    <View style={styles.block}>
      <Text role="heading" style={looks.heading}>
        {I18n.t("profile.mkt_permission_title")}
      </Text>
      <View style={styles.row}>
        <View style={isGiven && styles.locked}>
          <TavikCheckBox
            checked={isGiven || isTicked}
            accessibilityLabel={text}
            checkStatus={() => {
              if (!isGiven) setIsTicked(!isTicked);
            }}
          />
        </View>
        <Text style={styles.text}>{text}</Text>
      </View>
      {!isGiven && (
        <TouchableButton text={I18n.t("profile.ok")} disabled={!isTicked} onPress={onGive} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, gap: 16 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  locked: { opacity: 0.5, pointerEvents: "none" },
  text: { ...looks.label, flex: 1, color: colors.quietText },
});
