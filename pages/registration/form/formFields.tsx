import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { useMemberTraits } from "#/foundation/member/traits";
import { run } from "#/foundation/registration/run";
import { useAppSelector } from "#/foundation/store/hooks";
import type { RegisterProductInfo } from "#/foundation/store/records";
import { dateFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { Input } from "#/foundation/widgets/input";
import { TavikDataPicker } from "#/foundation/widgets/tavikDataPicker";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import { keyboard, lettersAndDigits } from "#/platform/keyboard";

import { bareToolLength, productKind, serialNumbers, typedNumber } from "./serialNumbers";
import { type FormField, isSerialNumberValid } from "./validation";

export type PickedDate = "purchaseDate" | "manufacturingDate";

interface FormFieldsProps {
  tool: RegisterProductInfo;
  refOf: (field: FormField) => FieldRef;
  /** Nothing can be changed any more. */
  isLocked: boolean;
  /** Where these did not come with the product, the member fills them in. */
  typesSerialNumber: boolean;
  lacksManufacturingDate: boolean;
  onPickDate: (date: PickedDate) => void;
  onChooseSeller: () => void;
  onSerialNumberHelp: () => void;
}

export function FormFields(props: FormFieldsProps) {
  const { tool, refOf, isLocked, typesSerialNumber, lacksManufacturingDate } = props;
  const form = useAppSelector((state) => state.productRegister);
  const bundledFS = useAppSelector((state) => state.fullService.bundledFS);
  const { needsNoSeller } = useMemberTraits();
  const { isManualRegister, isMutiRegister, isSameRegister } = form;
  const kind = productKind(form);
  const { longest, placeholderPrefix } = serialNumbers[kind];

  const pick = (date: PickedDate) => {
    keyboard.hide();
    props.onPickDate(date);
  };
  const checkSerialNumber = () => {
    if (tool.sn && kind !== "tool" && !isSerialNumberValid(form)) props.onSerialNumberHelp();
  };

  return (
    <View>
      <Input
        ref={refOf("baretool")}
        label={I18n.t("registration.baretool")}
        placeholder={I18n.t("registration.baretool_placeholder")}
        isMandatory
        editable={isManualRegister && !isLocked}
        value={tool.baretool ?? ""}
        textStyle={styles.fixed}
        maxLength={bareToolLength}
        clean={typedNumber}
        onChangeText={(baretool) => run.bareToolTyped(baretool)}
      />
      <Input
        ref={refOf("sn")}
        label={I18n.t("registration.serialNumber")}
        placeholder={placeholderPrefix + I18n.t("registration.serialNumber_placeholder")}
        isMandatory={!(typesSerialNumber && kind === "charger")}
        editable={typesSerialNumber && !isLocked}
        value={tool.sn ?? ""}
        textStyle={styles.fixed}
        {...(kind === "tool" ? { keyboardType: "number-pad" } : lettersAndDigits)}
        isBattery={kind === "battery"}
        isCharger={kind === "charger"}
        maxLength={longest}
        clean={typedNumber}
        onChangeText={(sn) => run.filledIn({ sn })}
        onBlur={checkSerialNumber}
      />
      {kind === "charger" && (
        <TavikDataPicker
          ref={refOf("manufacturingDate")}
          label={I18n.t("registration.manufacturingDate")}
          placeholder={I18n.t("registration.manufacturingDate")}
          isMandatory
          date={tool.manufacturingDate ?? ""}
          disabled={isLocked || !lacksManufacturingDate}
          handleShowDate={() => pick("manufacturingDate")}
        />
      )}
      <TavikDataPicker
        ref={refOf("purchaseDate")}
        label={I18n.t("registration.purchaseData")}
        placeholder={I18n.t("registration.purchaseDateTips")}
        isMandatory
        date={dateFormat(tool.purchaseDate) ?? ""}
        disabled={isLocked || bundledFS || (isSameRegister && isMutiRegister)}
        handleShowDate={() => pick("purchaseDate")}
      />
      <TavikDataPicker
        ref={refOf("fromSeller")}
        label={I18n.t("registration.from_seller")}
        placeholder={I18n.t("select.please_select")}
        isMandatory={!needsNoSeller}
        date={tool.fromSeller ?? ""}
        disabled={isSameRegister || isLocked}
        handleShowDate={props.onChooseSeller}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fixed: { color: colors.faintText },
});
