import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { CloseButton } from "#/foundation/widgets/closeButton";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { links } from "#/platform/links";

interface FormFailureProps {
  visible: boolean;
  email?: string;
  hotline?: string;
  onClose: () => void;
}

/** Tells who helps when the form does not. */
export const FormFailure = ({ visible, email, hotline, onClose }: FormFailureProps) => (
  <TavikModal
    visible={visible}
    onBack={onClose}
    beforeTitle={() => <CloseButton style={styles.close} onPress={onClose} />}
  >
    <View style={styles.content}>
      <Text style={styles.text}>{I18n.t("myTools.eRepairErrorNew")}</Text>
      {email ? (
        <Contact
          label={I18n.t("myTools.emailId")}
          address={email}
          onPress={() => void links.writeMail(email)}
        />
      ) : null}
      {hotline ? (
        <Contact
          label={I18n.t("myTools.ccc")}
          address={hotline}
          onPress={() => void links.dial(hotline)}
        />
      ) : null}
    </View>
  </TavikModal>
);

interface ContactProps {
  label: string;
  address: string;
  onPress: () => void;
}

const Contact = ({ label, address, onPress }: ContactProps) => (
  <Text style={styles.text}>
    {`<${label}`}
    <Text role="link" style={styles.address} onPress={onPress}>
      {address}
    </Text>
    {">"}
  </Text>
);

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end" },
  content: { padding: 24, paddingTop: 0, gap: 12 },
  text: { ...looks.body, color: colors.danger },
  address: { textDecorationLine: "underline" },
});
