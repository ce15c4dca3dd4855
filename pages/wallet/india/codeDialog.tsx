import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { useSettled } from "#/common/widgets/useSettled";
import { replyOf } from "#/foundation/api/http";
import { showFailure } from "#/foundation/api/showFailure";
import { useReply } from "#/foundation/api/useReply";
import { walletApi } from "#/foundation/api/wallet";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { tavikConstant } from "#/foundation/settings/constants";
import { withdrawals } from "#/foundation/settings/withdrawals";
import { useAppSelector } from "#/foundation/store/hooks";
import { getFirstErrorCode } from "#/foundation/text/errorCodes";
import { I18n } from "#/foundation/text/I18n";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { endCodeCountdown, startCodeCountdown } from "./codeCountdown";
import {
  hasEndedLogin,
  placeOrder,
  refusalKey,
  UnknownOutcome,
  type Withdrawal,
} from "./withdrawal";

interface CodeDialogProps {
  /** Undefined while the dialog is closed. What was typed stays. */
  withdrawal: Withdrawal | undefined;
  onClose: () => void;
  onPlaced: (withdrawal: Withdrawal) => void;
}

/** Sends the member a one-time code, and places the order with it. */
export function CodeDialog({ withdrawal, onClose, onPlaced }: CodeDialogProps) {
  const navigation = useAppNavigation();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const phoneNumber = useAppSelector(({ login }) => login.consumerInfo?.cellphone ?? "");
  const secondsLeft = useAppSelector(({ payTM }) => payTM.counts);
  const [code, setCode] = useState("");
  const [isSent, setIsSent] = useState(false);

  const request = useReply({
    ask: async () => {
      await walletApi.sentOTP({ country, userType: "CONSUMER" }, "UPI");
      // Also if the page was left meanwhile.
      startCodeCountdown();
    },
    onReply: () => setIsSent(true),
    onFailure: (failure) => {
      const reply = replyOf(failure);
      const isTooOften = reply?.status === 409 && getFirstErrorCode(reply) === "COM0030";
      showFailure(failure, isTooOften ? I18n.t("productReview.operation_frequent") : undefined);
    },
  });

  // Its result opens over whatever page is in front: it is about the member's money.
  const order = useReply({
    ask: (ordered: Withdrawal) => placeOrder(ordered, code),
    onReply: (refusal, ordered) => {
      if (refusal !== undefined) return dynamicToastInfo(I18n.t(refusalKey(refusal)), 2);
      withdrawals.failedTime = 0;
      endCodeCountdown();
      setCode("");
      onPlaced(ordered);
      navigation.navigate("withdrawStatus", { success: true });
    },
    onFailure: (failure) => {
      if (hasEndedLogin(failure)) return;
      withdrawals.failedTime += 1;
      navigation.navigate(
        "withdrawStatus",
        failure instanceof UnknownOutcome ? {} : { success: false },
      );
    },
    holdsEverything: true,
  });

  // The last code may still be in the field, and a double tap on "Withdraw" would order with it.
  const isSettled = useSettled(withdrawal);
  const number = `${phoneNumber.slice(0, -4)}****`;
  return (
    <PopupCard visible={withdrawal !== undefined} onClose={onClose}>
      <Text role="heading" style={cardTexts.title}>
        {I18n.t("withdraw.verify")}
      </Text>
      <Text style={cardTexts.text}>
        {I18n.t(isSent ? "withdraw.otp" : "withdraw.will", { number })}
      </Text>
      <View style={styles.row}>
        <TextInput
          accessibilityLabel={I18n.t("withdraw.placeholder")}
          placeholder={I18n.t("withdraw.placeholder")}
          placeholderTextColor={colors.off}
          keyboardType="number-pad"
          maxLength={tavikConstant.OTP_LENGTH}
          value={code}
          style={styles.code}
          onChangeText={setCode}
        />
        <TouchableButton
          text={secondsLeft > 0 ? `${secondsLeft} S` : I18n.t("withdraw.request")}
          disabled={secondsLeft > 0}
          isHeld={!isSettled}
          style={styles.request}
          textStyle={looks.label}
          onPress={() => request.send()}
        />
      </View>
      <TouchableButton
        text={I18n.t("common.confirm")}
        disabled={code.length !== tavikConstant.OTP_LENGTH}
        isHeld={!isSettled}
        onPress={() => {
          if (withdrawal && !request.isWaiting) order.send(withdrawal);
        }}
      />
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  code: {
    ...looks.body,
    flex: 1,
    minWidth: 0,
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.frame,
  },
  request: { width: 120 },
});
