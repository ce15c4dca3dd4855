import { Pressable, StyleSheet, View } from "react-native";
import type { GestureResponderEvent, TextInputProps } from "react-native";

import { scaleSizeH, scaleSizeW, setSpText } from "../../platform/screen";
import { colorCodes } from "../styles/palettes";

import { ForwardMark } from "./formRow";
import { Text, TextInput } from "./text";

interface CommonProps extends Pick<
  TextInputProps,
  "placeholder" | "value" | "editable" | "onBlur" | "maxLength" | "keyboardType"
> {
  title: string;
  /** A note below the row. */
  desc?: string;
  must?: boolean;
  gotoSelect?: () => void;
  handleOnFocus?: TextInputProps["onFocus"];
}

/** What stands at the right of the row, and so what a change hands over. */
type KindProps =
  | { t?: "input"; handleOnChange?: (text: string) => void }
  | { t: "date"; handleOnChange?: (press: GestureResponderEvent) => void }
  | { t: "select" | "auto"; handleOnChange?: undefined };

export type TavikInputProps = CommonProps & KindProps;

/** A row of the profile forms. */
export function TavikInput(props: TavikInputProps) {
  const { title, desc, must = false } = props;
  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.title}>
          {must && <Text style={styles.star}>*</Text>}
          {title}
        </Text>
        <Value {...props} />
      </View>
      {desc ? <Text style={styles.note}>{desc}</Text> : null}
    </View>
  );
}

function Value(props: TavikInputProps) {
  const { title, value } = props;
  switch (props.t) {
    case "select":
    case "date":
      return (
        <Pressable
          role="button"
          accessibilityLabel={`${title} ${value ?? ""}`.trim()}
          style={styles.choice}
          onPress={props.t === "date" ? props.handleOnChange : () => props.gotoSelect?.()}
        >
          <Text numberOfLines={3} style={styles.value}>
            {value}
          </Text>
          <ForwardMark size={scaleSizeH(12)} />
        </Pressable>
      );
    case "auto":
      return <Text style={[styles.value, styles.auto]}>{value}</Text>;
    case "input":
    case undefined: {
      const { placeholder, editable, onBlur, maxLength, keyboardType } = props;
      return (
        <TextInput
          multiline
          accessibilityLabel={title}
          placeholderTextColor={colorCodes.K}
          style={[styles.value, styles.input]}
          onChangeText={props.handleOnChange}
          onFocus={props.handleOnFocus}
          {...{ value, placeholder, editable, onBlur, maxLength, keyboardType }}
        />
      );
    }
  }
}

const styles = StyleSheet.create({
  row: {
    width: "100%",
    minHeight: Math.max(44, scaleSizeH(48)),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: 1,
    borderBottomColor: colorCodes.J,
  },
  title: {
    maxWidth: "60%",
    paddingVertical: 6,
    paddingRight: 8,
    color: colorCodes.C,
    fontSize: setSpText(14),
  },
  star: { color: colorCodes.D },
  choice: {
    flex: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
  },
  value: {
    flexShrink: 1,
    fontSize: setSpText(12),
    lineHeight: scaleSizeH(14),
    textAlign: "right",
  },
  auto: { minWidth: "40%" },
  // Grows with its lines, which stay in the middle of the row.
  input: { flex: 1, paddingVertical: (44 - scaleSizeH(14)) / 2 },
  note: { width: scaleSizeW(345), paddingVertical: 4, fontSize: scaleSizeH(12) },
});
