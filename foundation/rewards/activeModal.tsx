import { type ReactNode, useEffect, useState } from "react";
import { Animated, Easing, Image, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import activeSuccess from "#/assets/images/active_success.png";
import activeSuccessEmpty from "#/assets/images/active_success_empty.png";
import ambrilReward from "#/assets/images/ambril_reward.png";
import cashZero from "#/assets/images/cash_zero.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import { motion } from "#/platform/motion";
import { ownFiles } from "#/platform/ownFiles";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";
import { weChat } from "#/platform/weChat";

import { traitsOf } from "../settings/countries";
import { useAppSelector } from "../store/hooks";
import type { ParticipatedDetail } from "../store/records";
import { I18n } from "../text/I18n";
import { turnToMiniProgram } from "../weChat/miniProgram";
import { CloseCardButton } from "../widgets/closeButton";
import {
  CashItem,
  CouponItem,
  FullServiceItem,
  MembershipGrowthItem,
  PointItem,
  WarrantiesItem,
  WarrantyItem,
} from "./rewardItems";
import {
  cardFor,
  hasRewards,
  isLimitReached,
  type Rewards,
  type RewardTally,
  tallyRewards,
} from "./rewardTally";

interface ActiveModalProps {
  visible: boolean;
  handleOnClose: () => void;
  activeList?: readonly ParticipatedDetail[];
  /** Growth value that was earned. */
  membershipScore?: number;
}

/** Shows what a registration, an invoice or a login has earned. */
export function ActiveModal(props: ActiveModalProps) {
  const { visible, handleOnClose, activeList = [], membershipScore: growth = 0 } = props;
  const rewards = tallyRewards(activeList);
  const card = cardFor(rewards, growth);
  if (!card) return null;
  return (
    <ScreenLayer visible={visible} onBack={handleOnClose}>
      <View style={styles.window}>
        <ScrollView style={styles.card} showsVerticalScrollIndicator={false}>
          {card === "rewards" ? <RewardCard {...rewards} growth={growth} /> : <ThankYouCard />}
        </ScrollView>
        <CloseCardButton onPress={handleOnClose} />
      </View>
    </ScreenLayer>
  );
}

const ThankYouCard = () => (
  <>
    <Picture source={cashZero} />
    <View style={styles.content}>
      <Text style={styles.thanks}>{I18n.t("registration.thank_title")}</Text>
      <Text style={styles.thanksFor}>{I18n.t("registration.thank_title_second")}</Text>
    </View>
  </>
);

function RewardCard({ granted, pending, ambril, growth }: Rewards & { growth: number }) {
  const country = useAppSelector((state) => state.login.consumerInfo?.country);
  const hasGranted = hasRewards(granted);
  const hasPending = hasRewards(pending);
  return (
    <>
      <Header country={country} hasAmbril={ambril.points > 0} />
      <View style={styles.content}>
        {ambril.points > 0 && (
          <AmbrilBlock {...ambril} country={country} isUnderlined={hasGranted || hasPending} />
        )}
        {(hasGranted || growth > 0) && (
          <Section
            title={I18n.t("registration.earnReward")}
            tally={granted}
            growth={growth}
            country={country}
          />
        )}
        {hasPending && (
          <Section title={I18n.t("registration.apprReward")} tally={pending} country={country} />
        )}
        {growth > 0 && (
          <Text style={styles.note}>
            {I18n.t("registration.active_membership_tips1")}
            {weChat.isReachable ? (
              <Text role="link" style={looks.link} onPress={() => void turnToMiniProgram()}>
                {I18n.t("registration.active_membership_tips2")}
              </Text>
            ) : (
              I18n.t("registration.active_membership_tips2")
            )}
            {I18n.t("registration.active_membership_tips3")}
          </Text>
        )}
      </View>
    </>
  );
}

function Header({ country, hasAmbril }: { country?: string; hasAmbril: boolean }) {
  if (hasAmbril) return <Picture source={ambrilReward} />;
  if (!traitsOf(country).translatesCongratulations) return <Picture source={activeSuccess} />;
  return (
    <View>
      <Picture source={activeSuccessEmpty} />
      <Text style={styles.congratulations}>{I18n.t("registration.register_success_title1")}</Text>
    </View>
  );
}

/** As wide as the card, whose upper corners it shares; its lower ones are cropped. */
function Picture({ source }: { source: number }) {
  const [width, height] = ownFiles.sizeOf(source);
  const shown = (cardWidth * height) / width;
  return (
    <View style={{ height: shown - cornerRadius, overflow: "hidden" }}>
      <Image source={source} style={{ width: "100%", height: shown }} />
    </View>
  );
}

interface AmbrilBlockProps extends Pick<Rewards["ambril"], "points" | "excess" | "needsApproval"> {
  country?: string;
  isUnderlined: boolean;
}

function AmbrilBlock(props: AmbrilBlockProps) {
  const { points, excess, needsApproval, country, isUnderlined } = props;
  const day = traitsOf(country).approvesAmbrilInAWeek ? 7 : 5;
  return (
    <>
      <Text style={styles.ambril}>{I18n.t("ambril.ambril_detail", { amount: points })}</Text>
      {isLimitReached(excess) && (
        <Text style={[styles.limit, styles.centred]}>
          {I18n.t("registration.ambril_point_excess_tip")}
        </Text>
      )}
      {needsApproval && (
        <View style={[styles.approval, isUnderlined && lines.below]}>
          <Text style={styles.info}>{glyphs.info}</Text>
          <Text style={[styles.note, styles.approvalText]}>
            {I18n.t("ambrilApprove.detail", { day })}
          </Text>
        </View>
      )}
    </>
  );
}

interface SectionProps {
  title: string;
  tally: RewardTally;
  growth?: number;
  country?: string;
}

function Section({ title, tally, growth = 0, country }: SectionProps) {
  const { points, pointsExcess, warrantyMonths, productWarranties } = tally;
  const { cash, cashUnit, coupons, fullServiceMonths } = tally;
  const items: ReactNode[] = [
    points > 0 && (
      <>
        <PointItem points={points} country={country} />
        {isLimitReached(pointsExcess) && (
          <Text style={styles.limit}>{I18n.t("registration.point_excess_tip")}</Text>
        )}
      </>
    ),
    growth > 0 && <MembershipGrowthItem growth={growth} />,
    warrantyMonths > 0 && <WarrantyItem months={warrantyMonths} />,
    productWarranties.length > 0 && <WarrantiesItem lines={productWarranties} />,
    cash > 0 && <CashItem cash={cash} unit={cashUnit} country={country} />,
    coupons.length > 0 && <CouponItem coupons={coupons} />,
    fullServiceMonths > 0 && <FullServiceItem months={fullServiceMonths} />,
  ];
  return (
    <>
      <Text role="heading" style={looks.heading}>
        {title}
      </Text>
      {items.map((item, at) => item !== false && <Arriving key={at}>{item}</Arriving>)}
    </>
  );
}

/** Animates each reward when it appears, even if it is added while the card is open. */
function Arriving({ children }: { children: ReactNode }) {
  const [progress] = useState(() => new Animated.Value(motion.reduced() ? 1 : 0));
  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: 1,
      delay: 150,
      duration: 350,
      easing: Easing.out(Easing.back(2)),
      useNativeDriver: motion.native,
    });
    move.start();
    return () => move.stop();
  }, [progress]);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });
  return (
    <Animated.View style={[styles.arriving, { opacity: progress, transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}

const cardWidth = scaleSizeW(335);
const cornerRadius = scaleSizeW(12);

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  card: {
    width: cardWidth,
    maxHeight: scaleSizeH(550),
    flexGrow: 0,
    borderRadius: cornerRadius,
    backgroundColor: colors.ground,
  },
  content: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 25, gap: 10 },
  congratulations: {
    ...looks.headline,
    position: "absolute",
    bottom: "6%",
    width: "100%",
    paddingHorizontal: 12,
    color: colors.onDark,
    textAlign: "center",
  },
  thanks: { ...looks.headline, color: colors.primary, textAlign: "center" },
  thanksFor: { ...looks.body, color: colors.quietText, textAlign: "center" },
  ambril: { ...looks.headline, color: colors.primary, textAlign: "center" },
  approval: { flexDirection: "row", gap: 8, paddingBottom: 10 },
  info: { ...glyphLook(16, "iconfont"), color: colors.primary },
  approvalText: { flex: 1 },
  arriving: { gap: 6 },
  limit: { ...looks.hint, color: colors.danger },
  centred: { textAlign: "center" },
  note: { ...looks.hint, color: colors.quietText },
});
