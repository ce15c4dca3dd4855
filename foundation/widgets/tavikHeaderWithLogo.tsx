import { memo } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import banner from "#/assets/images/banner.png";
import logoPicture from "#/assets/images/logo.png";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { dash } from "#/common/text/dash";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { PageTitle } from "#/common/widgets/pageTitle";
import { Text } from "#/common/widgets/text";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";
import { weChat } from "#/platform/weChat";

import type { MembershipInfo } from "../store/records";
import { I18n } from "../text/I18n";
import { turnToMiniProgram } from "../weChat/miniProgram";
import { UserIcon } from "./icons";

interface HeaderProps {
  /** Shows the row with the logo, which everything below needs. */
  logo?: boolean;
  /** The name of a page that has no other title than the logo, for those who only hear it. */
  title?: string;
  /** Any value makes the banner a little narrower than the page. */
  width?: unknown;
  user?: boolean;
  avatarUrl?: string;
  /** If false, a red dot reminds the member to complete the profile. */
  complete?: boolean;
  onPress?: () => void;
  membershipInfo?: MembershipInfo | null;
}

/** The header of almost every page. */
export const TavikHeaderWithLogo = memo(function TavikHeaderWithLogo(props: HeaderProps) {
  const { logo, title = "", width, user, avatarUrl, complete, onPress, membershipInfo } = props;
  return (
    <View style={styles.header}>
      <Image
        source={banner}
        resizeMode="cover"
        style={[styles.banner, Boolean(width) && styles.narrow]}
      />
      {logo && (
        <View style={styles.row}>
          <PageTitle title={title} style={styles.logo}>
            <Image source={logoPicture} resizeMode="contain" style={styles.logoPicture} />
          </PageTitle>
          {membershipInfo?.gradeName ? (
            <ErrorBoundary>
              <Membership {...membershipInfo} />
            </ErrorBoundary>
          ) : null}
          {user && (
            <Pressable
              role="button"
              testID="profile"
              accessibilityLabel={I18n.t("profile.profile")}
              style={styles.touch}
              onPress={onPress}
            >
              <View style={styles.circle}>
                {avatarUrl ? (
                  <Image source={{ uri: avatarUrl }} style={styles.picture} />
                ) : (
                  <UserIcon
                    fill={colors.primary}
                    width={scaleSizeW(13.9)}
                    height={scaleSizeW(13.9)}
                  />
                )}
              </View>
              {!complete && <View style={styles.dot} />}
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
});

/** Balances and grade of a member in China; all open the membership's page in WeChat. */
function Membership({ points, ambrilPoints, gradeName }: MembershipInfo) {
  const way = weChat.isReachable ? ({ role: "button", onPress: openMembership } as const) : {};
  return (
    <View style={styles.membership}>
      <Pressable {...way} style={styles.balance}>
        <Text style={styles.glyph}>{glyphs.points}</Text>
        <AdjustLabel text={String(points ?? dash)} style={styles.amount} />
      </Pressable>
      <Pressable {...way} style={styles.balance}>
        <Text style={styles.otherPoints}>{glyphs.professionalPoints}</Text>
        <AdjustLabel text={String(ambrilPoints ?? dash)} style={styles.amount} />
      </Pressable>
      <Pressable {...way} style={styles.balance}>
        <Text style={styles.glyph}>{glyphs.gradeBadge}</Text>
        <Text numberOfLines={1} style={styles.amount}>
          {gradeName}
        </Text>
      </Pressable>
    </View>
  );
}

const openMembership = () => void turnToMiniProgram();

const circle = scaleSizeW(29);

/** Balances share the width, and would lie upon each other if they grew with the height of a narrow window. */
const inWidth = (points: number) => Math.min(textSize(points), scaleSizeW(points));

const styles = StyleSheet.create({
  header: { width: scaleSizeW(375) },
  banner: { width: scaleSizeW(375), height: scaleSizeH(6) },
  narrow: { width: scaleSizeW(345) },
  row: {
    height: scaleSizeH(48),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  logo: { width: scaleSizeW(100), height: "70%", marginLeft: scaleSizeW(10) },
  logoPicture: { width: "100%", height: "100%" },
  touch: {
    minWidth: 44,
    height: "100%",
    paddingRight: scaleSizeW(12),
    alignItems: "flex-end",
    justifyContent: "center",
  },
  circle: {
    width: circle,
    height: circle,
    borderRadius: circle / 2,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.ground,
  },
  picture: { width: circle, height: circle },
  dot: {
    position: "absolute",
    right: scaleSizeW(12),
    top: (scaleSizeH(48) - circle) / 2,
    width: scaleSizeW(10),
    height: scaleSizeW(10),
    borderRadius: scaleSizeW(5),
    backgroundColor: colors.danger,
  },
  membership: {
    flex: 1,
    marginHorizontal: scaleSizeW(10),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: scaleSizeW(10),
  },
  balance: { minHeight: 44, flexShrink: 1, flexDirection: "row", alignItems: "center" },
  glyph: { ...glyphLook(20, "iconfont"), fontSize: inWidth(20), color: colors.onDark },
  otherPoints: { ...glyphLook(23), fontSize: inWidth(23), color: colors.onDark },
  amount: {
    ...looks.medium,
    fontSize: inWidth(13),
    flexShrink: 1,
    color: colors.onDark,
    marginLeft: 3,
  },
});
