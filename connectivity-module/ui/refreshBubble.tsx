import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "react-redux";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";

import { lookupDevice } from "../state/devices/selectors";
import { useModuleSelector } from "../state/hooks";
import type { ConnectivityRootState } from "../state/rootState";
import { deviceActions } from "../state/tool/deviceActions";
import { ConnectivityColors } from "../vocabulary/palette";
import { TrlonIconSize, TrlonTextStyles } from "./looks";
import { Pointer } from "./pointer";

const shownMs = 2000;

const isAsked = (id: string) => (state: ConnectivityRootState) =>
  Boolean(lookupDevice(id, state)?.isRefreshBubbleShow);

interface RefreshBubbleProps {
  id: string;
  text: string;
  /** The position in its container, which has to put the pointer below the refresh icon. */
  top: number;
  left: number;
}

/** Reminds the member of an NFC tool that was read a while ago. It comes back until the tool is read again. */
export function RefreshBubble({ id, text, top, left }: RefreshBubbleProps) {
  const isFocused = useIsScreenFocused();
  // On a covered page the bubble would time out unseen.
  const isShown = useModuleSelector(isAsked(id)) && isFocused;
  const store = useStore<ConnectivityRootState>();
  useEffect(() => {
    if (!isShown) return undefined;
    const clear = () => {
      if (isAsked(id)(store.getState())) store.dispatch(deviceActions.clearRefreshBubble({ id })());
    };
    const timer = setTimeout(clear, shownMs);
    return () => {
      clearTimeout(timer);
      clear();
    };
  }, [isShown, id, store]);
  return (
    <LiveRegion text={isShown ? text : undefined} style={[styles.bubble, { top, left }]}>
      {isShown && (
        <>
          <View style={styles.pointer}>
            <Pointer color={tavikBlue90} />
          </View>
          <View style={styles.box}>
            <Text style={styles.text}>{text}</Text>
          </View>
        </>
      )}
    </LiveRegion>
  );
}

const { tavikBlue90 } = ConnectivityColors;
/** From the left edge to the pointer. */
export const pointerLeft = 163;

const styles = StyleSheet.create({
  bubble: { position: "absolute", zIndex: 10, width: pointerLeft + TrlonIconSize.xlarge },
  pointer: { marginLeft: pointerLeft, width: TrlonIconSize.xlarge, alignItems: "center" },
  box: { minHeight: 60, justifyContent: "center", padding: 12, backgroundColor: tavikBlue90 },
  text: { ...TrlonTextStyles.regular.small, width: 160 },
});
