import { useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import maintenanceError from "#/assets/images/maintenance_error.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { type ShippingAddress, shippingAddressApi } from "#/foundation/api/shippingAddresses";
import { useReply } from "#/foundation/api/useReply";
import { isEmailAddress } from "#/foundation/member/inputLimits";
import { usePlaces } from "#/foundation/member/usePlaces";
import { replaceStack } from "#/foundation/navigation/stackOperations";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { ShowSelect } from "#/foundation/overlays/showSelect";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch, useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { Loading } from "#/foundation/widgets/loading";
import { Mistake } from "#/foundation/widgets/mistake";
import { cardTexts, PopupCard } from "#/foundation/widgets/popupCard";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikInput } from "#/foundation/widgets/tavikInput";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { KeyboardScroll } from "#/platform/keyboard";

import {
  type AddressField,
  type AddressForm,
  beginForm,
  hasWholeTaxNumber,
  isRequired,
  labelOf,
  missingIn,
  recordOf,
  rowsOf,
  withFound,
  withState,
  withText,
  writingOf,
} from "./addressForm";
import { usePostcode } from "./usePostcode";

/** Adds, changes or deletes an address for gifts. */
export function NewAddress() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      {member && <Form member={member} />}
    </View>
  );
}

const hints = {
  shippingUserName: "giftAndRedeem.new_address.address_verify.fillName",
  shippingLine2: "giftAndRedeem.new_address.address_verify.fillComplement",
  cpf: "giftAndRedeem.new_address.address_verify.fillCPF",
} as const;
const hasHint = (row: AddressField): row is keyof typeof hints => Object.hasOwn(hints, row);

/** The rows with a list to choose from. */
const places = { shippingState: "province", shippingCity: "city" } as const;
const isPlace = (row: AddressField): row is keyof typeof places => Object.hasOwn(places, row);

function Form({ member }: { member: ConsumerInfo }) {
  const { item, onChange } = useRouteParams<"newAddress">() ?? {};
  const isPostalGift = useAppSelector((state) => state.giftTypeCategory.giftTypeCategory === 1);
  const { findsAddressByPostcode, needsTaxNumberForGifts } = traitsOf(member.country);
  const [form, setForm] = useState(() => beginForm(member, item));
  const { values, locked } = form;
  const fields = useFieldFocus<AddressField>();
  const { saving, setPending, pending, remove } = useStoring(member, onChange);

  const check = (checked: AddressForm) => {
    const missing = missingIn(checked, member, isPostalGift);
    if (missing) {
      const label = labelOf(missing, member);
      return fields.ask(missing, I18n.t("giftAndRedeem.new_address.tips2", { label }), 1);
    }
    if (!isEmailAddress(checked.values.shippingUserEmail))
      return fields.ask("shippingUserEmail", I18n.t("userRegistration.email_format"));
    if (needsTaxNumberForGifts && !hasWholeTaxNumber(checked))
      return fields.ask("cpf", I18n.t("userRegistration.InvalidCpf"));
    const record = recordOf(checked, member, isPostalGift, item);
    if (needsTaxNumberForGifts) setPending(record);
    else saving.send(record);
  };
  /** The form as it was when "Save" was pressed, while its postcode is looked up. */
  const pressed = useRef<AddressForm>(undefined);
  const postcode = usePostcode(
    findsAddressByPostcode ? values.shippingPostcode : "",
    (result, looked, found) => {
      const completed = (typed: AddressForm) => {
        // If the stored postcode can't be found, its stored place stays.
        const isKept = result === "unknown" && looked === typed.placeOf;
        return isKept ? typed : withFound(typed, looked, found);
      };
      setForm(completed);
      const sent = pressed.current;
      pressed.current = undefined;
      if (sent?.values.shippingPostcode === looked && result !== "failed") check(completed(sent));
    },
  );

  const save = () => {
    const isLookedUp = findsAddressByPostcode && postcode.lookUp(values.shippingPostcode);
    pressed.current = isLookedUp ? form : undefined;
    if (!isLookedUp) check(form);
  };

  // Loaded only when needed: in some countries the postcode fills in state and city.
  const [needsPlaces, setNeedsPlaces] = useState(!findsAddressByPostcode);
  const choices = usePlaces({
    country: needsPlaces ? member.country : undefined,
    province: values.shippingState,
  });
  const openPlaces = (row: keyof typeof places) => {
    if (row === "shippingCity" && !values.shippingState)
      return fields.ask("shippingState", I18n.t("giftAndRedeem.new_address.tips"), 1);
    setNeedsPlaces(true);
    choices.open(places[row]);
  };

  const drawRow = (row: AddressField) => {
    const title = labelOf(row, member);
    const must = isRequired(row, member, isPostalGift);
    const common = { ref: fields.refOf(row), title, value: values[row], must };
    if (row === "country") return <TavikInput {...common} t="auto" />;
    const editable = !locked.includes(row);
    if (isPlace(row) && editable && !choices.isTyped[places[row]])
      return <TavikInput {...common} t="select" gotoSelect={() => openPlaces(row)} />;

    const isLookedUp = findsAddressByPostcode && row === "shippingPostcode";
    const result = isLookedUp ? postcode.resultOf(values[row]) : undefined;
    return (
      <>
        <TavikInput
          {...common}
          placeholder={row === "shippingLine2" ? undefined : title}
          editable={editable}
          maxLength={isLookedUp ? 9 : row === "cpf" ? 14 : 50}
          keyboardType={row === "cpf" ? "number-pad" : "default"}
          clean={writingOf(row, member)}
          handleOnChange={(text) => setForm((current) => withText(current, row, text))}
          onBlur={isLookedUp ? () => postcode.lookUp(values[row]) : undefined}
          mark={result && <PostcodeMark isFound={result === "found"} />}
        />
        {isLookedUp && (
          <Mistake
            text={
              result && result !== "found"
                ? I18n.t("giftAndRedeem.new_address.address_verify.cep_verify_message")
                : undefined
            }
            style={styles.wrong}
          />
        )}
        {needsTaxNumberForGifts && hasHint(row) && <Hint text={I18n.t(hints[row])} isWarning />}
      </>
    );
  };

  const { opened } = choices;
  const id = item?.id;
  return (
    <View style={styles.page}>
      <TavikTitle
        title={I18n.t(`giftAndRedeem.new_address.${id === undefined ? "title1" : "title2"}`)}
        save
        onPressSave={save}
      />
      <View style={styles.page}>
        <KeyboardScroll ref={fields.form} style={styles.page} contentContainerStyle={styles.rows}>
          {rowsOf(member, isPostalGift).map((row) => (
            <View key={row}>{drawRow(row)}</View>
          ))}
          {needsTaxNumberForGifts && (
            <View style={styles.notes}>
              <Hint text={I18n.t("userRegistration.cpf_notice")} />
              <Hint text={I18n.t("userRegistration.cpf_notice2")} />
            </View>
          )}
          {id !== undefined && (
            <Button
              text={I18n.t("giftAndRedeem.new_address.delete_delivery_address")}
              style={styles.delete}
              textStyle={styles.bad}
              onPress={() => remove(id)}
            />
          )}
        </KeyboardScroll>
        {/* Doesn't cover "Save": a press on it leaves the postcode, which starts the search that it waits for. */}
        {(choices.isWaiting || postcode.isWaiting) && <Loading />}
      </View>
      {opened && (
        <ShowSelect
          label={labelOf(opened === "city" ? "shippingCity" : "shippingState", member)}
          options={choices.options[opened].map(({ text }) => ({
            text: text.slice(0, 30),
            value: text,
          }))}
          chosen={opened === "city" ? values.shippingCity : values.shippingState}
          onSave={(name) => {
            setForm((current) =>
              opened === "city"
                ? withText(current, "shippingCity", name)
                : withState(current, name),
            );
            choices.close();
          }}
          onHide={choices.close}
        />
      )}
      <PopupCard visible={pending !== undefined}>
        <Image source={maintenanceError} resizeMode="contain" style={styles.picture} />
        <Text style={cardTexts.title}>
          {I18n.t("giftAndRedeem.new_address.address_verify.attentionTitle")}
        </Text>
        <Text style={cardTexts.text}>
          {I18n.t("giftAndRedeem.new_address.address_verify.attentionContent")}
        </Text>
        <TouchableButton
          text={I18n.t("giftAndRedeem.new_address.address_verify.saveAddress")}
          onPress={() => {
            setPending(undefined);
            if (pending) saving.send(pending);
          }}
        />
        <TouchableButton
          type="transparentWithBorder"
          text={I18n.t("giftAndRedeem.new_address.address_verify.checkAgain")}
          onPress={() => setPending(undefined)}
        />
      </PopupCard>
    </View>
  );
}

/** Saves and deletes. */
function useStoring(member: ConsumerInfo, onChange?: (saved?: ShippingAddress) => void) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [pending, setPending] = useState<ShippingAddress>();
  const told = {
    failureText: I18n.t("giftAndRedeem.new_address.tips3"),
    failureSeconds: 1,
  };
  // Removes this page even if another one lies over it by now, so that nobody saves the address twice.
  const leave = () =>
    replaceStack(navigation, (current) => current.filter(({ name }) => name !== "newAddress"));

  const saving = useReply({
    ask: async (address: ShippingAddress) => {
      await shippingAddressApi.saveShippingAddress(address);
      // The login may have ended during the call.
      const { consumerInfo: stored } = mainStore.getState().login;
      if (address.cpf && stored?.id === member.id)
        dispatch(appActions.setConsumerInfo({ ...stored, cpf: address.cpf }));
      onChange?.(address);
    },
    onReply: leave,
    ...told,
    holdsEverything: true,
  });
  const deletion = useReply({
    ask: async (id: number | string) => {
      await shippingAddressApi.deleteShippingAddress(id);
      dispatch(appActions.setAddressId(id));
      onChange?.();
    },
    onReply: leave,
    ...told,
    holdsEverything: true,
  });
  const remove = (id: number | string) =>
    showAlert({
      message: I18n.t("giftAndRedeem.new_address.delete_address"),
      buttons: [
        { text: I18n.t("uploadInvoice.cancel_upload_cancel"), cancel: true },
        { text: I18n.t("registration.choose_img_delete"), onPress: () => deletion.send(id) },
      ],
    });
  return { saving, pending, setPending, remove };
}

const PostcodeMark = ({ isFound }: { isFound: boolean }) => (
  <Text aria-hidden style={[styles.mark, !isFound && styles.bad]}>
    {isFound ? glyphs.success : glyphs.infoCircle}
  </Text>
);

const Hint = ({ text, isWarning = false }: { text: string; isWarning?: boolean }) => (
  <View style={styles.hint}>
    <Text aria-hidden style={[styles.hintMark, isWarning && styles.bad]}>
      {glyphs.infoCircle}
    </Text>
    <Text style={styles.hintText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingHorizontal: 16, paddingBottom: 24 },
  mark: { ...glyphLook(18), marginLeft: 8, color: colors.success },
  bad: { color: colors.danger },
  wrong: { textAlign: "right" },
  notes: { paddingTop: 12 },
  hint: { flexDirection: "row", gap: 6, paddingVertical: 4 },
  hintMark: { ...glyphLook(14), lineHeight: looks.hint.lineHeight, color: colors.primary },
  hintText: { ...looks.hint, flex: 1, color: colors.quietText },
  delete: { backgroundColor: "transparent" },
  picture: { width: "100%", height: 110 },
});
