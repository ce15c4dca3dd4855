import { memo } from "react";
import { StyleSheet } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { Text } from "#/common/widgets/text";

import { ConnectivityColors } from "../vocabulary/palette";
import { IconTouch, type IconTouchProps } from "./iconTouch";
import { TrlonIconSize, TrlonIconStyles } from "./looks";

export interface TavikIconProps extends IconTouchProps {
  glyph: string;
  color?: string;
  /** Already scaled for this screen, like the sizes in `TrlonIconSize`. */
  size?: number;
}

/** A character of the icon font in a square box. */
export function TavikIcon({
  glyph,
  color = ConnectivityColors.lightBlue,
  size = TrlonIconSize.normal,
  ...touch
}: TavikIconProps) {
  const box = { width: size, height: size, fontSize: size, lineHeight: size };
  return (
    <IconTouch height={size} {...touch}>
      <Text style={[styles.glyph, box, { color }]}>{glyph}</Text>
    </IconTouch>
  );
}

const named = (glyph: string) =>
  memo((props: Omit<TavikIconProps, "glyph">) => <TavikIcon glyph={glyph} {...props} />);

export const TavikICAddFrame = named(glyphs.addCircle);
export const TavikICAlertError = named(glyphs.error);
export const TavikICAlertErrorFilled = named(glyphs.errorFilled);
export const TavikICAlertInfoFilled = named(glyphs.infoFilled);
export const TavikICAlertSuccess = named(glyphs.verified);
export const TavikICAlertWarning = named(glyphs.warning);
export const TavikICAlertWarningFilled = named(glyphs.warningFilled);
export const TavikICAnalysis = named(glyphs.analysis);
export const TavikICArrowsDiagonalDisabledBold = named(glyphs.diagonalOff);
export const TavikICBatteryLoading = named(glyphs.batteryCharging);
export const TavikICBluetooth = named(glyphs.bluetooth);
export const TavikICCalendar = named(glyphs.calendar);
export const TavikICCamera = named(glyphs.camera);
export const TavikICCheckmark = named(glyphs.check);
export const TavikICCheckmarkFrame = named(glyphs.success);
export const TavikICClose = named(glyphs.close);
export const TavikICConfigurationWrench = named(glyphs.configuration);
export const TavikICDelete = named(glyphs.delete);
export const TavikICEdit = named(glyphs.edit);
export const TavikICExport = named(glyphs.export);
export const TavikICForwardRight = named(glyphs.forward);
export const TavikICHistory = named(glyphs.history);
export const TavikICInfo = named(glyphs.infoCircle);
export const TavikICInterval = named(glyphs.interval);
export const TavikICLightBulb = named(glyphs.lightBulb);
export const TavikICLink = named(glyphs.link);
export const TavikICLinkBroken = named(glyphs.linkBroken);
export const TavikICLinkConnected = named(glyphs.linkConnected);
export const TavikICListView = named(glyphs.list);
export const TavikICLockClosed = named(glyphs.lockClosed);
export const TavikICLockOpen = named(glyphs.lockOpen);
export const TavikICLogin = named(glyphs.login);
export const TavikICMolecule = named(glyphs.molecule);
export const TavikICMountaintop = named(glyphs.mountaintop);
export const TavikICMyProduct = named(glyphs.product);
export const TavikICOptions = named(glyphs.options);
export const TavikICQuestionFrame = named(glyphs.help);
export const TavikICRadar = named(glyphs.radar);
export const TavikICRefresh = named(glyphs.refresh);
export const TavikICReset = named(glyphs.reset);
export const TavikICSearch = named(glyphs.search);
export const TavikICSecurity = named(glyphs.security);
export const TavikICShare = named(glyphs.share);
export const TavikICSignalFull = named(glyphs.signalFull);
export const TavikICSignalHalf = named(glyphs.signalHalf);
export const TavikICSummary = named(glyphs.summary);
export const TavikICTouchPit = named(glyphs.touch);
export const TavikICUI = named(glyphs.userInterface);
export const TavikICWifiOffBold = named(glyphs.wifiOff);
export const TavikICWrenchTighteningTorque = named(glyphs.tighteningTorque);

const styles = StyleSheet.create({
  glyph: { ...TrlonIconStyles.normal, textAlign: "center", includeFontPadding: false },
});
