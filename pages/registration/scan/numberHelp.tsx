import { type ReactNode, useState } from "react";
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";

import scanHelpBattery from "#/assets/images/scanHelp/battery.png";
import scanHelpChargerSN from "#/assets/images/scanHelp/chargerSN.png";
import scanHelpProductNumber3 from "#/assets/images/scanHelp/productNumber3.png";
import scanHelpSerialNumber1 from "#/assets/images/scanHelp/serialNumber1.png";
import tesaQR from "#/assets/images/tesaQR.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { Trans } from "#/foundation/text/Trans";
import { ForwardIcon } from "#/foundation/widgets/icons";
import { scaleSizeW } from "#/platform/screen";

/** Where on tools, batteries and chargers the numbers stand that a member types. */
export function NumberHelp() {
  return (
    <>
      <Section title={I18n.t("fullService.product_number")}>
        <Explained i18nKey="fullService.helpModal.pnSectionText" />
        <Picture source={tesaQR} size={[292, 132]} />
        <Picture source={scanHelpProductNumber3} size={[292, 150]} />
      </Section>
      <Section title={I18n.t("fullService.serial_number")}>
        <Explained i18nKey="fullService.battery.snText" />
        <Picture source={scanHelpBattery} size={[290, 260]} />
        <Explained i18nKey="fullService.chargerSN" />
        <Picture source={scanHelpChargerSN} size={[292, 155]} />
        <Explained i18nKey="fullService.helpModal.snSectionText" />
        <Picture source={scanHelpSerialNumber1} size={[292, 150]} />
      </Section>
    </>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const [open, setOpen] = useState(false);
  return (
    <Pressable role="button" aria-expanded={open} onPress={() => setOpen(!open)}>
      <View style={[styles.head, open && styles.openHead]}>
        <View style={open && styles.turned}>
          <ForwardIcon width={20} height={20} fill={colors.text} />
        </View>
        <Text style={styles.title}>{title}</Text>
      </View>
      {open && <View style={styles.content}>{children}</View>}
    </Pressable>
  );
}

const marks = {
  strong: <Text style={looks.bold} />,
  black: <Text style={{ ...looks.bold, color: colors.quietText }} />,
};

const Explained = ({ i18nKey }: { i18nKey: TextKey }) => (
  <Text style={looks.label}>
    <Trans i18nKey={i18nKey} components={marks} />
  </Text>
);

const Picture = ({ source, size: [width, height] }: PictureProps) => (
  <Image
    source={source}
    fadeDuration={0}
    style={[styles.picture, { width: scaleSizeW(width), height: scaleSizeW(height) }]}
  />
);
interface PictureProps {
  source: ImageSourcePropType;
  size: [width: number, height: number];
}

const styles = StyleSheet.create({
  head: {
    minHeight: 48,
    flexDirection: "row",
    gap: 8,
    alignItems: "center",
    paddingHorizontal: 12,
  },
  openHead: { backgroundColor: colors.band },
  turned: { transform: [{ rotate: "90deg" }] },
  title: { ...looks.body, ...looks.medium, flex: 1 },
  content: { padding: 16 },
  picture: { marginVertical: 10, alignSelf: "center" },
});
