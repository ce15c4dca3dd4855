import { useRef, useState } from "react";
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";

import { Text } from "../../common/widgets/text";
import { scaleSizeW } from "../../platform/screen";
import { margin, TrlonTextStyles } from "./looks";
import { type ModalButton, modalTitle, TavikModal } from "./tavikModal";

interface ReadToEndModalProps {
  title: string;
  text: string;
  /** Can be pressed once the end of the text was in sight. */
  confirm: ModalButton;
  refuse?: ModalButton;
}

/** Terms that nobody agrees to without having seen them whole. */
export function ReadToEndModal({ title, text, confirm, refuse }: ReadToEndModalProps) {
  const [isRead, setRead] = useState(false);
  /** How far down the text was in sight, and how long it is. A busy phone may tell the length after the first scrolling. */
  const known = useRef({ seen: textHeight, length: Infinity });
  const learn = (news: Partial<typeof known.current>) => {
    const { seen, length } = Object.assign(known.current, news);
    setRead(seen + nearly >= length);
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    learn({ length: nativeEvent.layout.height });
  // The browser tells neither the end of a drag nor that of a fling.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset } = nativeEvent;
    const bottom = layoutMeasurement.height + contentOffset.y;
    learn({ seen: Math.max(known.current.seen, bottom) });
  };
  const buttons = [{ ...confirm, disabled: !isRead }, ...(refuse ? [refuse] : [])];
  return (
    <TavikModal buttons={buttons}>
      <View style={styles.content}>
        <Text style={modalTitle}>{title}</Text>
        <ScrollView
          nestedScrollEnabled
          bounces={false}
          overScrollMode="never"
          scrollEventThrottle={16}
          onScroll={follow}
          style={styles.window}
        >
          <Text onLayout={measure} style={TrlonTextStyles.regular.normal}>
            {text}
          </Text>
        </ScrollView>
      </View>
    </TavikModal>
  );
}

const textHeight = scaleSizeW(400);
const nearly = scaleSizeW(12);

const styles = StyleSheet.create({
  content: { height: scaleSizeW(500), gap: margin.small },
  window: { height: textHeight, flexGrow: 0 },
});
