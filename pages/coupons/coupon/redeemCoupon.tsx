import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { type CouponCode, couponApi } from "#/foundation/api/coupons";
import { replyOf } from "#/foundation/api/http";
import { reasonOf, showFailure } from "#/foundation/api/showFailure";
import { useNetworkReturn } from "#/foundation/api/useNetworkReturn";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import type { RedemptionParams } from "#/foundation/navigation/params/coupons";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { getFirstErrorCode } from "#/foundation/text/errorCodes";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { CopyIcon, RefreshIcon } from "#/foundation/widgets/icons";
import { LoadingCircle } from "#/foundation/widgets/loadingCircle";
import { FailedRest } from "#/foundation/widgets/noRows";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { appState } from "#/platform/appState";
import { clipboard } from "#/platform/clipboard";
import { QrCode } from "#/platform/qrCode";
import { scaleSizeH } from "#/platform/screen";

import { awaitRedemption } from "./redemption";
import { validityText } from "./validity";

/** The code that a member shows to the seller. Once the coupon is redeemed, the result opens by itself. */
export function RedeemCoupon() {
  const coupon = useRouteParams<"redeemCoupon">();
  // A message can switch this page to another coupon. The key then takes away the code of the first one.
  return <Redemption key={coupon.id} {...coupon} />;
}

function Redemption({ item, id }: RedemptionParams) {
  const navigation = useAppNavigation();
  const { code, tryAgain } = useCode(id);
  const displayId = code.step === "shown" ? code.displayCouponId : "";

  const copy = async () => {
    if (!displayId) return;
    try {
      await clipboard.writeText(displayId);
      dynamicToastInfo(I18n.t("coupon.copied"), 2);
    } catch {
      // Browsers may refuse access to the clipboard. The member can still read the id out.
      console.warn("The coupon's id could not be copied.");
    }
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("coupon.redeem.title")} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.coupon}>
          <Text style={styles.name}>{item.couponName}</Text>
          <Text style={styles.quiet}>{validityText(item)}</Text>
        </View>
        <View style={styles.id}>
          {displayId !== "" && (
            <Text selectable style={styles.idText}>
              {I18n.t("coupon.coupon_id", { couponID: displayId })}
            </Text>
          )}
          <TouchableOpacity
            role="button"
            accessibilityLabel={I18n.t("coupon.coupon_id", { couponID: displayId })}
            style={styles.copy}
            onPress={() => void copy()}
          >
            <CopyIcon width={24} height={24} fill={colors.primary} />
          </TouchableOpacity>
        </View>
        <View style={styles.code}>
          {code.step === "awaited" && <LoadingCircle />}
          {code.step === "shown" && <QrCode text={code.qrCode} size={codeSize} />}
          {code.step === "missing" && <FailedRest failure={code.reason} onRetry={tryAgain} />}
        </View>
        <View style={styles.renewal}>
          <RefreshIcon width={16} height={16} fill={colors.quietText} />
          <View style={styles.hints}>
            <Text style={styles.quiet}>{I18n.t("coupon.qrcode_valid")}</Text>
            <Text style={styles.quiet}>{I18n.t("coupon.qrcode_refresh_hint")}</Text>
          </View>
        </View>
        <Button
          text={I18n.t("coupon.redeem.find_sellers")}
          style={styles.sellers}
          onPress={() => navigation.navigate("availableSellers", { id: item.id })}
        />
      </ScrollView>
    </View>
  );
}

type ShownCode =
  | { step: "awaited" }
  | ({ step: "shown" } & CouponCode)
  | { step: "missing"; reason: string };

/** The code to show. It is watched even below the list of sellers, so that the result opens from there. */
function useCode(userCouponId: number) {
  const navigation = useAppNavigation();
  const [code, setCode] = useState<ShownCode>({ step: "awaited" });
  const [tries, setTries] = useState(0);
  useEffect(
    () =>
      awaitRedemption({
        appState,
        getCode: () => getCode(userCouponId),
        check,
        onCode: (next) => setCode({ step: "shown", ...next }),
        onNoCode: (failure) => {
          // Show the reason on the page, too: members may look at the seller and miss the toast.
          setCode({ step: "missing", reason: reasonOf(failure) });
          showFailure(failure);
        },
        onRedeemed: () => navigation.navigate("couponStatus"),
      }),
    [navigation, userCouponId, tries],
  );
  const tryAgain = () => {
    setCode({ step: "awaited" });
    setTries(tries + 1);
  };
  useNetworkReturn(
    { isWaiting: code.step === "awaited", hasFailed: code.step === "missing" },
    tryAgain,
  );
  return { code, tryAgain };
}

async function getCode(userCouponId: number): Promise<CouponCode> {
  const { data } = await couponApi.getUserQrcodeV2({ userCouponId });
  if (!data.qrCode) throw new Error("The reply has no code for the coupon.");
  return data;
}

async function check(qrCode: string, signal: AbortSignal) {
  try {
    const { data } = await couponApi.checkUserCoupon({ data: qrCode }, signal);
    return data.data === true ? "redeemed" : "open";
  } catch (failure) {
    // After any other failure the next check asks again.
    return getFirstErrorCode(replyOf(failure)) === "COUPON018" ? "expired" : "open";
  }
}

const codeSize = scaleSizeH(210);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", paddingHorizontal: 16, paddingVertical: 16 },
  coupon: { alignSelf: "stretch", gap: 4, padding: 12, backgroundColor: colors.card },
  name: { ...looks.heading, color: colors.primary },
  quiet: { ...looks.hint, color: colors.quietText },
  id: { minHeight: 48, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  idText: { ...looks.body, flexShrink: 1 },
  copy: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  code: { width: codeSize, height: codeSize, marginBottom: 12, justifyContent: "center" },
  renewal: { flexDirection: "row", alignItems: "center", gap: 6 },
  hints: { flexShrink: 1 },
  sellers: { alignSelf: "stretch", marginTop: 16 },
});
