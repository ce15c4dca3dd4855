import { Image, StyleSheet, View } from "react-native";

import { toolPictures } from "#/assets/images/tools";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { compatibleTools } from "./compatibleTools";

export const CompatibleToolList = () =>
  compatibleTools().map(({ picture, name, description }) => (
    <View key={name} style={styles.tool}>
      <Image source={toolPictures[picture].thumb} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={TrlonTextStyles.regular.normal}>{tc(name)}</Text>
        <Text style={TrlonTextStyles.regular.xsmall}>{tc(description)}</Text>
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  tool: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: padding.xxxsmall,
    paddingRight: padding.large,
    backgroundColor: ConnectivityColors.white,
  },
  picture: { width: scaleSizeW(70), height: scaleSizeW(50), marginHorizontal: margin.custom(5) },
  texts: { flex: 1 },
});
