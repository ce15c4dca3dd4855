import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { MonthCalendar } from "#/common/widgets/monthCalendar";
import { calendarNames, dayOf } from "#/connectivity-module/host/dates";
import { tc } from "#/connectivity-module/host/texts";
import { padding } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

/** Nothing was recorded before. */
const firstDay = "2021-01-01";

/** On which days the tool has worked. */
export function ActivityCalendar({ days }: { days: readonly string[] }) {
  const [today] = useState(() => dayOf(Date.now()));
  const { monthNames, dayNamesShort } = calendarNames();
  return (
    <View style={styles.calendar}>
      <MonthCalendar
        texts={{
          months: monthNames,
          weekdays: dayNamesShort,
          previous: tc("spoken.previousMonth"),
          next: tc("spoken.nextMonth"),
        }}
        firstDay={firstDay}
        lastDay={today}
        marked={new Set(days)}
        color={ConnectivityColors.tavikBlue50}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: padding.xxxsmall, backgroundColor: ConnectivityColors.white },
});
