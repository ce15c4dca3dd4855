import { type ReactElement, type ReactNode, useEffect, useState } from "react";
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Spinner } from "#/common/widgets/spinner";
import { Text } from "#/common/widgets/text";
import { Zoom } from "#/platform/zoom";

import { I18n } from "../text/I18n";

interface PictureViewerProps {
  pictures: readonly ImageSourcePropType[];
  /** The index of the first picture to show. */
  start?: number;
  /** Stretches each picture to fill the space. */
  isStretched?: boolean;
}

/** Shows pictures one at a time, to be looked at closely. It fills the rest of its page. */
export function PictureViewer({ pictures, start = 0, isStretched }: PictureViewerProps) {
  const [at, setAt] = useState(start);
  const picture = pictures[at];
  const previous = at > 0 ? () => setAt(at - 1) : undefined;
  const next = at < pictures.length - 1 ? () => setAt(at + 1) : undefined;
  useEffect(() => {
    for (const neighbour of [pictures[at + 1], pictures[at - 1]]) loadAhead(neighbour);
  }, [pictures, at]);

  const place = `${at + 1} / ${pictures.length}`;
  return (
    <View style={styles.viewer}>
      {picture !== undefined && (
        // A new instance for each picture, so that none starts enlarged.
        <Zoom key={at} onSwipe={(way) => (way === "left" ? next : previous)?.()}>
          <Picture source={picture} label={place} isStretched={isStretched} />
        </Zoom>
      )}
      {pictures.length > 1 && (
        <View style={styles.bar}>
          <Turn glyph="back" label={I18n.t("toolsForYou.prev")} onPress={previous} />
          <Text style={styles.text}>{place}</Text>
          <Turn glyph="forward" label={I18n.t("toolsForYou.next")} onPress={next} />
        </View>
      )}
    </View>
  );
}

function loadAhead(picture: ImageSourcePropType | undefined): void {
  if (typeof picture !== "object" || !("uri" in picture) || !picture.uri) return;
  // When its turn comes, it is loaded again, and then a failure is shown.
  Image.prefetch(picture.uri).catch(() => undefined);
}

interface PictureProps {
  source: ImageSourcePropType;
  label: string;
  isStretched?: boolean;
}

function Picture({ source, label, isStretched }: PictureProps) {
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  return (
    <View style={styles.picture}>
      <Image
        source={source}
        accessibilityLabel={label}
        resizeMode={isStretched ? "stretch" : "contain"}
        style={styles.image}
        onLoad={() => setState("shown")}
        onError={() => setState("failed")}
      />
      {state === "loading" && <Spinner />}
      {state === "failed" && <Text style={styles.text}>{I18n.t("common.network_error")}</Text>}
    </View>
  );
}

interface TurnProps {
  glyph: "back" | "forward";
  label: string;
  /** Absent when there is no further picture in that direction. */
  onPress?: () => void;
}

const Turn = ({ glyph, label, onPress }: TurnProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    disabled={!onPress}
    style={styles.turn}
    onPress={onPress}
  >
    <Text style={[styles.glyph, !onPress && styles.end]}>{glyphs[glyph]}</Text>
  </Pressable>
);

interface PictureWindowProps extends PictureViewerProps {
  visible: boolean;
  onClose: () => void;
  /** Then only its own back button closes it. */
  ignoresBackKey?: boolean;
  /** Replaces the pictures. */
  instead?: ReactElement;
  /** Shown below them. */
  children?: ReactNode;
}

/** The viewer in full screen, with its own back button. */
export function PictureWindow(props: PictureWindowProps) {
  const { visible, onClose, ignoresBackKey, instead, children, ...viewer } = props;
  return (
    <ScreenLayer visible={visible} onBack={ignoresBackKey ? undefined : onClose}>
      <View style={styles.window}>
        <Pressable role="button" style={styles.back} onPress={onClose}>
          <Text style={styles.text}>{I18n.t("giftAndRedeem.submit_order.back")}</Text>
        </Pressable>
        {instead ?? (
          // Otherwise a viewer that is reopened at once would still show the last picture.
          <PictureViewer key={viewer.start} {...viewer} />
        )}
        {children}
      </View>
    </ScreenLayer>
  );
}

const ground = "#000000";

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: ground },
  picture: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
  image: { position: "absolute", width: "100%", height: "100%" },
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  turn: { width: 64, height: 48, alignItems: "center", justifyContent: "center" },
  glyph: { ...glyphLook(20), color: colors.onDark },
  end: { opacity: 0.3 },
  text: { ...looks.label, color: colors.onDark },
  window: { flex: 1, backgroundColor: ground },
  back: { alignSelf: "flex-start", minHeight: 48, justifyContent: "center", paddingHorizontal: 16 },
});
