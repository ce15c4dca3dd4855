import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import type { ToolAlert } from "#/connectivity-module/vocabulary/alerts";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { AlertIcon } from "./alertIcon";
import { alertText } from "./alertText";

const { darkGray, lightGray50, tavikBlue90, white } = ConnectivityColors;

/** The background of an alert, tinted while the alert is unread. */
export const groundOf = ({ read }: ToolAlert) => ({ backgroundColor: read ? white : tavikBlue90 });

export interface AlertCellProps {
  alert: ToolAlert;
  /** How long ago it came, in words. */
  time: string;
}

export function AlertCell({ alert, time }: AlertCellProps) {
  const ground = groundOf(alert);
  return (
    <>
      <View style={[styles.block, ground]}>
        <View style={styles.heading}>
          <View style={styles.icon}>
            <AlertIcon type={alert.type} />
          </View>
          <Text style={styles.title}>{alertText(alert.title)}</Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        <Text testID="preview" numberOfLines={2} style={styles.content}>
          {alertText(alert.content)}
        </Text>
      </View>
      <View style={styles.divider}>
        <View style={[styles.dividerStart, ground]} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { padding: padding.small },
  heading: { flexDirection: "row", alignItems: "center" },
  icon: { width: padding.xxlarge, alignItems: "flex-start" },
  title: { ...TrlonTextStyles.bold.normal, flex: 1 },
  time: { ...TrlonTextStyles.regular.xsmall, marginLeft: padding.xxxsmall, color: darkGray },
  content: { ...TrlonTextStyles.regular.small, marginLeft: padding.xxlarge },
  divider: { height: 1, backgroundColor: lightGray50 },
  dividerStart: { width: scaleSizeW(20), height: 1 },
});
