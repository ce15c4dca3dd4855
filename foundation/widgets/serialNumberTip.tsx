import { type ReactNode, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import scanHelpBattery from "#/assets/images/scanHelp/battery.png";
import scanHelpChargerSN from "#/assets/images/scanHelp/chargerSN.png";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";
import { Trans } from "../text/Trans";

interface ProductInfo {
  isBattery?: boolean;
  isCharger?: boolean;
}

/** Shows where the serial number of a battery or charger is printed. */
export function SerialNumberTip({ productInfo }: { productInfo: ProductInfo }) {
  const wanted = kindOf(productInfo);
  // Keeps the last kind: the window still shows it while it closes, when the product is already gone.
  const [kind, setKind] = useState(wanted);
  if (wanted && wanted !== kind) setKind(wanted);
  if (!kind) return null;

  const { body, picture, aspectRatio } = tips[kind];
  return (
    <View style={styles.tip}>
      <Text style={styles.title}>{I18n.t("fullService.battery.title")}</Text>
      <Text style={looks.label}>{body()}</Text>
      <Image source={picture} resizeMode="contain" style={[styles.picture, { aspectRatio }]} />
    </View>
  );
}

function kindOf({ isBattery, isCharger }: ProductInfo): keyof typeof tips | undefined {
  if (isBattery) return "battery";
  return isCharger ? "charger" : undefined;
}

const asSentence = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const marks = { strong: <Text style={looks.bold} /> };

const tips = {
  battery: {
    picture: scanHelpBattery,
    aspectRatio: 290 / 260,
    body: (): ReactNode => (
      <Text>
        <Trans i18nKey="fullService.battery.snText" components={marks} />
        {` ${asSentence(I18n.t("fullService.battery.noNeedInput"))}`}
      </Text>
    ),
  },
  charger: {
    picture: scanHelpChargerSN,
    aspectRatio: 292 / 155,
    body: (): ReactNode => <Trans i18nKey="fullService.chargerSN" components={marks} />,
  },
};

const styles = StyleSheet.create({
  tip: { gap: 8 },
  title: { ...looks.label, ...looks.bold },
  // The height follows from the width, not from the file.
  picture: { width: "100%", height: "auto" },
});
