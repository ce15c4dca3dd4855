import { StyleSheet, View } from "react-native";

import { appSettings } from "#/foundation/settings/appSettings";
import type { EnvironmentConfig } from "#/foundation/settings/environments";
import { I18n } from "#/foundation/text/I18n";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

const names: Partial<Record<EnvironmentConfig["env"], string>> = {
  dev: "DEV",
  local: "SIT",
  uat: "UAT",
};

/** Tells testers which servers they are about to use. */
export function EnvironmentLabel({ onClose }: { onClose: () => void }) {
  return (
    <TavikModal
      visible
      title={I18n.t("environment.title", { name: names[appSettings.currentEnv.env] ?? "" })}
      titleSize={17}
      footer={() => (
        <View style={styles.button}>
          <TouchableButton
            type="transparentWithBorder"
            text={I18n.t("environment.close")}
            onPress={onClose}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ button: { padding: 24 } });
