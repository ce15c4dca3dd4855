import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { PageTitle } from "#/common/widgets/pageTitle";
import { Text } from "#/common/widgets/text";
import { sizes } from "#/platform/sizes";

import { tc } from "../host/texts";
import { ConnectivityColors } from "../vocabulary/palette";
import { largeHeadlineBlack, margin, padding, TrlonIconStyles } from "./looks";

interface TavikTitleProps {
  title: string;
  hideBack?: boolean;
  /** In place of going back a page. */
  onPressBack?: () => void;
  /** At the right end. */
  children?: ReactNode;
}

/** The title bar of the module's pages. */
export function TavikTitle({ title, hideBack = false, onPressBack, children }: TavikTitleProps) {
  const navigation = useContext(NavigationContext);
  return (
    <View style={[styles.bar, hideBack && styles.withoutBack]}>
      {!hideBack && (
        <TouchableOpacity
          role="button"
          accessibilityLabel={tc("spoken.back")}
          style={styles.back}
          onPress={onPressBack ?? (() => navigation?.goBack())}
        >
          <Text style={styles.arrow}>{glyphs.back}</Text>
        </TouchableOpacity>
      )}
      <PageTitle title={title} style={styles.title}>
        <AdjustLabel text={title} smallest={textSize(12)} style={styles.name} />
      </PageTitle>
      {Boolean(children) && <View style={styles.children}>{children}</View>}
    </View>
  );
}

const height = sizes.titleBarHeight;

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    width: "100%",
    height,
    backgroundColor: ConnectivityColors.white,
  },
  withoutBack: { paddingLeft: padding.small },
  back: { paddingLeft: padding.small, paddingRight: margin.xxxsmall },
  arrow: {
    ...TrlonIconStyles.large,
    color: ConnectivityColors.lightBlue,
    lineHeight: height,
  },
  title: { flex: 1, justifyContent: "center" },
  name: { ...largeHeadlineBlack, fontSize: textSize(17) },
  children: {
    flexDirection: "row",
    alignItems: "center",
    gap: margin.xsmall,
    paddingLeft: padding.xxxsmall,
    paddingRight: padding.normal,
  },
});
