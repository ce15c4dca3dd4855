import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { useBackAction } from "#/common/navigation/useBackAction";
import { showAlert } from "#/common/overlays/alert";
import { sentenceOf } from "#/common/text/sentences";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackEvent, onTrackView } from "#/foundation/analytics/tealium";
import { useReply } from "#/foundation/api/useReply";
import { isRewarded } from "#/foundation/campaigns/rewardedSteps";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { run } from "#/foundation/registration/run";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { TavikDialog } from "#/foundation/widgets/tavikDialog";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { Steps } from "../product/steps";
import { type Invoice, invoicedProducts } from "./invoiceReceipts";
import { InvoiceTiles } from "./invoiceTiles";
import { useInvoiceUpload } from "./useInvoiceUpload";

/** Takes the invoice of the tools that were just registered, or of one that was registered before. */
export function UploadInvoice() {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  const params = useRouteParams<"uploadInvoice">();
  const tool = params?.productId;
  const fromMytool = tool !== undefined;
  const bundledFS = useAppSelector((state) => state.fullService.bundledFS);
  const country = useAppSelector((state) => state.login.consumerInfo?.country);
  const [invoice, setInvoice] = useState<Invoice>({ pictures: [] });
  const [dialog, setDialog] = useState<"skipWarning" | "warrantyUpdated">();
  const [products] = useState(() => invoicedProducts(tool));
  const [{ baretool }] = useState(
    () => tool ?? mainStore.getState().productRegister.registerProductInfo,
  );
  const campaign = useReply({
    about: baretool ?? "",
    ask: (number) => isRewarded("invoice", number || undefined),
    isSilent: true,
  });

  const start = useEffectEvent(() => {
    if (tool) {
      onTrackView(pageNameObject.manualRegisterStep2);
      run.reopened(tool);
    }
    const { isManualRegister } = mainStore.getState().productRegister;
    const { manualRegisterStep2, registerStep2 } = pageNameObject;
    onTrackView(isManualRegister ? manualRegisterStep2 : registerStep2);
  });
  useEffect(() => start(), []);

  const showResult = () => navigation.push("success", { fromMytool });
  const { send } = useInvoiceUpload(products, () =>
    leadOn(() => {
      if (fromMytool && traitsOf(country).grantsWarrantyWithoutInvoice)
        setDialog("warrantyUpdated");
      else showResult();
    }),
  );

  const pressNext = () => {
    campaign.askIfUnknown();
    if (invoice.pictures.length > 0 || invoice.pdf) {
      send(invoice);
      return;
    }
    showAlert({
      message: I18n.t("registration.upload_tips"),
      buttons: [{ text: I18n.t("profile.ok") }],
    });
  };

  const skip = () => {
    trackSkip();
    campaign.askIfUnknown();
    if (traitsOf(country).grantsWarrantyWithoutInvoice) {
      setDialog("skipWarning");
      return;
    }
    showAlert({
      message: I18n.t("uploadInvoice.cancel_upload"),
      buttons: [
        { text: I18n.t("uploadInvoice.cancel_upload_cancel"), cancel: true },
        {
          text: I18n.t("uploadInvoice.cancel_upload_ok"),
          onPress: () => navigation.push("success"),
        },
      ],
    });
  };

  const goBack = () => {
    run.backFromInvoice();
    navigation.goBack();
  };
  useBackAction(() => {
    goBack();
    return true;
  });

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t(bundledFS ? "fullService.register_title" : "registration.register_title")}
        step={I18n.t("registration.step2")}
        backFunc={goBack}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Steps
          currentStep={1}
          steps={[
            { name: I18n.t("registration.step1"), flag: 1 },
            { name: I18n.t("registration.step2"), flag: 1 },
            { name: I18n.t("registration.step3"), flag: 0 },
          ]}
        />
        <Divider />
        <View style={[styles.hint, bundledFS && styles.emptyHint]}>
          {!bundledFS && <Hint hasCampaign={campaign.reply ?? false} />}
        </View>
        <View style={styles.section}>
          <View>
            <Text role="heading" style={looks.heading}>
              {I18n.t("uploadInvoice.upload_tile")}
            </Text>
            <Text style={styles.tip}>{I18n.t("uploadInvoice.upload_tips")}</Text>
            <Text style={styles.tip}>{I18n.t("uploadInvoice.upload_tips2")}</Text>
          </View>
          <InvoiceTiles invoice={invoice} onChange={setInvoice} />
          <TouchableButton text={` ${I18n.t("registration.next")} `} onPress={pressNext} />
          {!fromMytool && (
            <View style={styles.line}>
              <Text style={styles.info}>{glyphs.info}</Text>
              <Text style={styles.skip}>
                {I18n.t("uploadInvoice.skip_tips1")}
                <Text role="link" style={styles.link} onPress={skip}>
                  {I18n.t("uploadInvoice.skip")}
                </Text>
                {I18n.t("uploadInvoice.skip_tips2")}
              </Text>
            </View>
          )}
        </View>
      </ScrollView>

      <SkipUploadInvoiceAlter
        visible={dialog === "skipWarning"}
        onBack={() => setDialog(undefined)}
        onNext={() => {
          setDialog(undefined);
          navigation.push("success");
        }}
      />
      <TavikDialog
        visible={dialog === "warrantyUpdated"}
        iconType="success"
        iconColor={colors.success}
        buttons={[
          {
            title: I18n.t("components.ok"),
            onPress: () => {
              setDialog(undefined);
              showResult();
            },
          },
        ]}
      >
        <Text style={styles.message}>{I18n.t("registration.warranty_updated")}</Text>
      </TavikDialog>
    </View>
  );
}

function trackSkip() {
  const { skip_button, manual_skip_button } = eventNameObject;
  if (mainStore.getState().productRegister.isManualRegister) {
    onTrackEvent(manual_skip_button, { category: "toolRegisterManual" });
  } else {
    onTrackEvent(skip_button, { category: "toolRegister" });
  }
}

function Hint({ hasCampaign }: { hasCampaign: boolean }) {
  const texts = [
    I18n.t("registration.upload_title_tips"),
    I18n.t(hasCampaign ? "registration.active_tips" : "common.period"),
    I18n.t("registration.upload_title_tips2"),
  ];
  return (
    <View style={styles.line}>
      <Text style={styles.info}>{glyphs.info}</Text>
      <Text style={styles.hintText}>{sentenceOf(texts)}</Text>
    </View>
  );
}

interface SkipWarningProps {
  visible: boolean;
  onNext: () => void;
  onBack: () => void;
}

/** Where the warranty starts without an invoice, but earlier. */
const SkipUploadInvoiceAlter = ({ visible, onNext, onBack }: SkipWarningProps) => (
  <TavikDialog
    visible={visible}
    iconType="info"
    title={I18n.t("registration.attention_title")}
    titleSize={20}
    onBack={onBack}
    buttons={[
      { title: I18n.t("registration.next"), onPress: onNext },
      {
        title: I18n.t("registration.back"),
        type: ButtonType.TRANSPARENT_WITH_BORDER,
        onPress: onBack,
      },
    ]}
  >
    <Text style={styles.message}>{I18n.t("registration.without_invoice_attention_content")}</Text>
  </TavikDialog>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  hint: { ...lines.below, padding: scaleSizeW(16) },
  emptyHint: { paddingVertical: scaleSizeH(8) },
  line: { flexDirection: "row", gap: 8 },
  info: { ...glyphLook(16, "iconfont"), color: colors.primary },
  hintText: { ...looks.label, flex: 1, color: colors.quietText },
  section: { padding: scaleSizeW(16), gap: scaleSizeH(20) },
  tip: { ...looks.label, color: colors.quietText },
  skip: { ...looks.label, flex: 1 },
  link: { ...looks.link, ...looks.bold },
  message: { ...looks.label, paddingHorizontal: 20, paddingTop: 16, textAlign: "center" },
});
