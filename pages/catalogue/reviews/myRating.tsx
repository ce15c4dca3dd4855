import { StyleSheet, View } from "react-native";

import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { StarRating } from "#/foundation/widgets/starRating";
import { scaleSizeW } from "#/platform/screen";

interface MyRatingProps {
  rating: number;
  starSize: number;
}

/** How many stars the member gave. */
export const MyRating = ({ rating, starSize }: MyRatingProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{I18n.t("myTools.my_review")}</Text>
    <StarRating disabled rating={rating} starSize={scaleSizeW(starSize)} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  label: { ...looks.label, ...looks.medium },
});
