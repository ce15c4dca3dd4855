import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { useReply } from "#/foundation/api/useReply";
import type { PaymentLink } from "#/foundation/api/wallet";
import { preventDoubleClick } from "#/foundation/feedback/clickGuard";
import { usNumberFormat } from "#/foundation/format/numbers";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import { keyboard, KeyboardScroll } from "#/platform/keyboard";

import { CodeDialog } from "./codeDialog";
import { PaymentName, paymentRow, Payments } from "./payments";
import { balanceAfter, rupees } from "./rupees";
import { isPayable } from "./upiAddress";
import {
  amountFault,
  exceedsDay,
  wholeRupees,
  type Withdrawal,
  withdrawnToday,
} from "./withdrawal";

/** Takes an amount and the address that it is paid out to. A one-time code then places the order. */
export function WithDraw() {
  const { upi, balance: openingBalance, upiList } = useRouteParams<"withDraw">();
  const [balance, setBalance] = useState(openingBalance);
  /** Only digits. */
  const [amount, setAmount] = useState("");
  const [address, setAddress] = useState<string>();
  const [checked, setChecked] = useState<Withdrawal>();
  const fields = useFieldFocus<"amount" | "address">();
  const firstPayable = upiList.find(isPayable);

  const check = useReply({
    // Without an answer the member can go on: the back end refuses what is too much for one day.
    ask: (_amount: number) => withdrawnToday().catch(() => 0),
    onReply: (withdrawn, wanted) => {
      if (exceedsDay(withdrawn, wanted)) fields.ask("amount", I18n.t("wallet.error"));
      else if (!address) fields.ask("address", I18n.t("select.please_select"));
      else setChecked({ amount: wanted, address });
    },
    holdsEverything: true,
  });
  const withdraw = () => {
    keyboard.hide();
    const wanted = Number(amount);
    const fault = amountFault(wanted, balance);
    if (fault) fields.ask("amount", I18n.t(fault), 3);
    else check.send(wanted);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("withdraw.title")} />
      <KeyboardScroll ref={fields.form} contentContainerStyle={styles.page}>
        <Text style={looks.body}>{I18n.t("withdraw.amount")}</Text>
        <View style={styles.amount}>
          <Text style={looks.headline}>{I18n.t("withdraw.symbol")}</Text>
          <TextInput
            ref={fields.refOf("amount")}
            accessibilityLabel={I18n.t("withdraw.amount")}
            autoCorrect={false}
            keyboardType="number-pad"
            maxLength={5}
            value={usNumberFormat(amount) ?? ""}
            style={styles.input}
            onChangeText={(typed) => setAmount(wholeRupees(typed))}
          />
        </View>
        <Text style={looks.label}>
          {I18n.t("withdraw.balance")} <Text style={styles.balance}>{rupees(balance)}</Text>
        </Text>
        <Text style={styles.note}>{I18n.t("withdraw.note")}</Text>

        <Text role="heading" style={looks.heading}>
          {I18n.t("wallet.payment")}
        </Text>
        <Payments phoneNumber={upi}>
          <View role="radiogroup">
            {upiList.map((link) => (
              <Choice
                key={link.paymentLinkId}
                ref={link === firstPayable ? fields.refOf("address") : undefined}
                link={link}
                isChosen={link.paymentLinkId === address}
                onChoose={setAddress}
              />
            ))}
          </View>
        </Payments>
        <Button text={I18n.t("wallet.withdraw")} onPress={() => preventDoubleClick(withdraw)} />
      </KeyboardScroll>
      <CodeDialog
        withdrawal={checked}
        onClose={() => setChecked(undefined)}
        onPlaced={(placed) => {
          setChecked(undefined);
          setBalance((before) => balanceAfter(before, placed.amount));
        }}
      />
    </View>
  );
}

interface ChoiceProps {
  ref?: FieldRef;
  link: PaymentLink;
  isChosen: boolean;
  onChoose: (address: string) => void;
}

const Choice = ({ ref, link, isChosen, onChoose }: ChoiceProps) => (
  <Pressable
    ref={ref}
    role="radio"
    aria-checked={isChosen}
    disabled={!isPayable(link)}
    style={paymentRow}
    onPress={() => onChoose(link.paymentLinkId)}
  >
    <PaymentName link={link} />
    <View style={[styles.selector, !isPayable(link) && styles.off]}>
      {isChosen && <View style={styles.chosen} />}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 16, gap: 12 },
  amount: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.frame,
  },
  input: { ...looks.headline, flex: 1, minWidth: 0, height: 56 },
  balance: { ...looks.bold, color: colors.danger },
  note: { ...looks.hint, color: colors.quietText },
  selector: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.primary,
    alignItems: "center",
    justifyContent: "center",
  },
  chosen: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.primary },
  off: { borderColor: colors.frame, backgroundColor: colors.band },
});
