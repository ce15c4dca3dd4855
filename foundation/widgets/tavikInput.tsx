import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { GestureResponderEvent } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks, textSize } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TextInput, type TextInputProps } from "#/common/widgets/textInput";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { ForwardMark } from "./formRow";

interface CommonProps extends Pick<
  TextInputProps,
  "placeholder" | "value" | "clean" | "editable" | "onBlur" | "maxLength" | "keyboardType"
> {
  ref?: FieldRef;
  title: string;
  /** A note below the row. */
  desc?: string;
  must?: boolean;
  /** Shown after a typed value: the result of a check. */
  mark?: ReactNode;
  gotoSelect?: () => void;
  handleOnFocus?: TextInputProps["onFocus"];
}

/** The kind of value in the row, and with it the type that a change reports. */
type KindProps =
  | { t?: "input"; handleOnChange?: (text: string) => void }
  | { t: "date"; handleOnChange?: (press: GestureResponderEvent) => void }
  | { t: "select" | "auto"; handleOnChange?: undefined };

export type TavikInputProps = CommonProps & KindProps;

/** A row of the profile forms. */
export function TavikInput(props: TavikInputProps) {
  const { desc } = props;
  return (
    <View>
      <Row {...props} />
      {desc ? <Text style={styles.note}>{desc}</Text> : null}
    </View>
  );
}

function Row(props: TavikInputProps) {
  const { ref, title, value } = props;
  switch (props.t) {
    case "select":
    case "date":
      return (
        <Pressable
          ref={ref}
          role="button"
          accessibilityLabel={`${title} ${value ?? ""}`.trim()}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={props.t === "date" ? props.handleOnChange : () => props.gotoSelect?.()}
        >
          <Title {...props} />
          <View style={styles.choice}>
            <Text numberOfLines={3} style={styles.value}>
              {value}
            </Text>
            <ForwardMark size={12} />
          </View>
        </Pressable>
      );
    case "auto":
      return (
        <View style={styles.row}>
          <Title {...props} />
          <Text style={[styles.value, styles.auto]}>{value}</Text>
        </View>
      );
    case "input":
    case undefined: {
      const { clean, placeholder, editable, onBlur, maxLength, keyboardType } = props;
      return (
        <View style={styles.row}>
          <Title {...props} />
          <TextInput
            ref={ref}
            multiline
            accessibilityLabel={title}
            placeholderTextColor={colors.placeholder}
            style={[styles.value, styles.input]}
            submitBehavior="blurAndSubmit"
            // An iPhone would start an address with a capital letter.
            autoCapitalize={keyboardType === "email-address" ? "none" : undefined}
            onChangeText={props.handleOnChange}
            onFocus={props.handleOnFocus}
            {...{ value, clean, placeholder, editable, onBlur, maxLength, keyboardType }}
          />
          {props.mark}
        </View>
      );
    }
  }
}

const Title = ({ title, must = false }: Pick<CommonProps, "title" | "must">) => (
  <Text style={styles.title}>
    {must && <Text style={styles.star}>{"*"}</Text>}
    {title}
  </Text>
);

const valueHeight = textSize(14);

const styles = StyleSheet.create({
  row: {
    width: "100%",
    minHeight: Math.max(44, scaleSizeH(48)),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.tint },
  title: {
    ...looks.label,
    maxWidth: "60%",
    paddingVertical: 6,
    paddingRight: 8,
    color: colors.primary,
  },
  star: { color: colors.danger },
  choice: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
  },
  value: { ...looks.hint, flexShrink: 1, lineHeight: valueHeight, textAlign: "right" },
  auto: { minWidth: "40%" },
  // Grows with its lines, which stay vertically centred in the row.
  input: { flex: 1, paddingVertical: (44 - valueHeight) / 2 },
  note: { ...looks.hint, width: scaleSizeW(345), paddingVertical: 4 },
});
