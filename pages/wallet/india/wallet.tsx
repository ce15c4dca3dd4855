import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { allOf, useReply } from "#/foundation/api/useReply";
import { type PaymentLink, walletApi } from "#/foundation/api/wallet";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { showHint } from "#/foundation/overlays/showHint";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { Loading } from "#/foundation/widgets/loading";
import { FailedRest } from "#/foundation/widgets/noRows";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { Gradient } from "#/platform/gradient";

import { LinkDialog, RemovalDialog } from "./linking";
import { PaymentName, paymentRow, Payments } from "./payments";
import { PolicyText } from "./policyText";
import { figuresOf, rupees } from "./rupees";
import { isPayable } from "./upiAddress";

const notes = [
  "wallet.text1",
  "wallet.text2",
  "wallet.text3",
  "wallet.text4",
  "wallet.text5",
  "wallet.text6",
  "wallet.text7",
] as const;

/** What a member has earned in cash, and the UPI addresses on which it can be paid out. */
export function Wallet() {
  const navigation = useAppNavigation();
  const phoneNumber = useAppSelector(({ login }) => login.consumerInfo?.cellphone ?? "");
  const cash = useReply({
    about: phoneNumber,
    // A member without any cash has an empty record.
    ask: async () => figuresOf((await walletApi.getCashesStatistics(cashOfMember)).data.data ?? {}),
    onReturn: "refresh",
  });
  /** Undefined until they have loaded. */
  const [links, setLinks] = useState<readonly PaymentLink[]>();
  const known = useReply({
    about: phoneNumber,
    // Without its id a link can neither be shown nor paid to.
    ask: async () =>
      ((await walletApi.getPaytm()).data.data ?? []).filter(({ paymentLinkId }) => paymentLinkId),
    onReply: setLinks,
  });
  const { failure, tryAgain } = allOf(cash, known);
  const hasNone = links?.length === 0;

  const [accepts, setAccepts] = useState(false);
  const [dialog, setDialog] = useState<"linking" | "removal">();
  const closeDialog = () => setDialog(undefined);

  const withdrawTo = (upiList: readonly PaymentLink[]) => {
    if (!upiList.some(isPayable)) showHint(I18n.t("wallet.tips"));
    else
      cash.whenKnown(({ available: balance }) =>
        navigation.navigate("withDraw", { upi: phoneNumber, balance, upiList }),
      );
  };
  const withdraw = () => (links ? withdrawTo(links) : known.whenKnown(withdrawTo));
  const link = () => {
    if (accepts) setDialog("linking");
    else showHint(I18n.t("wallet.cashbackRequireTips"), 3);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle
        title={I18n.t("wallet.title")}
        transactions={I18n.t("pointDetail.labelType")}
        transactionsAction={() => navigation.navigate("transactions")}
      />
      <View style={styles.whole}>
        <ScrollView contentContainerStyle={styles.page}>
          <Gradient across colors={[colors.primary, colors.accent]} style={styles.card}>
            <View style={styles.available}>
              <Text style={styles.caption}>{I18n.t("wallet.balance")}</Text>
              <AdjustLabel
                text={rupees(cash.reply?.available)}
                numberOfLines={1}
                style={styles.balance}
              />
            </View>
            <Pressable
              role="button"
              accessibilityLabel={I18n.t("walletHelp.title")}
              style={styles.help}
              onPress={() => navigation.navigate("walletHelp")}
            >
              <Text style={styles.helpMark}>{glyphs.help}</Text>
            </Pressable>
            <Button
              text={I18n.t("wallet.withdraw")}
              style={styles.withdraw}
              textStyle={styles.withdrawText}
              onPress={whenFocused(navigation, withdraw)}
            />
          </Gradient>
          <View style={styles.figures}>
            <Figure name={I18n.t("wallet.processing")} amount={cash.reply?.processing} />
            <Figure name={I18n.t("wallet.withdrawn")} amount={cash.reply?.withdrawn} />
            <Figure name={I18n.t("wallet.total")} amount={cash.reply?.total} />
          </View>
          {failure && <FailedRest failure={failure} onRetry={tryAgain} />}

          <Text role="heading" style={looks.heading}>
            {I18n.t("wallet.payment")}
          </Text>
          <Payments
            phoneNumber={links && !hasNone ? phoneNumber : undefined}
            action={
              hasNone ? (
                <TouchableButton
                  text={I18n.t("wallet.link")}
                  style={styles.action}
                  onPress={link}
                />
              ) : (
                links && (
                  <TouchableButton
                    text={I18n.t("registration.choose_img_delete")}
                    type={ButtonType.TRANSPARENT_WITH_BORDER}
                    style={styles.action}
                    onPress={() => setDialog("removal")}
                  />
                )
              )
            }
          >
            {links?.map((one) => (
              <View key={one.paymentLinkId} style={paymentRow}>
                <PaymentName link={one} />
              </View>
            ))}
          </Payments>
          {hasNone && (
            <>
              <Text style={looks.label}>{I18n.t("wallet.linkTitle")}</Text>
              <View style={styles.legal}>
                <TavikCheckBox
                  checked={accepts}
                  checkStatus={() => setAccepts(!accepts)}
                  accessibilityLabel={I18n.t("wallet.cashbackLegal")}
                />
                <View style={styles.whole}>
                  <PolicyText text={I18n.t("wallet.cashbackLegal")} />
                </View>
              </View>
            </>
          )}

          <Text role="heading" style={looks.heading}>
            {I18n.t("wallet.note")}
          </Text>
          {notes.map((note) => (
            <PolicyText key={note} text={I18n.t(note)} />
          ))}
        </ScrollView>
        {(known.isWaiting || cash.isPressed) && <Loading />}
      </View>
      {dialog === "linking" && (
        <LinkDialog phoneNumber={phoneNumber} onLinked={setLinks} onClose={closeDialog} />
      )}
      <RemovalDialog
        visible={dialog === "removal"}
        onRemoved={() => setLinks([])}
        onClose={closeDialog}
      />
    </View>
  );
}

const cashOfMember = { userCategory: "CONSUMER", country: "IN" } as const;

const Figure = ({ name, amount }: { name: string; amount?: number }) => (
  <View style={styles.figure}>
    <Text style={styles.figureName}>{name}</Text>
    <AdjustLabel text={rupees(amount)} numberOfLines={1} style={styles.figureAmount} />
  </View>
);

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: { padding: 16, gap: 12 },
  card: { padding: 16, borderRadius: 8, flexDirection: "row", alignItems: "center", gap: 4 },
  available: { flex: 1, gap: 4 },
  caption: { ...looks.label, color: colors.onDark },
  balance: { ...looks.headline, color: colors.onDark },
  help: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  helpMark: { ...glyphLook(20), color: colors.onDark },
  withdraw: { borderRadius: 24, backgroundColor: colors.ground },
  withdrawText: { ...looks.label, color: colors.primary },
  figures: { flexDirection: "row", gap: 8, paddingBottom: 8 },
  figure: { flex: 1, alignItems: "center", gap: 2 },
  figureName: { ...looks.hint, color: colors.quietText, textAlign: "center" },
  figureAmount: { ...looks.body, ...looks.bold, textAlign: "center" },
  action: { width: 96, height: 44 },
  legal: { flexDirection: "row", gap: 12 },
});
