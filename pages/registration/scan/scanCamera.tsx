import { type Ref, useEffect, useState } from "react";
import { Animated, Easing, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { useIsScreenFocused } from "#/common/overlays/layers";
import { PageTitle } from "#/common/widgets/pageTitle";
import { Text } from "#/common/widgets/text";
import { useMemberTraits } from "#/foundation/member/traits";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { BackIcon, ScanHelpIcon, TorchIcon } from "#/foundation/widgets/icons";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { CameraView } from "#/platform/camera";
import type { Barcode, CameraHandle, TextEvent } from "#/platform/camera/contract";
import { Gradient } from "#/platform/gradient";
import { links } from "#/platform/links";
import { motion } from "#/platform/motion";
import { scaleSizeH, scaleSizeW, windowHeight } from "#/platform/screen";

import { type Search, searches } from "./searches";
import type { useCameraPermission } from "./useCameraPermission";

interface ScanCameraProps {
  ref?: Ref<CameraHandle>;
  permission: ReturnType<typeof useCameraPermission>;
  search: Search;
  onBarcode: (barcode: Barcode) => void;
  onText: (event: TextEvent) => void;
  onBack: () => void;
  onHelp: () => void;
  onManual: () => void;
  onOtherBrand: () => void;
}

/** The live picture with its frame, hints and buttons. What is read in it is for others to judge. */
export function ScanCamera(props: ScanCameraProps) {
  const { ref, permission, search, onBarcode, onText, onBack, onHelp, onManual, onOtherBrand } =
    props;
  const [torch, setTorch] = useState(false);
  const isLoggedIn = useAppSelector(({ login }) => login.token !== "");
  const { takesTavikToolsOnly } = useMemberTraits();
  // A phone runs one camera at a time, and a later page may need it for a photo.
  const isInFront = useIsScreenFocused();

  return (
    <View style={styles.screen}>
      {permission === "granted" && isInFront && (
        <CameraView
          ref={ref}
          style={StyleSheet.absoluteFill}
          torch={torch}
          onBarcodes={({ barcodes: [first] }) => {
            if (first?.data) onBarcode(first);
          }}
          onText={search === "nameplate" ? onText : undefined}
        />
      )}
      <View style={[styles.shade, styles.above]}>
        <IconButton label={I18n.t("registration.back")} onPress={onBack}>
          <BackIcon width={30} height={30} fill={colors.onDark} />
        </IconButton>
        <IconButton label={I18n.t("fullService.helpModal.title")} onPress={onHelp}>
          <ScanHelpIcon width={30} height={30} fill={colors.onDark} />
        </IconButton>
      </View>
      <View style={styles.middle}>
        <View style={[styles.shade, styles.beside]} />
        <View style={styles.frame}>
          <ScanLine />
          {search === "code" &&
            corners.map((corner, at) => <View key={at} style={[styles.corner, corner]} />)}
          <Pressable
            role="switch"
            aria-checked={torch}
            style={styles.torch}
            onPress={() => setTorch(!torch)}
          >
            <TorchIcon width={32} height={32} fill={colors.onDark} />
            <Text style={styles.small}>{I18n.t(torch ? "tavikCamera.off" : "tavikCamera.on")}</Text>
          </Pressable>
        </View>
        <View style={[styles.shade, styles.beside]} />
      </View>
      <View style={[styles.shade, styles.below]}>
        <View style={styles.hints}>
          <PageTitle title={I18n.t(searches[search].hint)}>
            <Text style={styles.hint}>{I18n.t(searches[search].hint)}</Text>
          </PageTitle>
          <Text style={styles.small}>{I18n.t("tavikCamera.code_hint")}</Text>
          {permission === "refused" && <SettingsLink />}
        </View>
        <View style={styles.buttons}>
          <TouchableButton text={I18n.t("tavikCamera.manual")} onPress={onManual} />
          {isLoggedIn && !takesTavikToolsOnly && (
            <TouchableButton
              text={I18n.t("nonTavikTools.add_nonTavik_tools")}
              onPress={onOtherBrand}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const SettingsLink = () => (
  <Pressable role="link" style={styles.settings} onPress={() => void links.openAppSettings()}>
    <Text style={styles.settingsText}>{I18n.t("registration.permissions_setting")}</Text>
  </Pressable>
);

interface IconButtonProps {
  label: string;
  onPress: () => void;
  children: React.ReactNode;
}

const IconButton = ({ label, onPress, children }: IconButtonProps) => (
  <Pressable role="button" accessibilityLabel={label} style={styles.icon} onPress={onPress}>
    {children}
  </Pressable>
);

function ScanLine() {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (motion.reduced()) return undefined;
    const moving = Animated.loop(
      Animated.timing(way, {
        toValue: frame,
        duration: 2500,
        easing: Easing.linear,
        useNativeDriver: motion.native,
      }),
    );
    moving.start();
    return () => moving.stop();
  }, [way]);
  return (
    <Animated.View style={{ transform: [{ translateY: way }] }}>
      <Gradient
        colors={["#173c6200", "#173c62", "#173c62", "#173c6200"]}
        locations={[0, 0.1, 0.9, 1]}
        across
        style={styles.line}
      />
    </Animated.View>
  );
}

/** A low window leaves less room between the title and the buttons. */
const frame = Math.min(scaleSizeW(275), windowHeight * 0.36);

const outside = -4;
const corners = [
  { top: outside, left: outside, borderTopWidth: 4, borderLeftWidth: 4 },
  { top: outside, right: outside, borderTopWidth: 4, borderRightWidth: 4 },
  { bottom: outside, left: outside, borderBottomWidth: 4, borderLeftWidth: 4 },
  { bottom: outside, right: outside, borderBottomWidth: 4, borderRightWidth: 4 },
];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  shade: { backgroundColor: "#00000080" },
  // Keeps the frame in the middle, unless a small phone needs the room for what is below.
  above: {
    flexBasis: (windowHeight - frame) / 2,
    flexShrink: 1,
    flexDirection: "row",
    justifyContent: "space-between",
  },
  icon: { width: 52, height: 52, alignItems: "center", justifyContent: "center" },
  middle: { flexDirection: "row", zIndex: 1 },
  beside: { flex: 1 },
  // Its marks stand a little outside, over the shade.
  frame: { width: frame, height: frame, zIndex: 1 },
  line: { width: frame, height: 2 },
  corner: {
    position: "absolute",
    width: scaleSizeW(50),
    height: scaleSizeW(50),
    borderColor: "#cccccc",
  },
  torch: {
    position: "absolute",
    bottom: 0,
    alignSelf: "center",
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    alignItems: "center",
  },
  below: { flexGrow: 1, alignItems: "center", justifyContent: "space-between", gap: 12 },
  hints: { paddingTop: scaleSizeH(16), paddingHorizontal: 24, gap: scaleSizeH(4) },
  hint: { ...looks.body, color: colors.onDark, textAlign: "center" },
  small: {
    ...looks.hint,
    color: colors.onDark,
    textAlign: "center",
    textShadowColor: "#000000",
    textShadowRadius: 4,
  },
  settings: { minHeight: 48, paddingHorizontal: 24, justifyContent: "center" },
  settingsText: { ...looks.body, ...looks.link, color: colors.onDark, textAlign: "center" },
  buttons: { width: "80%", gap: 10, paddingBottom: scaleSizeH(40) },
});
