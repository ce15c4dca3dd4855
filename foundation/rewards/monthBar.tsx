import { StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

/** Above the entries of a month. */
export const MonthBar = ({ name }: { name: string }) => (
  <Text role="heading" style={styles.month}>
    {name}
  </Text>
);

const styles = StyleSheet.create({
  month: {
    ...looks.label,
    ...looks.medium,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: colors.quietText,
    backgroundColor: colors.band,
  },
});
