import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import qrAndDmcCode from "#/assets/images/qrAndDmcCode.png";
import tesaQR from "#/assets/images/tesaQR.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { useReply } from "#/foundation/api/useReply";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { InfoIcon } from "#/foundation/widgets/icons";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { links } from "#/platform/links";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { errorContent } from "./errorContent";

/** Ends a registration that cannot go on, and says whom to ask. */
export function ErrorPage() {
  const params = useRouteParams<"error">() ?? {};
  const content = errorContent(params);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle />
      <ScrollView contentContainerStyle={styles.body}>
        {content.variant === "label" ? (
          <LabelQuestion address={content.address} />
        ) : (
          <>
            <View style={[styles.told, content.variant === "plain" && styles.middle]}>
              <View style={styles.mark}>
                <InfoIcon />
              </View>
              <Text style={styles.message}>{I18n.t(content.message)}</Text>
              {content.advice && <Text style={styles.caption}>{I18n.t(content.advice)}</Text>}
              {content.scanResult ? (
                <Text numberOfLines={2} style={styles.scanned}>
                  {content.scanResult}
                </Text>
              ) : null}
            </View>
            {content.variant === "rescan" && <CodePlaces />}
            <ServiceContact />
          </>
        )}
      </ScrollView>
    </View>
  );
}

function LabelQuestion({ address }: { address: string }) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.label}>
      <Text style={styles.message}>{I18n.t("registration.tesaQRCode_content")}</Text>
      <Text numberOfLines={2} style={styles.scanned}>
        {address}
      </Text>
      <View style={styles.answers}>
        <TouchableButton
          text={I18n.t("registration.yes")}
          onPress={() => void links.openPage(address)}
        />
        <TouchableButton
          type={ButtonType.TRANSPARENT_WITH_BORDER}
          text={I18n.t("registration.no")}
          onPress={() => navigation.goBack()}
        />
      </View>
      <Text style={styles.tip}>{I18n.t("registration.tesaQRCode_tip")}</Text>
      <Image source={tesaQR} style={styles.labelPicture} />
    </View>
  );
}

/** Where on the tool the right one of two codes is. */
function CodePlaces() {
  const navigation = useAppNavigation();
  const title = I18n.t("registration.codePlaces.title");
  return (
    <View style={styles.places}>
      <Pressable
        role="button"
        accessibilityLabel={title}
        onPress={() => navigation.navigate("previewImage", { title, imageUrl: qrAndDmcCode })}
      >
        <Image source={qrAndDmcCode} resizeMode="contain" style={styles.placesPicture} />
      </Pressable>
      <Text style={styles.caption}>{I18n.t("registration.codePlaces.dataMatrix")}</Text>
      <Text style={styles.caption}>{I18n.t("registration.codePlaces.qr")}</Text>
    </View>
  );
}

/** The country's hotline, or its e-mail address where there is none. */
function ServiceContact() {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const { reply } = useReply({
    about: country,
    ask: loadCountryAttributes,
    // The message above says enough without it.
    isSilent: true,
  });
  const { Hotline: phone, "Service Email": email } = reply ?? {};
  if (!phone && !email) return null;
  return (
    <View style={styles.contact}>
      <Text style={styles.caption}>
        {phone ? I18n.t("common.hotline_content") : `${I18n.t("userRegistration.email")}:`}
      </Text>
      <Pressable
        role="link"
        style={styles.contactLink}
        onPress={() => void (phone ? links.dial(phone) : links.writeMail(email ?? ""))}
      >
        <Text style={styles.contactGlyph}>{phone ? glyphs.hotline : glyphs.mailUnread}</Text>
        <Text style={styles.contactText}>{phone || email}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: scaleSizeW(24), paddingBottom: scaleSizeH(24) },
  told: { gap: 12, paddingVertical: scaleSizeH(32) },
  middle: { flex: 1, justifyContent: "center" },
  mark: { alignItems: "center", paddingBottom: 8 },
  message: { ...looks.title, ...looks.regular, textAlign: "center" },
  scanned: { ...looks.label, textAlign: "center", color: colors.quietText },
  label: { gap: 16, paddingTop: scaleSizeH(32), alignItems: "center" },
  answers: { width: "100%", gap: 12, paddingVertical: 8 },
  tip: { ...looks.label, color: colors.quietText },
  labelPicture: { width: scaleSizeW(292), height: scaleSizeW(132) },
  places: {
    width: "85%",
    alignSelf: "center",
    padding: 16,
    gap: 8,
    backgroundColor: colors.paleGround,
  },
  placesPicture: { width: "100%", height: scaleSizeH(90) },
  caption: { ...looks.label, textAlign: "center", color: colors.quietText },
  contact: { marginTop: scaleSizeH(40) },
  contactLink: {
    minHeight: touchHeight(48),
    flexDirection: "row",
    gap: 8,
    alignItems: "center",
    justifyContent: "center",
  },
  contactGlyph: { ...glyphLook(20), color: colors.primary },
  contactText: { ...looks.title, ...looks.regular, flexShrink: 1, color: colors.primary },
});
