import { type ReactNode, useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { keyboard } from "#/platform/keyboard";

import { colors } from "../looks/colors";
import { looks } from "../looks/text";
import { Text } from "../widgets/text";
import { type Rank, ScreenLayer, showLayer } from "./layers";

export interface AlertButton {
  text: string;
  /** Runs after the alert has closed, so that it can open the next one. */
  onPress?: () => void;
  /** The back key presses this button. Not needed when there is only one. */
  cancel?: boolean;
}

export interface AlertOptions {
  title?: string;
  message?: string;
  /** Replaces the message, for texts with links or pictures. */
  content?: ReactNode;
  /** From left to right; more than two are stacked. */
  buttons: readonly AlertButton[];
  /** For alerts that must stay above the dialogs of the page below. */
  rank?: Rank;
}

/** Asks or says something that can't wait. Returns a function that closes it without a press. */
export function showAlert(options: AlertOptions): () => void {
  const { buttons, rank } = options;
  const press = (close: () => void, button: AlertButton) => {
    close();
    button.onPress?.();
  };
  return showLayer(
    (close) => <AlertCard {...options} onPress={(button) => press(close, button)} />,
    (close) => {
      const button = cancelIn(buttons);
      if (button) press(close, button);
    },
    rank,
  );
}

/** The button that the back key presses. */
const cancelIn = (buttons: readonly AlertButton[]) =>
  buttons.find(({ cancel }) => cancel) ?? (buttons.length === 1 ? buttons[0] : undefined);

interface ScreenAlertProps {
  /** Undefined while there is nothing to ask or say. */
  alert: AlertOptions | undefined;
  /** Has to take the alert away. */
  onClose: () => void;
}

/** For alerts that must not get lost: one disappears while another screen covers its own, and comes back on return. */
export function ScreenAlert({ alert, onClose }: ScreenAlertProps) {
  const press = (button: AlertButton | undefined) => {
    if (!button) return;
    onClose();
    button.onPress?.();
  };
  return (
    <ScreenLayer
      visible={alert !== undefined}
      rank={alert?.rank}
      onBack={() => press(alert && cancelIn(alert.buttons))}
    >
      {alert && <AlertCard {...alert} onPress={press} />}
    </ScreenLayer>
  );
}

interface AlertCardProps extends Omit<AlertOptions, "rank"> {
  onPress: (button: AlertButton) => void;
}

function AlertCard({ title, message, content, buttons, onPress }: AlertCardProps) {
  // A phone would leave its keys over the buttons.
  useEffect(() => keyboard.hide(), []);
  const inRow = buttons.length === 2;
  return (
    <View style={styles.window}>
      <View style={styles.card}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {message ? <Text style={styles.message}>{message}</Text> : null}
          {content}
        </ScrollView>
        <View style={inRow && styles.row}>
          {buttons.map((button, at) => (
            <Pressable
              key={at}
              role="button"
              onPress={() => onPress(button)}
              style={({ pressed }) => [
                styles.button,
                inRow && styles.half,
                inRow && at > 0 && styles.second,
                pressed && styles.pressed,
              ]}
            >
              <Text style={[styles.label, at === buttons.length - 1 && looks.bold]}>
                {button.text}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

const line = { borderColor: colors.line };

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24 },
  card: { width: "100%", maxWidth: 320, maxHeight: "100%", backgroundColor: colors.ground },
  scroll: { flexGrow: 0 },
  body: { paddingHorizontal: 20, paddingVertical: 24, gap: 10 },
  title: { ...looks.heading, textAlign: "center" },
  message: { ...looks.body, textAlign: "center" },
  row: { flexDirection: "row" },
  button: {
    ...line,
    minHeight: 50,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 12,
    paddingVertical: 10,
    justifyContent: "center",
  },
  half: { flex: 1 },
  second: { borderLeftWidth: StyleSheet.hairlineWidth },
  pressed: { backgroundColor: colors.tint },
  label: { ...looks.button, ...looks.regular, color: colors.primary, textAlign: "center" },
});
