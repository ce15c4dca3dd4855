import { useEffect, useId, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { listOfOptions, rowOfMany } from "#/platform/keyboard";
import { motion } from "#/platform/motion";

import { colors } from "../looks/colors";
import { lines } from "../looks/lines";
import { looks } from "../looks/text";
import { unseen } from "../looks/unseen";
import { Text } from "../widgets/text";
import { showLayer } from "./layers";
import { Sheet, SheetText } from "./sheet";

export interface WheelPickerOptions {
  /** Names the sheet and each of its wheels; what has opened them has the same name. */
  title: string;
  /** Only screen readers tell it. */
  hidesTitle?: boolean;
  confirmText: string;
  cancelText: string;
  /**
   * The rows of each column. A function gets the chosen positions, for columns that depend on earlier ones: the days of
   * the chosen month, say.
   */
  columns:
    | readonly (readonly string[])[]
    | ((chosen: readonly number[]) => readonly (readonly string[])[]);
  /** The initial positions; 0 for a column that is left out or does not have that row. */
  chosen?: readonly number[];
  onConfirm: (chosen: number[]) => void;
  onCancel?: () => void;
  /** Keep the picker open after a choice, which may still be refused. The caller closes it. */
  staysOpen?: boolean;
}

/** Shows wheels at the bottom of the window. Returns a function that closes them without a choice. */
export function showWheelPicker({
  onConfirm,
  onCancel,
  staysOpen = false,
  ...wheels
}: WheelPickerOptions): () => void {
  const cancel = (close: () => void) => {
    close();
    onCancel?.();
  };
  return showLayer(
    (close) => (
      <Wheels
        {...wheels}
        onCancel={() => cancel(close)}
        onConfirm={(chosen) => {
          if (!staysOpen) close();
          onConfirm(chosen);
        }}
      />
    ),
    cancel,
  );
}

function Wheels(props: WheelPickerOptions & { onCancel: () => void }) {
  const { title, hidesTitle, confirmText, cancelText, columns, onConfirm, onCancel } = props;
  const rowsFor = (chosen: readonly number[]) =>
    typeof columns === "function" ? columns(chosen) : columns;
  const [chosen, setChosen] = useState(() => fitting(rowsFor, props.chosen ?? []));
  /** The current positions of the wheels: "confirm" may be pressed while one is still turning. */
  const turning = useRef(chosen);

  const turn = (column: number, row: number, resting: boolean) => {
    turning.current = replaced(turning.current, column, row);
    if (resting) {
      turning.current = fitting(rowsFor, turning.current);
      setChosen(turning.current);
    }
  };

  return (
    <Sheet onDismiss={onCancel}>
      <View style={styles.bar}>
        <Pressable role="button" style={styles.key} onPress={onCancel}>
          <SheetText>{cancelText}</SheetText>
        </Pressable>
        <View role="heading" style={hidesTitle ? unseen : styles.title}>
          <SheetText color={colors.text}>{title}</SheetText>
        </View>
        <Pressable
          role="button"
          style={styles.key}
          onPress={() => onConfirm(fitting(rowsFor, turning.current))}
        >
          <SheetText bold>{confirmText}</SheetText>
        </Pressable>
      </View>
      <View style={styles.wheels}>
        <View style={styles.mark} />
        {rowsFor(chosen).map((rows, column) => (
          <Wheel
            key={column}
            name={title}
            rows={rows}
            chosen={chosen[column] ?? 0}
            onTurn={(row, resting) => turn(column, row, resting)}
          />
        ))}
      </View>
    </Sheet>
  );
}

/** The positions, each limited to the rows that its column has, from the first column on. */
function fitting(
  rowsFor: (chosen: readonly number[]) => readonly (readonly string[])[],
  wanted: readonly number[],
): number[] {
  let chosen = rowsFor(wanted).map((_rows, column) => wanted[column] ?? 0);
  for (const column of chosen.keys()) {
    const last = (rowsFor(chosen)[column]?.length ?? 0) - 1;
    chosen = replaced(chosen, column, Math.max(0, Math.min(chosen[column] ?? 0, last)));
  }
  return chosen;
}

const replaced = (chosen: readonly number[], column: number, row: number) =>
  chosen.map((old, at) => (at === column ? row : old));

interface WheelProps {
  name: string;
  rows: readonly string[];
  chosen: number;
  onTurn: (row: number, resting: boolean) => void;
}

function Wheel({ name, rows, chosen, onTurn }: WheelProps) {
  const list = useRef<ScrollView>(null);
  const id = useId();
  const shown = useRef(-1);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The row that was tapped, while the wheel is still scrolling there. */
  const tapped = useRef<number>(undefined);
  const isTouched = useRef(false);

  const stand = () => {
    if (shown.current !== chosen)
      list.current?.scrollTo({ y: chosen * rowHeight, animated: false });
    shown.current = chosen;
  };
  useEffect(stand, [chosen, rows.length]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const scrolled = (y: number) => {
    const passing = Math.max(0, Math.min(Math.round(y / rowHeight), rows.length - 1));
    if (passing === tapped.current) tapped.current = undefined;
    const row = tapped.current ?? passing;
    shown.current = row;
    onTurn(row, false);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => onTurn(row, true), 120);
  };

  return (
    <ScrollView
      ref={list}
      {...listOfOptions({
        rows,
        chosen,
        choose: (row) => onTurn(row, true),
        chosenId: `${id}${chosen}`,
      })}
      accessibilityLabel={name}
      tabIndex={0}
      nestedScrollEnabled
      snapToInterval={rowHeight}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={styles.wheel}
      contentContainerStyle={styles.rows}
      onLayout={() => {
        // On a busy device this comes so late that the member has turned the wheel already.
        if (!isTouched.current) stand();
      }}
      onTouchStart={() => {
        isTouched.current = true;
        tapped.current = undefined;
      }}
      onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.y)}
    >
      {rows.map((text, row) => (
        <Pressable
          key={row}
          {...rowOfMany}
          id={`${id}${row}`}
          role="option"
          aria-selected={row === chosen}
          style={styles.row}
          onPress={() => {
            isTouched.current = true;
            tapped.current = row;
            onTurn(row, false);
            list.current?.scrollTo({ y: row * rowHeight, animated: !motion.reduced() });
          }}
        >
          <Text numberOfLines={1} style={[styles.text, row === chosen && styles.chosen]}>
            {text}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const rowHeight = 40;
const rowsInSight = 5;
const margin = ((rowsInSight - 1) / 2) * rowHeight;

const styles = StyleSheet.create({
  bar: {
    ...lines.below,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  key: { minHeight: 48, minWidth: 72, paddingHorizontal: 16, justifyContent: "center" },
  title: { flex: 1, paddingVertical: 8 },
  wheels: { flexDirection: "row", paddingHorizontal: 16, marginVertical: 8 },
  mark: {
    position: "absolute",
    top: margin,
    left: 16,
    right: 16,
    height: rowHeight,
    backgroundColor: colors.card,
  },
  wheel: {
    flex: 1,
    height: rowsInSight * rowHeight,
    // Makes browsers stop at a row; phones use `snapToInterval`.
    ...({ scrollSnapType: "y mandatory", scrollPaddingTop: margin } as object),
  },
  rows: { paddingVertical: margin },
  row: {
    height: rowHeight,
    justifyContent: "center",
    paddingHorizontal: 4,
    ...({ scrollSnapAlign: "start" } as object),
  },
  text: { ...looks.button, ...looks.regular, color: colors.faintText, textAlign: "center" },
  chosen: { color: colors.primary },
});
