import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { useBackAction } from "#/common/navigation/useBackAction";
import { type AlertOptions, ScreenAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { useSettled } from "#/common/widgets/useSettled";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";
import { FullServiceTCPopup } from "#/foundation/rewards/fullServiceTerms";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import type { RegisterProductInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { dataAddress } from "#/foundation/uploads/uploadPicture";
import { Divider } from "#/foundation/widgets/divider";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { KeyboardScroll } from "#/platform/keyboard";
import type { PickedPicture } from "#/platform/pictures/contract";
import { scaleSizeW } from "#/platform/screen";

import { useWarrantyTerms } from "../common/useWarrantyTerms";
import { ProductNormal } from "../product/productCard";
import { Steps } from "../product/steps";
import { type FormDialog, FormDialogs } from "./formDialogs";
import { FormFields, type PickedDate } from "./formFields";
import { KitSection } from "./kitSection";
import { leaveWithError } from "./leaveWithError";
import { sellerOf } from "./sellerSelection";
import { ToolPicture } from "./toolPicture";
import { useKit } from "./useKit";
import { useRegistration } from "./useRegistration";
import { useTool } from "./useTool";
import { fieldOf, firstProblem, type FormField, type Problem } from "./validation";

/** Asks for the purchase of a tool and registers it, with what was sold in the same pack. */
export function RegistrationForm() {
  const navigation = useAppNavigation();
  const form = useAppSelector((state) => state.productRegister);
  const bundledFS = useAppSelector((state) => state.fullService.bundledFS);
  const country = useAppSelector((state) => state.login.consumerInfo?.country ?? "");
  const { needsNoSeller, hidesStarOfPicture } = traitsOf(country);
  const [open, setOpen] = useState<FormDialog>();
  const [alert, setAlert] = useState<AlertOptions>();
  const fields = useFieldFocus<FormField>();
  const [picked, setPicked] = useState<PickedPicture>();

  const { isKnown, typesSerialNumber, lacksManufacturingDate, campaign, order } = useTool({
    onRefused: (errorMessage) => leaveWithError(navigation, errorMessage),
  });
  const { openWarrantyTerms, isWaiting: awaitsTerms } = useWarrantyTerms();
  const { kit, isLoading, select, askAgain } = useKit({ isToolKnown: isKnown });

  const tell = (problem: Problem) => {
    if (problem === "serialNumberHelp") return setOpen("wrongSerialNumber");
    const lead = () => fields.focus(fieldOf[problem]);
    setAlert({
      message: I18n.t(problem),
      buttons: [{ text: I18n.t("profile.ok"), onPress: lead }],
    });
  };
  const picture = form.ocrImage || (picked && dataAddress(picked));
  const { isRegistered: isLocked, register } = useRegistration({
    kit,
    picture,
    onProblem: tell,
    onRegisteredInPart: askAgain,
  });

  const next = () => {
    campaign.askIfUnknown();
    if (isLocked || kit.selected.length === 0) {
      register();
      return;
    }
    const needs = { hasPicture: Boolean(picture), needsSeller: !needsNoSeller };
    const problem = firstProblem(form, needs);
    if (problem) tell(problem);
    else setOpen("kitConfirmation");
  };

  /** The next tool of a purchase finds its form complete, and the press before this page can be a double tap. */
  const isReadable = useSettled();

  const goBack = () => {
    if (form.isMutiRegister) return navigation.goBack();
    navigation.navigate("HomePage");
    run.over();
  };
  useBackAction(() => {
    goBack();
    return true;
  });

  const pickDate = (date: Pick<RegisterProductInfo, PickedDate>) => {
    // The order's date may have come while the picker was open.
    if (date.manufacturingDate || !bundledFS) run.filledIn(date);
  };
  const chooseSeller = () => {
    if (!navigation.isFocused()) return;
    navigation.push("sellerSelect", {
      value: form.registerProductInfo.fromSeller ?? "",
      onSelectHandle: (choice) => run.filledIn(sellerOf(choice)),
    });
  };

  const { registerProductInfo: tool } = form;
  return (
    <View style={globalStyleSheet.container}>
      <FullServiceTCPopup {...order} />
      <TavikHeaderWithLogo />
      <TavikTitle
        title={I18n.t(bundledFS ? "fullService.register_title" : "registration.register_title")}
        step={I18n.t("registration.step1")}
        backFunc={goBack}
      />
      <KeyboardScroll ref={fields.form} contentContainerStyle={styles.content}>
        <Steps
          currentStep={0}
          steps={[
            { name: I18n.t("registration.step1"), flag: 1 },
            { name: I18n.t("registration.step2"), flag: 0 },
            { name: I18n.t("registration.step3"), flag: 0 },
          ]}
        />
        <Divider />
        <View style={styles.section}>
          {!bundledFS && (
            <Text style={styles.tip}>
              {I18n.t(
                campaign.reply
                  ? "registration.register_tips"
                  : "registration.noreward_register_tips",
              )}
            </Text>
          )}
          <FormFields
            tool={tool}
            refOf={fields.refOf}
            isLocked={isLocked}
            typesSerialNumber={typesSerialNumber}
            lacksManufacturingDate={lacksManufacturingDate}
            onPickDate={setOpen}
            onChooseSeller={chooseSeller}
            onSerialNumberHelp={() => setOpen("serialNumberHelp")}
          />
          <ToolPicture
            ref={fields.refOf("picture")}
            snapshot={form.ocrImage}
            picked={picked}
            onPick={setPicked}
            cameraOnly={form.isManualRegister}
            isMandatory={!hidesStarOfPicture}
            isLocked={isLocked}
          />
          {tool.model ? <ProductNormal productInfo={tool} showDetails /> : null}
          {kit.isMainToolRegistered && (
            <Text style={styles.registered}>{I18n.t("registration.main_tool_registered")}</Text>
          )}
        </View>
        <KitSection kit={kit} isLocked={isLocked} onSelect={select} />
        <View style={[styles.section, styles.end]}>
          <TouchableButton
            text={I18n.t(
              kit.selected.length > 0 ? "registration.register_all" : "registration.next",
            )}
            isHeld={!isReadable}
            onPress={next}
          />
          {!bundledFS && <WarrantyTerms onOpen={() => openWarrantyTerms(tool)} />}
        </View>
      </KeyboardScroll>
      {(!isKnown || isLoading || awaitsTerms) && <Loading />}

      <FormDialogs
        open={open}
        onClose={() => {
          setOpen(undefined);
          if (open === "wrongSerialNumber") fields.focus("sn");
        }}
        tool={tool}
        kit={kit}
        onPick={pickDate}
        onConfirmKit={register}
      />
      <ScreenAlert alert={alert} onClose={() => setAlert(undefined)} />
    </View>
  );
}

const WarrantyTerms = ({ onOpen }: { onOpen: () => void }) => (
  <Text style={styles.terms}>
    <Text style={globalStyleSheet.tavikIcon}>{glyphs.info}</Text>
    {` ${I18n.t("registration.agree_terms1")}`}
    <Text role="link" style={looks.link} onPress={onOpen}>
      {I18n.t("registration.agree_terms_link")}
    </Text>
    {I18n.t("registration.agree_terms2")}
  </Text>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  section: { paddingHorizontal: scaleSizeW(16), gap: 12 },
  end: { paddingTop: 24 },
  tip: { ...looks.label, paddingTop: 12, color: colors.quietText },
  registered: { ...looks.label, color: colors.success },
  terms: { ...looks.hint, color: colors.quietText },
});
