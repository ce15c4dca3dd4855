import { Image, StyleSheet, View } from "react-native";

import maintenanceError from "#/assets/images/maintenance_error.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { Trans } from "#/foundation/text/Trans";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { openOfficialWebsite } from "../officialWebsite";

/** Stops visitors from a country without the app. Only the maker's website is left to them. */
export function Refusal({ country }: { country: string }) {
  return (
    <ScreenLayer>
      <View style={styles.window}>
        <View style={styles.card}>
          <Image source={maintenanceError} style={styles.picture} />
          <Text style={looks.headline}>{I18n.t("notServed.country.title")}</Text>
          <Text style={styles.text}>
            <Trans
              i18nKey="notServed.country.reason"
              values={{ country }}
              components={{ country: <Text style={looks.bold} /> }}
            />
          </Text>
          <Text style={styles.text}>
            <Trans
              i18nKey="notServed.country.advice"
              components={{
                site: <Text role="link" style={looks.link} onPress={openOfficialWebsite} />,
              }}
            />
          </Text>
          <TouchableButton
            text={I18n.t("notServed.visit")}
            style={styles.button}
            onPress={openOfficialWebsite}
          />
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
    backgroundColor: colors.ground,
  },
  picture: { width: 54, height: 54 },
  text: { ...looks.body, textAlign: "center" },
  button: { marginTop: 12 },
});
