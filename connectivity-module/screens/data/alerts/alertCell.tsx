import { useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { formatAlertTime } from "#/connectivity-module/state/alertTimes";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import type { ToolAlert } from "#/connectivity-module/vocabulary/alerts";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { AlertIcon } from "./alertIcon";
import { alertText } from "./alertText";

const { darkGray, lightGray50, tavikBlue90, white } = ConnectivityColors;

/** The background of an alert, tinted while the alert is unread. */
export const groundOf = ({ read }: ToolAlert) => ({ backgroundColor: read ? white : tavikBlue90 });

export function AlertCell({ alert }: { alert: ToolAlert }) {
  const ground = groundOf(alert);
  return (
    <>
      <View style={[styles.block, ground]}>
        <View style={styles.heading}>
          <View style={styles.icon}>
            <AlertIcon type={alert.type} />
          </View>
          <Text style={styles.title}>{alertText(alert.title)}</Text>
          <AlertTime date={alert.date} />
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

const lookers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One clock for the whole list, so that all its times are drawn together. */
function everySecond(look: () => void) {
  lookers.add(look);
  timer ??= setInterval(() => {
    for (const each of lookers) each();
  }, 1000);
  return () => {
    lookers.delete(look);
    if (lookers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** Keeps the time up to date while the list is open, and renders again only when the text changes. */
function AlertTime({ date }: Pick<ToolAlert, "date">) {
  const time = useSyncExternalStore(everySecond, () => formatAlertTime(date));
  return <Text style={styles.time}>{time}</Text>;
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
