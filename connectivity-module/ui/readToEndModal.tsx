import { useState } from "react";
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";

import { Text } from "#/common/widgets/text";
import { Gradient } from "#/platform/gradient";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { margin, TrlonTextStyles } from "./looks";
import { type ModalButton, modalTitle, TavikModal } from "./tavikModal";

interface ReadToEndModalProps {
  title: string;
  text: string;
  /** Can be pressed once the end of the text was in sight. */
  confirm: ModalButton;
  refuse?: ModalButton;
}

/** Terms that the member can only accept after scrolling to their end. */
export function ReadToEndModal({ title, text, confirm, refuse }: ReadToEndModalProps) {
  const [length, setLength] = useState(Infinity);
  const [top, setTop] = useState(0);
  /** How far down the text was in sight. */
  const [seen, setSeen] = useState(textHeight);
  const isRead = seen + nearly >= length;
  const goesOn = top + textHeight + nearly < length;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setLength(nativeEvent.layout.height);
  // Handles every scroll event, because browsers report neither the end of a drag nor that of a fling.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset } = nativeEvent;
    setTop(contentOffset.y);
    setSeen((last) => Math.max(last, layoutMeasurement.height + contentOffset.y));
  };
  const buttons = [{ ...confirm, disabled: !isRead }, ...(refuse ? [refuse] : [])];
  return (
    <TavikModal buttons={buttons}>
      <View style={styles.content}>
        <Text style={modalTitle}>{title}</Text>
        <View style={styles.window}>
          <ScrollView
            nestedScrollEnabled
            bounces={false}
            overScrollMode="never"
            scrollEventThrottle={16}
            onScroll={follow}
            showsVerticalScrollIndicator={false}
          >
            <View onLayout={measure} style={styles.text}>
              {
                // One element for each paragraph: screen readers scroll to the element that they read, but not within
                // it.
                text
                  .trim()
                  .split(/\s*\n\s*/)
                  .map((paragraph, at) => (
                    <Text key={at} style={TrlonTextStyles.regular.normal}>
                      {paragraph}
                    </Text>
                  ))
              }
            </View>
          </ScrollView>
          {goesOn && (
            <Gradient colors={["#FFFFFF00", ConnectivityColors.white]} style={styles.fade} />
          )}
          {length > textHeight && <ScrollBar top={top / length} part={textHeight / length} />}
        </View>
      </View>
    </TavikModal>
  );
}

/** Always in sight, unlike the phone's own: it tells that there is more to read. */
const ScrollBar = ({ top, part }: { top: number; part: number }) => (
  <View style={styles.track}>
    <View style={[styles.thumb, { top: `${top * 100}%`, height: `${part * 100}%` }]} />
  </View>
);

const textHeight = scaleSizeW(400);
const nearly = scaleSizeW(12);

const styles = StyleSheet.create({
  content: { height: scaleSizeW(500), gap: margin.small },
  window: { height: textHeight },
  text: { paddingRight: 14, gap: margin.small },
  fade: { position: "absolute", left: 0, right: 14, bottom: 0, height: 56, pointerEvents: "none" },
  track: {
    position: "absolute",
    right: 0,
    width: 4,
    height: "100%",
    borderRadius: 2,
    backgroundColor: ConnectivityColors.lightGray75,
    pointerEvents: "none",
  },
  thumb: {
    position: "absolute",
    width: "100%",
    borderRadius: 2,
    backgroundColor: ConnectivityColors.lightBlue,
  },
});
