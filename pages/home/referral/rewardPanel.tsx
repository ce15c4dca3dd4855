import type { ReactNode } from "react";
import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";

import couponbg from "#/assets/images/couponbg.png";
import myreferral1 from "#/assets/images/myreferral1.png";
import myreferral2 from "#/assets/images/myreferral2.png";
import myreferral3 from "#/assets/images/myreferral3.png";
import myreffer from "#/assets/images/myreffer.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { sentenceOf } from "#/common/text/sentences";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { usNumberFormat } from "#/foundation/format/numbers";
import { I18n } from "#/foundation/text/I18n";
import { device } from "#/platform/device";
import { scaleSizeW } from "#/platform/screen";

import { AdjustString } from "./adjustString";
import { isRewarded, type ReferralRewards, type Reward } from "./referralRewards";

/** The smallest iPhones need more room for its text. */
const invitation = ["iPhone14,6", "iPhone12,8", "iPhone8,4"].includes(device.product)
  ? { picture: myreferral3 }
  : { picture: myreferral2, ratio: 1005 / 336 };

/** What the member earns with each friend. */
export function RewardPanel({ rewards }: { rewards: ReferralRewards }) {
  const { signUp, tool, cashUnit, scanOnly } = rewards;
  const signUpPoints = pointsText(signUp);
  const signUpCash = cashText(signUp, cashUnit);
  const toolPoints = pointsText(tool);
  const toolCash = cashText(tool, cashUnit);
  const onlyScanned = scanOnly ? I18n.t("my_referral.refer2_reward_exclude_manual") : "";

  if (isRewarded(signUp) && isRewarded(tool)) {
    return (
      <Offer
        below={
          <View style={styles.coupon}>
            <View style={styles.condition}>
              <Text style={styles.conditionText}>{I18n.t("my_referral.refer2_tips1")}</Text>
              <Text style={styles.conditionText}>{I18n.t("my_referral.refer2_tips2")}</Text>
              {onlyScanned !== "" && <Text style={styles.onlyScanned}>{onlyScanned}</Text>}
            </View>
            <View style={styles.couponReward}>
              <Image source={couponbg} resizeMode="stretch" style={styles.ground} />
              <AdjustLabel text={I18n.t("my_referral.refer2_reward_tips")} style={styles.light} />
              <AdjustLabel
                text={[toolCash, toolPoints].filter(Boolean).join(" + ")}
                numberOfLines={2}
                style={styles.reward}
              />
            </View>
          </View>
        }
      >
        <Panel {...invitation}>
          <AdjustString
            text={I18n.t("my_referral.invite_message")}
            secondText={signUpPoints + plus(signUpPoints, signUpCash)}
            numberOfLines={3}
            style={styles.light}
            secondStyle={looks.bold}
          />
        </Panel>
      </Offer>
    );
  }

  if (isRewarded(signUp)) {
    return (
      <Offer>
        <Panel picture={myreferral1}>
          <RewardLines points={signUpPoints} cash={signUpCash} />
        </Panel>
      </Offer>
    );
  }

  if (isRewarded(tool)) {
    return (
      <Offer>
        <Panel picture={myreferral3}>
          <RewardLines points={toolPoints} cash={toolCash} />
          <AdjustLabel
            text={sentenceOf([I18n.t("my_referral.refer2_tips3"), onlyScanned])}
            numberOfLines={2}
            style={styles.light}
          />
        </Panel>
      </Offer>
    );
  }

  return (
    <View style={styles.offer}>
      <Image source={myreffer} resizeMode="contain" style={styles.friends} />
      <AdjustLabel text={I18n.t("my_referral.refer1")} style={styles.more} />
    </View>
  );
}

const pointsText = ({ points }: Reward) =>
  points > 0 ? I18n.t("my_referral.points", { points: usNumberFormat(points) }) : "";

function cashText({ cash }: Reward, unit: string): string {
  if (cash === "random") return I18n.t("hotDeals.random_cash");
  return cash === 0 ? "" : `${usNumberFormat(cash)} ${unit}`.trimEnd();
}

/** Marks cash that comes on top of points. */
const plus = (points: string, cash: string) => (points && cash ? `+${cash}` : cash);

/** The heading above a panel, and what stands below it. */
function Offer({ children, below }: { children: ReactNode; below?: ReactNode }) {
  const onEveryReferral = I18n.t("my_referral.onEveryReferral");
  return (
    <View style={styles.offer}>
      <Text role="heading" style={styles.heading}>
        {I18n.t("my_referral.refer_earn")}
      </Text>
      {children}
      {below}
      {onEveryReferral !== "" && <AdjustLabel text={onEveryReferral} style={styles.more} />}
      <AdjustLabel text={I18n.t("my_referral.refer")} style={styles.more} />
    </View>
  );
}

interface PanelProps {
  picture: ImageRequireSource;
  /** Width to height. */
  ratio?: number;
  children: ReactNode;
}

const Panel = ({ picture, ratio = 1005 / 420, children }: PanelProps) => (
  <View style={[styles.panel, { aspectRatio: ratio }]}>
    <Image source={picture} style={styles.ground} />
    {children}
  </View>
);

const RewardLines = ({ points, cash }: { points: string; cash: string }) => (
  <>
    {points !== "" && <Text style={styles.reward}>{points}</Text>}
    {cash !== "" && <Text style={styles.reward}>{plus(points, cash)}</Text>}
  </>
);

const width = scaleSizeW(335);

const styles = StyleSheet.create({
  offer: { width, alignSelf: "center", gap: 10 },
  heading: { ...looks.title, color: colors.primary, textAlign: "center" },
  // The left part belongs to the drawing.
  panel: { width, paddingLeft: width * 0.41, paddingRight: 14, justifyContent: "center", gap: 4 },
  ground: { position: "absolute", left: 0, top: 0, width: "100%", height: "100%" },
  light: { ...looks.hint, color: colors.onDark },
  reward: { ...looks.title, color: colors.onDark },
  coupon: { width, flexDirection: "row", backgroundColor: colors.tint },
  condition: { flex: 1, padding: 12, justifyContent: "center", gap: 2 },
  conditionText: { ...looks.label, ...looks.bold, color: colors.primary },
  onlyScanned: { ...looks.hint, color: colors.quietText },
  couponReward: {
    width: scaleSizeW(150),
    minHeight: scaleSizeW(84),
    paddingVertical: 10,
    paddingLeft: 18,
    paddingRight: 10,
    justifyContent: "center",
    gap: 4,
  },
  friends: { width, height: width * 0.6 },
  more: { ...looks.label, color: colors.quietText, textAlign: "center" },
});
