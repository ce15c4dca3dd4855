import { useEffect, useEffectEvent, useState } from "react";
import { Animated, Pressable, StyleSheet } from "react-native";

import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { motion } from "#/platform/motion";

import { tc } from "../host/texts";
import type { MessageBanner } from "../vocabulary/messages";
import { ConnectivityColors } from "../vocabulary/palette";
import {
  TavikICAlertError,
  TavikICAlertWarning,
  TavikICCheckmarkFrame,
  TavikICClose,
} from "./icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "./looks";

interface TavikMessageBannerProps {
  messageBanner?: MessageBanner;
  /** The banner has a cross and goes by itself. Otherwise it stays for as long as `messageBanner` is set. */
  closable?: boolean;
  /** Makes the text a button. */
  onPress?: () => void;
  /** Called once the banner has faded out. Has to clear `messageBanner`. */
  clearMessageBanner?: () => void;
}

/** A strip across the page that tells how something went, or what the page lacks. */
export function TavikMessageBanner({
  messageBanner,
  closable = true,
  onPress,
  clearMessageBanner,
}: TavikMessageBannerProps) {
  const { opacity, close } = usePassing(closable ? messageBanner : undefined, clearMessageBanner);
  if (!messageBanner) return <LiveRegion role="status" />;
  const { Icon, color, backgroundColor } = looks[messageBanner.type];
  return (
    <LiveRegion role="status" text={messageBanner.message}>
      <Animated.View style={[styles.banner, { backgroundColor }, closable && { opacity }]}>
        {Icon && <Icon size={TrlonIconSize.large} color={color} />}
        <Pressable
          role={onPress && "button"}
          disabled={!onPress}
          onPress={onPress}
          style={styles.text}
        >
          <Text style={[TrlonTextStyles.regular.normal, { color }]}>{messageBanner.message}</Text>
        </Pressable>
        {closable && (
          <TavikICClose
            size={TrlonIconSize.large}
            color={ConnectivityColors.black}
            accessibilityLabel={tc("spoken.close")}
            onPress={close}
          />
        )}
      </Animated.View>
    </LiveRegion>
  );
}

const fades = { inMs: 280, outMs: 320 };
const noFades = { inMs: 0, outMs: 0 };

/** Fades each banner in and, after its time, out. A banner that replaces another one starts at its opacity. */
function usePassing(banner: MessageBanner | undefined, clear?: () => void) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [leaving, setLeaving] = useState<MessageBanner>();
  const isLeaving = banner !== undefined && banner === leaving;
  const end = useEffectEvent(() => {
    clear?.();
    banner?.onAnimationEnd?.();
  });

  useEffect(() => {
    if (!banner) return undefined;
    const { timeout = 0 } = banner;
    const { inMs, outMs } = motion.reduced() ? noFades : fades;
    const fade = Animated.timing(opacity, {
      toValue: isLeaving ? 0 : 1,
      duration: isLeaving ? outMs : inMs,
      useNativeDriver: motion.native,
    });
    fade.start(({ finished }) => {
      if (finished && isLeaving) end();
    });
    const shownMs = timeout === 0 ? 2000 : Math.max(fades.inMs + fades.outMs, timeout);
    const timer = isLeaving ? undefined : setTimeout(() => setLeaving(banner), shownMs - outMs);
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [banner, isLeaving, opacity]);

  return { opacity, close: () => setLeaving(banner) };
}

const {
  tavikRed40,
  tavikRed75,
  tavikYellow40,
  tavikYellow95,
  tavikBlue40,
  tavikBlue90,
  tavikGreen40,
  tavikGreen90,
} = ConnectivityColors;

const looks = {
  error: { Icon: TavikICAlertError, color: tavikRed40, backgroundColor: tavikRed75 },
  warning: { Icon: TavikICAlertWarning, color: tavikYellow40, backgroundColor: tavikYellow95 },
  info: { Icon: undefined, color: tavikBlue40, backgroundColor: tavikBlue90 },
  success: { Icon: TavikICCheckmarkFrame, color: tavikGreen40, backgroundColor: tavikGreen90 },
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: margin.xsmall,
    paddingVertical: 20,
    paddingHorizontal: padding.small,
  },
  text: { flex: 1 },
});
