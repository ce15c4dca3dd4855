import { Image, StyleSheet, View } from "react-native";

import { maintenanceError } from "../../../assets/images";
import { ScreenLayer } from "../../../foundation/overlays/layers";
import { appSettings } from "../../../foundation/settings/appSettings";
import { COLOR, colorCodes } from "../../../foundation/styles/palettes";
import { Text } from "../../../foundation/widgets/text";
import { TouchableButton } from "../../../foundation/widgets/touchableButton";
import { links } from "../../../platform/links";
import { refusalText } from "./fixedTexts";

const openWebsite = () =>
  void links.openPage(
    `${appSettings.currentEnv.baseURL}/api/masterdata-service/location/redirect/officialWebsite`,
  );

/** Stops visitors from a country without the app. Only the maker's website is left to them. */
export function Refusal({ visible, country }: { visible: boolean; country: string }) {
  return (
    <ScreenLayer visible={visible}>
      <View style={styles.window}>
        <View style={styles.card}>
          <Image source={maintenanceError} style={styles.picture} />
          <Text style={styles.title}>{refusalText.title}</Text>
          <Text style={styles.text}>
            {refusalText.before} <Text style={styles.country}>{country}</Text> {refusalText.after}
          </Text>
          <Text style={styles.text}>
            {refusalText.beforeLink}{" "}
            <Text role="link" style={styles.link} onPress={openWebsite}>
              {refusalText.link}
            </Text>{" "}
            {refusalText.afterLink}
          </Text>
          <TouchableButton text={refusalText.button} style={styles.button} onPress={openWebsite} />
        </View>
      </View>
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center" },
  card: {
    width: "90%",
    maxWidth: 400,
    padding: 24,
    alignItems: "center",
    gap: 12,
    backgroundColor: COLOR.white,
  },
  picture: { width: 54, height: 54 },
  title: { fontFamily: "TavikSans-Bold", fontSize: 24 },
  text: { fontSize: 15, lineHeight: 22, textAlign: "center" },
  country: { fontFamily: "TavikSans-Bold" },
  link: { color: colorCodes.C, textDecorationLine: "underline" },
  button: { marginTop: 12 },
});
