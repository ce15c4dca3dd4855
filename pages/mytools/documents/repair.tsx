import { useState } from "react";
import { StyleSheet, View } from "react-native";

import needGuarantee from "#/assets/images/need_guarantee.png";
import warrantyStandard2023 from "#/assets/images/warranty_standard_2023.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { chinaAfterSales } from "#/foundation/settings/appSettings";
import { I18n } from "#/foundation/text/I18n";
import { PictureWindow } from "#/foundation/widgets/pictureViewer";
import { links } from "#/platform/links";

import { AfterSalesPage, boldChinese, PagePicture } from "./afterSalesPage";
import { repairs } from "./afterSalesTexts";

const { serviceCentre, serviceHotline, serviceEmail, serviceAddress } = chinaAfterSales;

const standard = [warrantyStandard2023];

/** How members in China reach the service centre. */
export function Repair() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AfterSalesPage title={I18n.t("landing.more.i_want_repair")}>
      <Text style={styles.heading}>{serviceCentre}</Text>
      <View>
        <Text style={styles.label}>{repairs.hotline}</Text>
        {/* The last digits aren't dialled: they are choices in the menu of the hotline. */}
        <Text role="link" style={styles.link} onPress={() => void links.dial(serviceHotline)}>
          {`${serviceHotline}-3-2`}
        </Text>
      </View>
      <View>
        <Text style={styles.label}>{repairs.email}</Text>
        <Text role="link" style={styles.link} onPress={() => void links.writeMail(serviceEmail)}>
          {serviceEmail}
        </Text>
      </View>
      <View>
        <Text style={styles.label}>{repairs.address}</Text>
        <Text style={looks.body}>{serviceAddress}</Text>
      </View>
      <Text style={styles.label}>{repairs.process}</Text>
      <PagePicture source={needGuarantee} label={repairs.process} />
      <Text style={looks.hint}>
        {repairs.more}
        <Text role="link" style={styles.standard} onPress={() => setIsOpen(true)}>
          {repairs.standard}
        </Text>
      </Text>
      <PictureWindow
        visible={isOpen}
        pictures={standard}
        ignoresBackKey
        onClose={() => setIsOpen(false)}
      />
    </AfterSalesPage>
  );
}

const styles = StyleSheet.create({
  heading: { ...looks.heading, ...boldChinese },
  label: { ...looks.body, ...boldChinese },
  // Higher than its line, so that it is easier to hit.
  link: { ...looks.body, color: colors.primary, paddingVertical: 11, marginVertical: -11 },
  standard: { color: colors.primary },
});
