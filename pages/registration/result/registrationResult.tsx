import { useEffect, useEffectEvent, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks, textSize } from "#/common/looks/text";
import { useBackAction } from "#/common/navigation/useBackAction";
import { type AlertOptions, ScreenAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackEvent, onTrackView } from "#/foundation/analytics/tealium";
import { registrationApi } from "#/foundation/api/registration";
import { useReply } from "#/foundation/api/useReply";
import { bundledFS as hasFullService } from "#/foundation/member/warranties";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";
import { ActiveModal } from "#/foundation/rewards/activeModal";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { SuccessIcon } from "#/foundation/widgets/icons";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { useWarrantyTerms } from "../common/useWarrantyTerms";
import { ProductNormal } from "../product/productCard";
import { Steps } from "../product/steps";

/** What was registered and earned, and where to go from here. */
export function RegistrationResult() {
  const navigation = useAppNavigation();
  const { openWarrantyTerms, isWaiting } = useWarrantyTerms();
  const params = useRouteParams<"success">();
  const fromMytool = params?.fromMytool ?? false;
  const country = useAppSelector((state) => state.login.consumerInfo?.country ?? "");
  const tools = useAppSelector((state) => state.productRegister.registerProductList);
  // A further registration may start and end while this page lies below it.
  const [result] = useState(() => mainStore.getState());
  const { productRegister: arrived, fullService } = result;
  const { bundledFS } = fullService;
  const isWarrantyOverdue = arrived.registerProductSuccessInfo.errorCode === "P10004";
  const [alert, setAlert] = useState<AlertOptions | undefined>(
    isWarrantyOverdue
      ? {
          message: I18n.t("errorCode.INCENTIVE_WARRANTY_OVERDUE"),
          buttons: [{ text: I18n.t("components.confirm") }],
        }
      : undefined,
  );
  const [showsRewards, setShowsRewards] = useState(!isWarrantyOverdue);
  const growth = useGrowth(arrived.flowId);

  const arrive = useEffectEvent(() => {
    const { manualRegisterStep3, registerStep3 } = pageNameObject;
    onTrackView(arrived.isManualRegister ? manualRegisterStep3 : registerStep3);
  });
  useEffect(() => arrive(), []);

  const goHome = () => {
    navigation.navigate("Home");
    run.over();
  };
  const goBack = () => {
    if (!navigation.isFocused()) return;
    // Else to the result before this one, or to the member's tools.
    if (navigation.getState().routes.at(-2)?.name === "HomePage") goHome();
    else navigation.goBack();
  };
  useBackAction(() => {
    goBack();
    return true;
  });

  const registerMore = (isSamePurchase: boolean) => {
    if (!navigation.isFocused()) return;
    const { same_purchase, different_purchase } = eventNameObject;
    onTrackEvent(isSamePurchase ? same_purchase : different_purchase, { category: "toolRegister" });
    run.oneMore(result, { isSamePurchase });
    navigation.push("scan");
  };

  // With full service there is nothing left to do.
  const isEnd = fromMytool || bundledFS;
  const finish = () => {
    if (!navigation.isFocused()) return;
    onTrackEvent(eventNameObject.complete_review, { category: "toolRegister" });
    if (isEnd) {
      goHome();
    } else if (tools.length > 1) {
      navigation.navigate("batchSubmitReview", { product: tools });
    } else {
      const { id } = arrived.registerProductSuccessInfo;
      // One that nobody has confirmed yet waits in the review centre, once it is registered.
      if (id === undefined) navigation.navigate("reviewCenter");
      else navigation.navigate("submitReview", { productId: id });
    }
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t(bundledFS ? "fullService.register_title" : "registration.register_title")}
        step={I18n.t("registration.step3")}
        backFunc={goBack}
      />
      <Steps
        currentStep={2}
        steps={[
          { name: I18n.t("registration.step1"), flag: 1 },
          { name: I18n.t("registration.step2"), flag: arrived.invoice ? 1 : 0 },
          { name: I18n.t("registration.step3"), flag: 1 },
        ]}
      />
      <Divider />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Heading bundledFS={bundledFS} fromMytool={fromMytool} />
        {!bundledFS &&
          tools.map(({ productInfo, registerProductSuccessInfo, invoice }, at) => (
            <View key={at} style={styles.card}>
              <ProductNormal
                productInfo={productInfo}
                registerProductSuccessInfo={registerProductSuccessInfo}
                invoice={invoice}
                showSN
                showInvoice={!hasFullService(registerProductSuccessInfo)}
                showWarranty
              />
            </View>
          ))}
        {!bundledFS &&
          traitsOf(country).grantsWarrantyWithoutInvoice &&
          tools.some(
            ({ invoice, registerProductSuccessInfo }) =>
              !invoice && !hasFullService(registerProductSuccessInfo),
          ) && <WarrantyTermsLink onPress={() => openWarrantyTerms(arrived.registerProductInfo)} />}
      </ScrollView>
      <View style={globalStyleSheet.foot}>
        {!isEnd && (
          <View style={styles.row}>
            <MoreTile
              text={I18n.t("registration.samePurchase")}
              onPress={() => registerMore(true)}
            />
            <MoreTile
              text={I18n.t("registration.differentPurchase")}
              onPress={() => registerMore(false)}
            />
          </View>
        )}
        <TouchableButton
          text={I18n.t(isEnd ? "registration.my_tool" : "registration.completeAndReview")}
          onPress={finish}
        />
      </View>
      {isWaiting && <Loading />}
      <ScreenAlert alert={alert} onClose={() => setAlert(undefined)} />
      <ActiveModal
        visible={showsRewards}
        activeList={arrived.activeList}
        membershipScore={fromMytool ? undefined : growth}
        handleOnClose={() => setShowsRewards(false)}
      />
    </View>
  );
}

/** Growth value that the registration has earned; only registrations in China have a flow. */
function useGrowth(flowId: string): number {
  const { reply } = useReply({
    about: flowId || undefined,
    ask: registrationApi.getCampaignWithFlowId,
    // The other rewards are shown without it.
    isSilent: true,
  });
  return (reply?.data.data?.responseList ?? [])
    .flatMap(({ participatedDetails }) => participatedDetails ?? [])
    .filter(({ rewardType }) => rewardType === "GROWTH_VALUE")
    .reduce((sum, { reward }) => sum + (reward ?? 0), 0);
}

function Heading({ bundledFS, fromMytool }: { bundledFS: boolean; fromMytool: boolean }) {
  if (fromMytool && !bundledFS) return null;
  const line = bundledFS
    ? fromMytool
      ? I18n.t("fullService.uploadInvoiceSucc")
      : I18n.t("fullService.registerSuccessTitle1")
    : I18n.t("registration.register_success_title2");
  return (
    <View style={styles.heading}>
      <SuccessIcon width={scaleSizeW(48)} height={scaleSizeW(48)} fill={colors.success} />
      {!fromMytool && (
        <Text role="heading" style={styles.title}>
          {I18n.t("registration.register_success_title1")}
        </Text>
      )}
      <Text style={styles.line}>{line}</Text>
    </View>
  );
}

function WarrantyTermsLink({ onPress }: { onPress: () => void }) {
  const language = useAppSelector((state) => state.common.appLanguage);
  const prefix = I18n.t("registration.referWarrantyTipsPrefix");
  const link = (
    <Text role="link" style={looks.link} onPress={onPress}>
      {I18n.t("registration.agree_terms_link")}
    </Text>
  );
  // In these languages the verb comes last.
  return ["hindi", "te"].includes(language) ? (
    <Text style={looks.label}>
      {link}
      {` ${prefix}`}
    </Text>
  ) : (
    <Text style={looks.label}>
      {`${prefix} `}
      {link}
    </Text>
  );
}

const MoreTile = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    role="button"
    style={({ pressed }) => [styles.more, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.moreSmall, { fontSize: textSize(I18n.locale === "zh" ? 12 : 10) }]}>
      {I18n.t("registration.registerMoreTool")}
    </Text>
    <Text style={styles.moreLarge}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { padding: scaleSizeW(16), gap: scaleSizeH(14) },
  heading: { alignItems: "center", gap: 4 },
  title: { ...looks.headline, color: colors.primary },
  line: { ...looks.body, textAlign: "center" },
  card: { padding: 14, borderWidth: 1, borderRadius: 6, borderColor: colors.line },
  row: { flexDirection: "row", gap: 10 },
  more: {
    flex: 1,
    minHeight: 54,
    padding: 6,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.primary,
  },
  pressed: { backgroundColor: colors.tint },
  moreSmall: { color: colors.quietText, lineHeight: textSize(15), textAlign: "center" },
  moreLarge: { ...looks.label, ...looks.bold, color: colors.primary, textAlign: "center" },
});
