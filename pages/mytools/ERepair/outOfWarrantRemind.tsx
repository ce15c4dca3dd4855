import { StyleSheet } from "react-native";

import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { TavikDialog } from "#/foundation/widgets/tavikDialog";
import { ButtonType } from "#/foundation/widgets/touchableButton";

interface OutOfWarrantRemindProps {
  outOfWarrantRemindShow: boolean;
  processERepair: () => void;
  cancel: () => void;
}

/** Warns that a repair may cost something. Only its buttons close it. */
export const OutOfWarrantRemind = (props: OutOfWarrantRemindProps) => (
  <TavikDialog
    visible={props.outOfWarrantRemindShow}
    title={I18n.t("myTools.repair")}
    buttons={[
      { title: I18n.t("myTools.processERepair"), onPress: props.processERepair },
      {
        title: I18n.t("common.cancel"),
        type: ButtonType.TRANSPARENT_WITH_BORDER,
        onPress: props.cancel,
      },
    ]}
  >
    <Text style={styles.text}>{I18n.t("myTools.outOfWarrantyContent")}</Text>
  </TavikDialog>
);

const styles = StyleSheet.create({
  text: { ...looks.body, paddingHorizontal: 24, paddingTop: 16, textAlign: "center" },
});
