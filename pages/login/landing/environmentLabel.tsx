import { StyleSheet, View } from "react-native";

import { appSettings } from "../../../foundation/settings/appSettings";
import { TavikModal } from "../../../foundation/widgets/tavikModal";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";
import { environmentText } from "./fixedTexts";

/** Tells testers which servers they are about to use. */
export function EnvironmentLabel({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <TavikModal
      visible={visible}
      title={environmentText.title(appSettings.currentEnv.env)}
      titleSize={17}
      footer={() => (
        <View style={styles.button}>
          <TouchableButton
            type="transparentWithBorder"
            text={environmentText.close}
            onPress={onClose}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ button: { padding: 24 } });
