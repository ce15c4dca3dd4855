import { useState } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import banner from "#/assets/images/banner.png";
import logo from "#/assets/images/logo.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { loginApi, type PhoneBindingRequest } from "#/foundation/api/login";
import { useReply } from "#/foundation/api/useReply";
import { removeCharFromString } from "#/foundation/format/brazil";
import { useChoices } from "#/foundation/member/useChoices";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { showWheelPicker } from "#/foundation/overlays/wheelPicker";
import { traitsOf } from "#/foundation/settings/countries";
import { mainStore } from "#/foundation/store/mainStore";
import type { SystemParameterRow } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { countryName } from "#/foundation/text/placeNames";
import { Button } from "#/foundation/widgets/button";
import { Loading } from "#/foundation/widgets/loading";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { KeyboardScroll } from "#/platform/keyboard";

import { getCountryList } from "../landing/servedCountries";
import { CountDownButton } from "./countDownButton";

type Phone = Omit<PhoneBindingRequest, "verificationCode">;

/** Asks a member with a social account for a phone number, and confirms it by a code in a text message. */
export function Binding() {
  const { nonce, bindingCallBack } = useRouteParams<"binding">();
  const navigation = useAppNavigation();
  /** Where the phone number is from. The account can belong to another country. */
  const [country, setCountry] = useState(() => mainStore.getState().login.area);
  const [phoneNumber, setPhoneNumber] = useState("");
  const [code, setCode] = useState("");
  const [agreed, setAgreed] = useState(false);
  const fields = useFieldFocus<"phone" | "consent">();
  const countries = useChoices("countries", getCountryList);
  const diallingCode = diallingCodeIn(countries.rows, country);

  const chooseDiallingCode = (rows: readonly SystemParameterRow[]) => {
    const offered = rows.filter(
      ({ code, value }) => Boolean(code) && !traitsOf(value).takesNoPhoneNumbers,
    );
    showWheelPicker({
      title: I18n.t("login.country_list.change"),
      columns: [offered.map((row) => `${row.code} ${countryName(row.value, row.description)}`)],
      chosen: [
        Math.max(
          0,
          offered.findIndex(({ value }) => value === country),
        ),
      ],
      onConfirm: ([row = 0]) => {
        const chosen = offered[row];
        if (chosen) setCountry(chosen.value);
      },
    });
  };

  /** Goes on with the whole number, or lets the member choose a dialling code if the country's is unknown. */
  const withPhone = (goOn: (phone: Phone) => void) =>
    countries.open((rows) => {
      const countryCode = diallingCodeIn(rows, country);
      if (countryCode) goOn({ nonce, country, countryCode, phoneNumber });
      else chooseDiallingCode(rows);
    });

  const codeCall = useReply({ ask: loginApi.getSocialCode });
  const bindingCall = useReply({
    ask: async (phone: Phone) => {
      const { data } = await loginApi.bindSocialMobile({ ...phone, verificationCode: code });
      if (!data.data) throw new Error("The binding brings no login.");
      return data.data;
    },
    onReply: bindingCallBack,
  });

  const sendCode = (rest: () => void) => {
    if (phoneNumber)
      withPhone((phone) => {
        codeCall.send(phone);
        rest();
      });
    else fields.ask("phone", I18n.t("binding.title"));
  };
  const bind = () => {
    if (agreed) withPhone(bindingCall.send);
    else fields.ask("consent", I18n.t("userRegistration.policy_tips"));
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("ciam.login")} navigation={navigation} />
      <View style={styles.page}>
        <KeyboardScroll
          ref={fields.form}
          style={styles.page}
          contentContainerStyle={styles.content}
        >
          <Image source={banner} resizeMode="cover" style={styles.banner} />
          <Image source={logo} resizeMode="contain" style={styles.logo} />
          <View style={styles.form}>
            <Text role="heading" style={styles.title}>
              {I18n.t("binding.title")}
            </Text>
            <Text style={styles.label}>{I18n.t("profile.phone")}</Text>
            <View style={styles.box}>
              <Pressable
                role="button"
                accessibilityLabel={`${countryName(country)} ${diallingCode}`}
                style={[styles.dialling, { width: diallingCode.length === 3 ? 50 : 60 }]}
                onPress={() => countries.open(chooseDiallingCode)}
              >
                <Text style={looks.label}>{diallingCode}</Text>
                <Text style={styles.dropDown}>{glyphs.dropDown}</Text>
              </Pressable>
              <TextInput
                ref={fields.refOf("phone")}
                accessibilityLabel={I18n.t("profile.phone")}
                placeholder={I18n.t("profile.phone")}
                placeholderTextColor={colors.off}
                keyboardType="phone-pad"
                style={styles.input}
                value={phoneNumber}
                clean={removeCharFromString}
                onChangeText={setPhoneNumber}
              />
            </View>
            <Text style={styles.label}>{I18n.t("binding.otp")}</Text>
            <View style={styles.codeRow}>
              <TextInput
                accessibilityLabel={I18n.t("binding.otp")}
                placeholder={I18n.t("binding.otp")}
                placeholderTextColor={colors.off}
                keyboardType="number-pad"
                autoComplete="one-time-code"
                style={[styles.box, styles.input]}
                value={code}
                onChangeText={setCode}
              />
              <CountDownButton
                text={I18n.t("binding.send")}
                resend={I18n.t("binding.resend")}
                style={styles.send}
                onPress={sendCode}
              />
            </View>
            <View style={styles.consent}>
              <TavikCheckBox
                ref={fields.refOf("consent")}
                checked={agreed}
                accessibilityLabel={I18n.t("binding.agreeInfo")}
                checkStatus={() => setAgreed(!agreed)}
              />
              <Text style={styles.sentence}>
                {I18n.t("binding.agreeInfo")} <LegalLink type="pp" text={I18n.t("newTCAndPP.PP")} />{" "}
                {I18n.t("binding.readInfo")} <LegalLink type="tc" text={I18n.t("newTCAndPP.TC")} />
              </Text>
            </View>
            <Button text={I18n.t("ciam.login")} onPress={bind} />
          </View>
          <View style={styles.foot}>
            <Text style={styles.brand}>{I18n.t("footer.brand")}</Text>
            <Image source={banner} resizeMode="cover" style={styles.banner} />
          </View>
        </KeyboardScroll>
        {(countries.isPressed || codeCall.isWaiting || bindingCall.isWaiting) && <Loading />}
      </View>
    </View>
  );
}

const diallingCodeIn = (rows: readonly SystemParameterRow[] = [], country: string): string =>
  rows.find(({ value }) => value === country)?.code ?? "";

function LegalLink({ type, text }: { type: "pp" | "tc"; text: string }) {
  return (
    <Text
      role="link"
      style={styles.link}
      onPress={() => rootNavigation.navigate("clause", { type })}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  banner: { width: "100%", height: 16 },
  logo: { width: 100, height: 48, marginTop: 12, marginLeft: 40 },
  form: { flexGrow: 1, paddingHorizontal: 40, paddingTop: 16, gap: 10 },
  title: { ...looks.heading, marginBottom: 10, color: colors.primary },
  label: { ...looks.label, color: colors.quietText },
  box: { height: 44, flexDirection: "row", backgroundColor: colors.card },
  dialling: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 2 },
  dropDown: { ...glyphLook(12), color: colors.primary },
  input: { ...looks.label, flex: 1, minWidth: 0, paddingHorizontal: 10 },
  codeRow: { flexDirection: "row", gap: 10 },
  send: { width: "35%", height: 44 },
  consent: { flexDirection: "row", gap: 10, marginVertical: 14 },
  sentence: { ...looks.hint, flex: 1 },
  link: { ...looks.link, ...looks.bold },
  foot: { marginTop: 24, gap: 8 },
  brand: { ...looks.hint, color: colors.quietText, textAlign: "center" },
});
