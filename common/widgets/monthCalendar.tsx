import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { announce } from "#/platform/announce";

import { colors } from "../looks/colors";
import { glyphLook, looks } from "../looks/text";
import { daysOf, monthOf, moved, partsOf, titleOf } from "./months";
import { Text } from "./text";

export interface CalendarTexts {
  /** Starting with January. */
  months: readonly string[];
  /** Abbreviated, starting with Sunday. */
  weekdays: readonly string[];
  previous: string;
  next: string;
}

interface MonthCalendarProps {
  texts: CalendarTexts;
  /** Days are written "YYYY-MM-DD". The arrows lead no further than the months of the first and the last day. */
  firstDay?: string;
  lastDay: string;
  /** The calendar opens at this day's month, or else at that of the last day. */
  chosen?: string;
  /** These days get a dot. */
  marked?: ReadonlySet<string>;
  /** Without it the calendar is read-only. */
  onChoose?: (day: string) => void;
  color?: string;
}

function nameOf(month: string, { months }: CalendarTexts): string {
  const { year, number } = partsOf(month);
  return titleOf(months[number - 1] ?? "", year);
}

/** One month at a time. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { texts, firstDay = "0000-01-01", lastDay, chosen, marked, onChoose } = props;
  const { color = colors.primary } = props;
  const [month, setMonth] = useState(monthOf(chosen ?? lastDay));
  const [choosesYear, setChoosesYear] = useState(false);
  const { year } = partsOf(month);
  const name = nameOf(month, texts);
  const { daysBefore, days } = daysOf(month);
  const turn = (by: -1 | 1) => {
    const next = moved(month, by);
    setMonth(next);
    announce(nameOf(next, texts));
  };

  const openYear = (chosenYear: number) => {
    const wanted = `${chosenYear}${month.slice(4)}`;
    setMonth(wanted > monthOf(lastDay) ? monthOf(lastDay) : wanted);
    setChoosesYear(false);
  };
  return (
    <View>
      <View style={styles.bar}>
        <Arrow
          {...{ glyph: "back", label: texts.previous, color }}
          isLocked={choosesYear || month <= monthOf(firstDay)}
          onPress={() => turn(-1)}
        />
        <Pressable
          role={onChoose && "button"}
          disabled={!onChoose}
          aria-expanded={onChoose && choosesYear}
          accessibilityLabel={name}
          style={styles.name}
          onPress={() => setChoosesYear(!choosesYear)}
        >
          <Text aria-live="polite" style={styles.nameText}>
            {name}
          </Text>
          {onChoose && <Text style={[styles.glyph, { color }]}>{glyphs.down}</Text>}
        </Pressable>
        <Arrow
          {...{ glyph: "forward", label: texts.next, color }}
          isLocked={choosesYear || month >= monthOf(lastDay)}
          onPress={() => turn(1)}
        />
      </View>
      {choosesYear ? (
        <Years {...{ firstDay, lastDay, year, color }} onChoose={openYear} />
      ) : (
        <View role={onChoose && "radiogroup"} style={[styles.room, styles.days]}>
          {texts.weekdays.map((weekday, at) => (
            <Text key={at} numberOfLines={1} style={styles.weekday}>
              {weekday}
            </Text>
          ))}
          {Array.from({ length: daysBefore }, (_, at) => (
            <View key={at} style={styles.cell} />
          ))}
          {days.map((day, at) => (
            <Day
              key={day}
              number={at + 1}
              name={`${at + 1} ${name}`}
              isChosen={day === chosen}
              isMarked={marked?.has(day) ?? false}
              isOff={day < firstDay || day > lastDay}
              color={color}
              onPress={onChoose && (() => onChoose(day))}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface ArrowProps {
  glyph: "back" | "forward";
  label: string;
  color: string;
  isLocked: boolean;
  onPress: () => void;
}

const Arrow = ({ glyph, label, color, isLocked, onPress }: ArrowProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    disabled={isLocked}
    style={[styles.arrow, isLocked && styles.locked]}
    onPress={onPress}
  >
    <Text style={[styles.glyph, { color }]}>{glyphs[glyph]}</Text>
  </Pressable>
);

interface DayProps {
  number: number;
  /** What screen readers say. */
  name: string;
  isChosen: boolean;
  isMarked: boolean;
  isOff: boolean;
  color: string;
  onPress?: () => void;
}

function Day({ number, name, isChosen, isMarked, isOff, color, onPress }: DayProps) {
  const content = (
    <View style={[styles.day, isChosen && { backgroundColor: color }]}>
      <Text style={[looks.label, isOff && styles.off, isChosen && styles.chosen]}>{number}</Text>
      {isMarked && (
        <View style={[styles.dot, { backgroundColor: isChosen ? colors.onDark : color }]} />
      )}
    </View>
  );
  if (onPress) {
    return (
      <Pressable
        role="radio"
        aria-checked={isChosen}
        accessibilityLabel={name}
        disabled={isOff}
        style={styles.cell}
        onPress={onPress}
      >
        {content}
      </Pressable>
    );
  }
  // In a read-only calendar the marked days are all that a screen reader has to announce.
  return (
    <View
      {...(isMarked ? { role: "img", accessibilityLabel: name } : { "aria-hidden": true })}
      style={styles.cell}
    >
      {content}
    </View>
  );
}

interface YearsProps {
  firstDay: string;
  lastDay: string;
  year: number;
  color: string;
  onChoose: (year: number) => void;
}

/** How many years a calendar without a first day goes back: nobody is older. */
const longestLife = 120;

/** Leads to days long past, such as a birthday. */
function Years({ firstDay, lastDay, year, color, onChoose }: YearsProps) {
  const last = partsOf(lastDay).year;
  const first = Math.max(partsOf(firstDay).year, last - longestLife);
  return (
    <ScrollView nestedScrollEnabled style={styles.room} contentContainerStyle={styles.days}>
      {Array.from({ length: last - first + 1 }, (_, at) => last - at).map((offered) => (
        <Pressable
          key={offered}
          role="radio"
          aria-checked={offered === year}
          style={styles.year}
          onPress={() => onChoose(offered)}
        >
          <Text style={[looks.body, offered === year && [looks.bold, { color }]]}>{offered}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const cellHeight = 44;
const weekdayHeight = 28;

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  arrow: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  locked: { opacity: 0.3 },
  glyph: glyphLook(18),
  name: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
  nameText: { ...looks.body, ...looks.bold },
  // Always high enough for six weeks, so that nothing below moves with the month.
  room: { height: weekdayHeight + 6 * cellHeight },
  days: { flexDirection: "row", flexWrap: "wrap", alignContent: "flex-start" },
  weekday: {
    ...looks.hint,
    width: `${100 / 7}%`,
    height: weekdayHeight,
    textAlign: "center",
    color: colors.faintText,
  },
  cell: {
    width: `${100 / 7}%`,
    height: cellHeight,
    alignItems: "center",
    justifyContent: "center",
  },
  day: { width: 38, height: 38, borderRadius: 19, alignItems: "center", justifyContent: "center" },
  chosen: { ...looks.bold, color: colors.onDark },
  off: { color: colors.off },
  dot: { position: "absolute", bottom: 1, width: 6, height: 6, borderRadius: 3 },
  year: { width: "25%", height: 48, alignItems: "center", justifyContent: "center" },
});
