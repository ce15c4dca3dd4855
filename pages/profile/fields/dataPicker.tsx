import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { MonthCalendar } from "#/common/widgets/monthCalendar";
import { DATE_PATTERN, dateFormatY } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { DebounceButton } from "#/foundation/widgets/debounceButton";
import { TavikModal } from "#/foundation/widgets/tavikModal";

interface DataPickerProps {
  /** "DD-MM-YYYY" or empty. */
  value?: string;
  /** Gets the day as "YYYY-MM-DD", or nothing when none was chosen. */
  onSave: (day: string | null) => void;
  onHide: () => void;
}

/** A calendar up to today, where past days are easier to find than on wheels. Open for as long as it is rendered. */
export function DataPicker({ value, onSave, onHide }: DataPickerProps) {
  const [today] = useState(() => dateFormatY(new Date()) ?? "");
  const [day, setDay] = useState(() => dateFormatY(value, DATE_PATTERN));
  return (
    <TavikModal
      visible
      onClose={onHide}
      onBack={onHide}
      footer={() => (
        <View style={styles.foot}>
          <DebounceButton title={I18n.t("profile.save")} onPress={() => onSave(day)} />
        </View>
      )}
    >
      <MonthCalendar
        texts={{
          months: I18n.t("pointDetail.months"),
          weekdays: I18n.t("profile.weekdays"),
          previous: I18n.t("toolsForYou.prev"),
          next: I18n.t("toolsForYou.next"),
        }}
        lastDay={today}
        chosen={day ?? undefined}
        onChoose={setDay}
      />
    </TavikModal>
  );
}

const styles = StyleSheet.create({ foot: { padding: 20 } });
