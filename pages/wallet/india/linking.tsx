import { StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { useSettled } from "#/common/widgets/useSettled";
import { showFailure } from "#/foundation/api/showFailure";
import { useReply } from "#/foundation/api/useReply";
import { type PaymentLink, walletApi } from "#/foundation/api/wallet";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TavikDialog } from "#/foundation/widgets/tavikDialog";
import { ButtonType } from "#/foundation/widgets/touchableButton";

import { UpiLogo } from "./payments";

interface LinkDialogProps {
  phoneNumber: string;
  onLinked: (links: PaymentLink[]) => void;
  onClose: () => void;
}

/** Links all addresses that are registered under the member's phone number. */
export function LinkDialog({ phoneNumber, onLinked, onClose }: LinkDialogProps) {
  const { send } = useReply({
    ask: async () => (await walletApi.linkUPI(phoneNumber)).data.data,
    onReply: (found) => {
      if (!found) return;
      onClose();
      const addresses = found.vpaDetails ?? [];
      if (addresses.length === 0) return dynamicToastInfo(I18n.t("wallet.linkFailedTips"), 2);
      onLinked(
        addresses.map(({ virtualAddress }) => ({
          paymentLinkId: virtualAddress,
          paymentLinkType: "UPI",
        })),
      );
      dynamicToastInfo(I18n.t("wallet.success"), 2);
    },
    onFailure: (failure) => {
      onClose();
      showFailure(failure, undefined, 3);
    },
    holdsEverything: true,
  });
  // The first "Link" only opens this.
  const isSettled = useSettled();
  return (
    <PopupCard onClose={onClose}>
      <UpiLogo />
      <Text role="heading" style={looks.heading}>
        {I18n.t("wallet.upi")}
      </Text>
      <TextInput
        editable={false}
        accessibilityLabel={I18n.t("wallet.placeholder")}
        placeholder={I18n.t("wallet.placeholder")}
        value={phoneNumber}
        style={styles.number}
      />
      <Text style={styles.notice}>{I18n.t("wallet.upiEnsure")}</Text>
      <Button text={I18n.t("wallet.link")} disabled={!isSettled} onPress={() => send()} />
    </PopupCard>
  );
}

interface RemovalDialogProps {
  visible: boolean;
  onRemoved: () => void;
  onClose: () => void;
}

/** Asks before the addresses are unlinked. It stays open when that fails. */
export function RemovalDialog({ visible, onRemoved, onClose }: RemovalDialogProps) {
  const { send } = useReply({
    ask: () => walletApi.deletePaytm("UPI"),
    onReply: () => {
      onClose();
      onRemoved();
    },
    holdsEverything: true,
  });
  // A double tap on "Delete" is no answer yet.
  const isSettled = useSettled(visible);
  return (
    <TavikDialog
      visible={visible}
      buttons={[
        {
          title: I18n.t("common.cancel"),
          type: ButtonType.TRANSPARENT_WITH_BORDER,
          onPress: onClose,
        },
        { title: I18n.t("common.confirm"), isHeld: !isSettled, onPress: () => send() },
      ]}
      onBack={onClose}
    >
      <Text style={[cardTexts.text, styles.question]}>{I18n.t("wallet.remove")}</Text>
    </TavikDialog>
  );
}

const styles = StyleSheet.create({
  number: {
    ...looks.body,
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.frame,
    color: colors.quietText,
  },
  notice: { ...looks.hint, color: colors.quietText },
  question: { paddingHorizontal: 20 },
});
