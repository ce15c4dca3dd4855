import { StyleSheet, View } from "react-native";

import { useAppSelector } from "#/foundation/store/hooks";
import type { RegisterProductInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { CloseButton } from "#/foundation/widgets/closeButton";
import { DatePicker } from "#/foundation/widgets/datePicker";
import { SerialNumberTip } from "#/foundation/widgets/serialNumberTip";
import { TavikModal } from "#/foundation/widgets/tavikModal";

import type { PickedDate } from "./formFields";
import { KitConfirmation } from "./kitSection";
import type { Kit } from "./registrationItems";
import { productKind } from "./serialNumbers";

/** "wrongSerialNumber" is the help for a number that keeps the form from being sent. */
export type FormDialog = PickedDate | "kitConfirmation" | "serialNumberHelp" | "wrongSerialNumber";

interface FormDialogsProps {
  open: FormDialog | undefined;
  onClose: () => void;
  tool: RegisterProductInfo;
  kit: Kit;
  onPick: (date: Pick<RegisterProductInfo, PickedDate>) => void;
  onConfirmKit: () => void;
}

/** What opens over the form, one at a time. */
export function FormDialogs({ open, onClose, tool, kit, onPick, onConfirmKit }: FormDialogsProps) {
  const pick = (date: Parameters<typeof onPick>[0]) => {
    onClose();
    onPick(date);
  };
  return (
    <>
      {open === "purchaseDate" && (
        <DatePicker
          title={I18n.t("registration.purchaseData")}
          date={tool.purchaseDate}
          cancelBir={onClose}
          outputDate={(date) => pick({ purchaseDate: date.join("-") })}
        />
      )}
      {open === "manufacturingDate" && (
        <DatePicker
          isManufacturingDate
          title={I18n.t("registration.manufacturingDate")}
          date={tool.manufacturingDate}
          cancelBir={onClose}
          outputDate={([year, month]) => pick({ manufacturingDate: `${year}-${month}` })}
        />
      )}
      <KitConfirmation
        visible={open === "kitConfirmation"}
        mainTool={tool}
        kit={kit}
        onClose={onClose}
        onConfirm={() => {
          onClose();
          onConfirmKit();
        }}
      />
      <SerialNumberHelp
        visible={open === "serialNumberHelp" || open === "wrongSerialNumber"}
        onClose={onClose}
      />
    </>
  );
}

function SerialNumberHelp({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const kind = useAppSelector((state) => productKind(state.productRegister));
  return (
    <TavikModal
      visible={visible}
      onClose={onClose}
      onBack={onClose}
      beforeTitle={() => <CloseButton style={styles.close} onPress={onClose} />}
    >
      <View style={styles.help}>
        <SerialNumberTip
          productInfo={{ isBattery: kind === "battery", isCharger: kind === "charger" }}
        />
      </View>
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end" },
  help: { paddingHorizontal: 20, paddingBottom: 24 },
});
