import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { vectors } from "#/assets/icons/vectors";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { ScreenLayer } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";
import type { SentMember } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { InfoIcon } from "#/foundation/widgets/icons";
import { Loading } from "#/foundation/widgets/loading";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { Path, Svg } from "#/platform/drawing";
import type { SvgProps } from "#/platform/drawing/contract";
import { scaleSizeW } from "#/platform/screen";

import { pointsOf, saveProfile } from "./profileSaving";
import { TickRow } from "./tickRow";

const benefits = [
  { icon: vectors.benefitGift, title: "benefitTitle1", text: "benefitDescription1" },
  { icon: vectors.benefitRepair, title: "benefitTitle2", text: "benefitDescription2" },
  { icon: vectors.benefitPromotion, title: "benefitTitle3", text: "benefitDescription3" },
] as const;

interface MarketingConsentProps {
  consumer: ConsumerInfo;
  /** The profile as it was just saved. */
  profile: SentMember;
  /** What saving it has earned. */
  points: number;
  /** Leaves the form, with the points that the member has earned. */
  onLeave: (points: number) => void;
}

/** Offers the marketing messages to a member who hasn't asked for them. Only its buttons close it. */
export function MarketingConsent(props: MarketingConsentProps) {
  return (
    <ScreenLayer>
      <Offer {...props} />
    </ScreenLayer>
  );
}

function Offer({ consumer, profile, points, onLeave }: MarketingConsentProps) {
  const navigation = useAppNavigation();
  const [isTicked, setIsTicked] = useState(true);
  const { send: accept, isWaiting } = useReply({
    ask: () => saveProfile(consumer.id, { ...profile, smsSubscription: true }),
    onReply: (saved) => {
      // There may be no member any more: if the back end refuses the phone, the login ends.
      const member = mainStore.getState().login.consumerInfo;
      if (!saved || !member) return;
      // Without this, the profile page would later send the stored record without the consent.
      mainStore.dispatch(appActions.setConsumerInfo({ ...member, smsSubscription: true }));
      onLeave(pointsOf(saved));
    },
  });

  return (
    <View style={styles.window}>
      <View style={styles.card}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <View style={styles.sign}>
            <InfoIcon />
          </View>
          <Text style={looks.label}>{I18n.t("register.mktPermissionText1")}</Text>
          {benefits.map(({ icon, title, text }) => (
            <View key={title} style={styles.benefit}>
              <BenefitIcon {...icon} />
              <View style={styles.benefitTexts}>
                <Text style={styles.benefitTitle}>{I18n.t(`register.${title}`)}</Text>
                <Text style={looks.hint}>{I18n.t(`register.${text}`)}</Text>
              </View>
            </View>
          ))}
          <Text style={looks.label}>{I18n.t("register.mktPermissionText2")}</Text>
          <TickRow
            label={I18n.t("register.sms")}
            checked={isTicked}
            onToggle={() => setIsTicked(!isTicked)}
          >
            {I18n.t("register.sms")}
          </TickRow>
          <View style={styles.buttons}>
            <TouchableButton
              text={I18n.t("register.accept")}
              disabled={!isTicked}
              onPress={() => accept()}
            />
            <TouchableButton
              type="transparentWithBorder"
              text={I18n.t("register.dontNeed")}
              onPress={() => onLeave(points)}
            />
          </View>
          {traitsOf(consumer.country).linksNoticeToMarketing && (
            <Text
              role="link"
              style={styles.link}
              onPress={() => {
                setIsTicked(true);
                navigation.navigate("clause", { type: "pp" });
              }}
            >
              {I18n.t("newTCAndPP.PP")}
            </Text>
          )}
        </ScrollView>
        {isWaiting && <Loading />}
      </View>
    </View>
  );
}

function BenefitIcon({ viewBox, d, ...look }: { d: string } & SvgProps) {
  return (
    <Svg viewBox={viewBox} width={24} height={24} {...look}>
      <Path d={d} fill={colors.primary} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center", paddingVertical: 20 },
  card: { width: scaleSizeW(335), maxHeight: "100%", backgroundColor: colors.ground },
  scroll: { flexGrow: 0 },
  content: { padding: 20, gap: 14 },
  sign: { alignItems: "center" },
  benefit: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    backgroundColor: colors.card,
  },
  benefitTexts: { flex: 1, gap: 2 },
  benefitTitle: { ...looks.label, ...looks.medium, color: colors.primary },
  buttons: { gap: 10 },
  link: { ...looks.label, ...looks.link, alignSelf: "center", paddingVertical: 12 },
});
