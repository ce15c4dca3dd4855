import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { showHint } from "#/foundation/overlays/showHint";
import { I18n } from "#/foundation/text/I18n";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { acceptDocuments } from "./versionAndTerms";

interface TermsPopupProps {
  /** Which of the two documents have changed. */
  terms: boolean;
  privacy: boolean;
  onAccepted: () => void;
}

/** Asks for the consent to documents that have changed. It stays until that is given. */
export function TermsPopup(props: TermsPopupProps) {
  return (
    <PopupCard>
      <Documents {...props} />
    </PopupCard>
  );
}

/** Mounted again, with nothing ticked, whenever the member comes back from reading. */
function Documents({ terms, privacy, onAccepted }: TermsPopupProps) {
  const navigation = useAppNavigation();
  const [accepts, setAccepts] = useState({ terms: false, privacy: false });

  const confirm = () => {
    if ((terms && !accepts.terms) || (privacy && !accepts.privacy)) {
      showHint(I18n.t("userRegistration.policy_tips"));
      return;
    }
    void acceptDocuments(accepts);
    onAccepted();
  };

  return (
    <>
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("newTCAndPP.updateTerms")}
      </Text>
      <Text style={cardTexts.text}>{I18n.t("newTCAndPP.updateTermsContent")}</Text>
      <View style={styles.line} />
      {terms && (
        <Document
          isAccepted={accepts.terms}
          before={I18n.t("newTCAndPP.TCFront")}
          name={I18n.t("newTCAndPP.TC")}
          after={I18n.t("newTCAndPP.TCBehind")}
          onTick={() => setAccepts({ ...accepts, terms: !accepts.terms })}
          onRead={() => navigation.navigate("clause", { type: "tc" })}
        />
      )}
      {privacy && (
        <Document
          isAccepted={accepts.privacy}
          before={I18n.t("newTCAndPP.PPFront")}
          name={I18n.t("newTCAndPP.PP")}
          after={I18n.t("newTCAndPP.PPBehind")}
          onTick={() => setAccepts({ ...accepts, privacy: !accepts.privacy })}
          onRead={() => navigation.navigate("clause", { type: "pp" })}
        />
      )}
      <TouchableButton text={I18n.t("newTCAndPP.confirm")} onPress={confirm} />
    </>
  );
}

interface DocumentProps {
  isAccepted: boolean;
  before: string;
  name: string;
  after: string;
  onTick: () => void;
  onRead: () => void;
}

function Document({ isAccepted, before, name, after, onTick, onRead }: DocumentProps) {
  return (
    <View style={styles.document}>
      <View style={styles.box}>
        <TavikCheckBox checked={isAccepted} checkStatus={onTick} accessibilityLabel={name} />
      </View>
      <Text style={styles.consent}>
        {before}
        <Text role="link" style={styles.link} onPress={onRead}>
          {name}
        </Text>
        {after}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: colors.line },
  document: { flexDirection: "row", gap: 12 },
  box: { paddingTop: 4 },
  consent: { ...looks.label, flex: 1 },
  link: { ...looks.link, ...looks.bold },
});
