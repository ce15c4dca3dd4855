import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { announce } from "#/platform/announce";
import { quickMs } from "#/platform/coverable/contract";
import { keyboard } from "#/platform/keyboard";

import { colors } from "../looks/colors";
import { looks } from "../looks/text";
import { unseen } from "../looks/unseen";
import { Spinner } from "../widgets/spinner";
import { Text } from "../widgets/text";
import { showLayer } from "./layers";

interface ToastOptions {
  seconds?: number;
  onClose?: () => void;
  /** Blocks touches on the screen while the toast shows. */
  mask?: boolean;
}

let hideNewest = () => {};

export const Toast = {
  /**
   * A new toast replaces the one before, whose `onClose` still runs at its own time. Returns a function that hides it
   * earlier.
   */
  info(text: string, { seconds = 3, onClose, mask = false }: ToastOptions = {}): () => void {
    hideNewest();
    announce(text);
    const hide = showLayer(() => (
      <>
        {mask && <View style={StyleSheet.absoluteFill} />}
        <View style={styles.place}>
          <View style={styles.card}>
            <Text style={styles.text}>{text}</Text>
          </View>
        </View>
      </>
    ));
    hideNewest = hide;
    setTimeout(() => {
      hide();
      onClose?.();
    }, seconds * 1000);
    return hide;
  },

  /** Blocks everything, the back key included, until the returned function is called. The text is only read out. */
  loading: (text: string): (() => void) =>
    showLayer(
      () => <Wait text={text} />,
      () => undefined,
    ),
};

function Wait({ text }: { text: string }) {
  // What is typed on a phone's keyboard would still change the page.
  useEffect(() => keyboard.hide(), []);
  return (
    <View style={styles.centre}>
      <Spinner />
      <Text style={unseen}>{text}</Text>
    </View>
  );
}

/** Tells those who don't see it that a wait has begun. Call the returned function when it is over. */
export function sayWait(text: string): () => void {
  let end = () => {};
  const start = setTimeout(() => {
    announce(text);
    end = showLayer(() => <Text style={unseen}>{text}</Text>);
  }, quickMs);
  return () => {
    clearTimeout(start);
    end();
  };
}

const styles = StyleSheet.create({
  place: {
    flex: 1,
    justifyContent: "flex-end",
    alignItems: "center",
    paddingHorizontal: 24,
    paddingBottom: "28%",
    pointerEvents: "none",
  },
  card: {
    maxWidth: 360,
    paddingHorizontal: 18,
    paddingVertical: 12,
    backgroundColor: "#2E3033F2",
  },
  centre: { flex: 1, alignItems: "center", justifyContent: "center" },
  text: { ...looks.body, color: colors.onDark, textAlign: "center" },
});
