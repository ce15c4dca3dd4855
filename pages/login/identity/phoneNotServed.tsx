import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import imageplaceholder from "#/assets/images/imageplaceholder.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { I18n } from "#/foundation/text/I18n";
import { Trans } from "#/foundation/text/Trans";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH } from "#/platform/screen";

import { openOfficialWebsite } from "../officialWebsite";

/** The end of the road for members whose mobile number belongs to a country without the service. */
export function PhoneNotServed() {
  return (
    <View style={styles.page}>
      <TavikHeaderWithLogo />
      <ScrollView>
        <Image source={imageplaceholder} resizeMode="cover" style={styles.picture} />
        <View style={styles.block}>
          <Text role="heading" style={styles.title}>
            {I18n.t("notServed.phone.title")}
          </Text>
          <Text style={styles.text}>{I18n.t("notServed.phone.reason")}</Text>
          <Text style={[styles.text, styles.advice]}>
            <Trans
              i18nKey="notServed.phone.advice"
              components={{
                site: <Text role="link" style={styles.link} onPress={openOfficialWebsite} />,
              }}
            />
          </Text>
          <View style={styles.button}>
            <TouchableButton
              type={ButtonType.PRIMARY_INVERTED}
              text={I18n.t("notServed.visit")}
              onPress={openOfficialWebsite}
            />
          </View>
          <Pressable
            role="button"
            style={styles.back}
            onPress={() => rootNavigation.navigate("loginPage")}
          >
            <Text style={styles.text}>{I18n.t("notServed.back")}</Text>
          </Pressable>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primary },
  picture: { width: "100%", height: scaleSizeH(300), minHeight: 300, maxHeight: 375 },
  block: { width: "90%", alignSelf: "center", paddingTop: 40, paddingBottom: 24 },
  title: { ...looks.headline, marginBottom: 16, color: colors.onDark, textAlign: "center" },
  text: { ...looks.body, color: colors.onDark },
  advice: { marginTop: 30 },
  link: {
    color: colors.onDark,
    ...looks.bold,
    textDecorationLine: "underline",
  },
  button: { marginTop: 60 },
  back: { minHeight: 44, marginTop: 20, alignItems: "center", justifyContent: "center" },
});
