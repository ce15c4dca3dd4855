import { StyleSheet, View } from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";

import { tc } from "../host/texts";
import { ConnectivityColors } from "../vocabulary/palette";
import { TrlonTextStyles } from "./looks";

/** Replaces a control, at the same height, until the tool has reported the value. */
export const UnknownValue = () => (
  <View style={styles.place}>
    <Text style={styles.text}>{tc("error.notAvailable")}</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { minHeight: fingerHeight, alignItems: "flex-end", justifyContent: "center" },
  text: { ...TrlonTextStyles.regular.normal, color: ConnectivityColors.darkGray },
});
