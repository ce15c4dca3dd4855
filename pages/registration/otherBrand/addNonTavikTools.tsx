import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { registrationApi } from "#/foundation/api/registration";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { jumpPage } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { showWheelPicker } from "#/foundation/overlays/wheelPicker";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { dateFormat } from "#/foundation/text/dates";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { choosePicture } from "#/foundation/uploads/choosePicture";
import { PictureTile } from "#/foundation/uploads/pictureTile";
import { DatePicker } from "#/foundation/widgets/datePicker";
import { Input, type InputProps } from "#/foundation/widgets/input";
import { Loading } from "#/foundation/widgets/loading";
import { TavikDataPicker } from "#/foundation/widgets/tavikDataPicker";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { keyboard, KeyboardScroll } from "#/platform/keyboard";
import type { PickedPicture } from "#/platform/pictures/contract";
import { scaleSizeW } from "#/platform/screen";

import { emptyTool, type Needed, type Tool, toolSaver } from "./toolSaver";

const labels = {
  productName: "nonTavikTools.product_name",
  brand: "nonTavikTools.brand",
} satisfies Record<Needed, TextKey>;

const longestBrand = 30;

/** Adds a tool of another maker to the member's list. */
export function AddNonTavikTools() {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  const [tool, setTool] = useState(emptyTool);
  const [picture, setPicture] = useState<PickedPicture>();
  const [isDateOpen, setIsDateOpen] = useState(false);
  // A press on "Brand" asks again, and says why it failed.
  const brands = useReply({ about: "brands", ask: loadBrands, isSilent: true });
  const isWaitingForBrands = useTimeLimit(brands.isWaiting);
  const change = (part: Partial<Tool>) => setTool((current) => ({ ...current, ...part }));
  const fields = useFieldFocus<Needed>();

  const [store] = useState(toolSaver);
  const saving = useReply({
    ask: () => store(tool, picture),
    onReply: (result) => {
      if (result === "stored")
        return leadOn(() => jumpPage(navigation, "myTools", { from: "nonTavik" }));
      const label = I18n.t(labels[result]);
      fields.ask(result, I18n.t("giftAndRedeem.new_address.tips2", { label }));
    },
    failureText: I18n.t("nonTavikTools.add_failed"),
    holdsEverything: true,
  });

  const chooseBrand = () => {
    keyboard.hide();
    brands.whenKnown((names) => {
      showWheelPicker({
        title: I18n.t("nonTavikTools.brand"),
        columns: [names.map((name) => name.slice(0, longestBrand))],
        chosen: [names.indexOf(tool.brand)],
        onConfirm: ([at = 0]) => change({ brand: names[at] ?? "" }),
      });
    });
  };
  const changePicture = async () => {
    const picked = await choosePicture({ canDelete: picture !== undefined });
    if (picked !== undefined) setPicture(picked === "deleted" ? undefined : picked);
  };

  const typed = (field: keyof Tool): Partial<InputProps> => ({
    editable: true,
    placeholder: I18n.t("select.please_input"),
    value: tool[field],
    onChangeText: (text) => change({ [field]: text }),
    onBlur: () => setTool((current) => ({ ...current, [field]: current[field].trim() })),
  });
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t("nonTavikTools.add_nonTavik_tools")}
        backFunc={() => navigation.navigate("HomePage")}
      />
      <Text style={styles.band}>{I18n.t("nonTavikTools.fill_in")}</Text>
      <KeyboardScroll ref={fields.form} contentContainerStyle={styles.form}>
        <TavikDataPicker
          ref={fields.refOf("brand")}
          label={I18n.t("nonTavikTools.brand")}
          placeholder={I18n.t("select.please_select")}
          isMandatory
          date={tool.brand}
          handleShowDate={chooseBrand}
        />
        <Input
          ref={fields.refOf("productName")}
          label={I18n.t("nonTavikTools.product_name")}
          isMandatory
          {...typed("productName")}
        />
        <Input label={I18n.t("nonTavikTools.product_num")} {...typed("baretoolNum")} />
        <Input label={I18n.t("registration.serialNumber")} {...typed("serialNumber")} />
        <TavikDataPicker
          label={I18n.t("registration.purchaseData")}
          placeholder={I18n.t("registration.purchaseDateTips")}
          date={dateFormat(tool.purchaseDate) ?? ""}
          handleShowDate={() => {
            keyboard.hide();
            setIsDateOpen(true);
          }}
        />
        <Input
          label={I18n.t("nonTavikTools.note")}
          multiline
          addStyle={styles.note}
          {...typed("note")}
        />
        <View style={styles.picture}>
          <PictureTile
            label={I18n.t("nonTavikTools.add_image")}
            side={120}
            picture={picture?.uri}
            glyph={glyphs.camera}
            showsLabel
            onPress={() => void changePicture()}
          />
        </View>
      </KeyboardScroll>
      <View style={globalStyleSheet.foot}>
        <TouchableButton text={I18n.t("register.confirm")} onPress={() => saving.send()} />
      </View>
      {(isWaitingForBrands || brands.isPressed) && <Loading />}
      {isDateOpen && (
        <DatePicker
          title={I18n.t("registration.purchaseData")}
          date={tool.purchaseDate}
          cancelBir={() => setIsDateOpen(false)}
          outputDate={(date) => {
            setIsDateOpen(false);
            change({ purchaseDate: date.join("-") });
          }}
        />
      )}
    </View>
  );
}

/** The wheel needs an entry at least. */
async function loadBrands(): Promise<string[]> {
  const { dataList } = (await registrationApi.getBrandList()).data;
  return dataList && dataList.length > 0 ? dataList.map(({ name }) => name) : [""];
}

const styles = StyleSheet.create({
  band: {
    ...looks.label,
    paddingHorizontal: scaleSizeW(16),
    paddingVertical: 10,
    color: colors.quietText,
    backgroundColor: colors.band,
  },
  form: { paddingHorizontal: scaleSizeW(16), paddingBottom: 24 },
  note: { marginLeft: 12, paddingVertical: 12 },
  picture: { marginTop: 20 },
});
