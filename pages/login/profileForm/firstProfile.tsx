import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { loginApi } from "#/foundation/api/login";
import type { SentMember } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { loadDisabledFeatureList } from "#/foundation/member/features";
import { useCompanyOfTaxNumber } from "#/foundation/member/taxNumber";
import { useTrades } from "#/foundation/member/useTrades";
import { jumpAndResetHomepage } from "#/foundation/navigation/stackOperations";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { run } from "#/foundation/registration/run";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { NoRows } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import { KeyboardScroll } from "#/platform/keyboard";

import { checkMemberDevice } from "./checkMemberDevice";
import { choiceIn } from "./choices";
import { MarketingConsent } from "./marketingConsent";
import {
  emptyProfile,
  firstMistake,
  type Profile,
  type ProfileField,
  profileOf,
  toRecord,
} from "./profile";
import { ProfileRows } from "./profileRows";
import { pointsOf, saveProfile } from "./profileSaving";
import { TickRow } from "./tickRow";
import { useUserTypes } from "./useUserTypes";

/** Completes the record of a member who is new here. */
export function FirstProfile() {
  // A copy from when the page opened: saving replaces the stored record, and a logout removes it.
  const [consumer] = useState(() => mainStore.getState().login.consumerInfo);
  return consumer && <ProfileForm consumer={consumer} />;
}

function ProfileForm({ consumer }: { consumer: ConsumerInfo }) {
  const navigation = useAppNavigation();
  const params = useRouteParams<"Register">();
  const [profile, setProfile] = useState(emptyProfile);
  /** The saved profile of a member who is still to be asked for the marketing consent. */
  const [saved, setSaved] = useState<{ profile: SentMember; points: number }>();
  const [listScrolls, setListScrolls] = useState(false);
  const fields = useFieldFocus<ProfileField>();

  const change = (part: Partial<Profile>) => setProfile((old) => ({ ...old, ...part }));

  const [seenParams, setSeenParams] = useState(params);
  if (params !== seenParams) {
    setSeenParams(params);
    change(choiceIn(params));
  }

  const trades = useTrades();
  // In some countries the tax number has to belong to a company, whose name is looked up by it.
  const taxNumber = traitsOf(consumer.country).findsCompanyByTaxNumber ? profile.gstNumber : "";
  const company = useCompanyOfTaxNumber(taxNumber, (firmName) => change({ firmName }));
  const isPrivate = [consumer.consumerTypeDes, profile.userType?.description].includes(
    "Private User",
  );
  const needsCompany = taxNumber !== "" && !isPrivate;

  const types = useUserTypes(consumer.country, (offered) => {
    const { userPhoneCountry, countryCode } = mainStore.getState().common;
    const isServed = countryCode.length === 0 || countryCode.includes(userPhoneCountry ?? "");
    if (userPhoneCountry && !isServed) {
      loginApi.logout(consumer.openId).catch(() => undefined);
      navigation.navigate("IpCountry");
    } else change(profileOf(consumer, offered));
  });
  const userTypes = types.reply;

  const goOn = (points: number) => {
    const waiting = run.resumed();
    if (waiting) jumpAndResetHomepage(navigation, { name: waiting });
    else navigation.navigate("HomePage", { point: points });
  };

  const saving = useReply({
    ask: (sent: Profile) => saveProfile(consumer.id, toRecord(sent, consumer)),
    onReply: (reply, sent) => {
      if (!reply || !mainStore.getState().login.token) return;
      const member = {
        ...reply,
        consumerTypeDes: sent.userType?.description,
        emailBnding: Boolean(consumer.email && consumer.emailBnding),
      };
      mainStore.dispatch(appActions.setConsumerInfo(member));
      void checkMemberDevice(member.openId);
      void loadDisabledFeatureList(member);
      const points = pointsOf(reply);
      if (sent.acceptsMarketing || traitsOf(consumer.country).asksForNoMarketing) goOn(points);
      else setSaved({ profile: toRecord(sent, consumer), points });
    },
  });
  const send = (complete: Profile) => {
    const mistake = firstMistake(complete, consumer.country);
    if (mistake) return fields.ask(mistake.field, mistake.text);
    onTrackEvent(eventNameObject.confirm_button, { category: "Registration" });
    if (needsCompany && complete.firmName === "")
      return fields.ask("gstNumber", I18n.t("userRegistration.invalid_gst"));
    saving.send(complete);
  };
  const submit = () => {
    if (needsCompany) company.whenKnown((firmName) => send({ ...profile, firmName }));
    else send(profile);
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle hideBack title={I18n.t("register.title")} />
      {userTypes && (
        <KeyboardScroll
          ref={fields.form}
          scrollEnabled={!listScrolls}
          contentContainerStyle={styles.content}
        >
          <Text style={styles.intro}>{I18n.t("userRegistration.before_getting_start")}</Text>
          <ProfileRows
            {...{ profile, consumer, userTypes, trades, company, change }}
            refOf={fields.refOf}
            onListOpen={setListScrolls}
          />
          <View style={styles.ticks}>
            <Clause
              ref={fields.refOf("terms")}
              type="tc"
              checked={profile.acceptsTerms}
              onToggle={() => change({ acceptsTerms: !profile.acceptsTerms })}
            />
            <Clause
              ref={fields.refOf("privacy")}
              type="pp"
              checked={profile.acceptsPrivacy}
              onToggle={() => change({ acceptsPrivacy: !profile.acceptsPrivacy })}
            />
            <TickRow
              label={I18n.t("register.sms")}
              checked={profile.acceptsMarketing}
              onToggle={() => change({ acceptsMarketing: !profile.acceptsMarketing })}
            >
              {I18n.t("register.sms")}
            </TickRow>
          </View>
          <TouchableButton text={I18n.t("register.confirm")} onPress={submit} />
        </KeyboardScroll>
      )}
      {types.failure && <NoRows failure={types.failure} onRetry={types.askAgain} />}
      {saved && <MarketingConsent consumer={consumer} {...saved} onLeave={goOn} />}
      {(types.isWaiting || trades.isPressed || company.isPressed || saving.isWaiting) && (
        <Loading />
      )}
    </View>
  );
}

const clauses = { tc: "TC", pp: "PP" } as const;

interface ClauseProps {
  ref: FieldRef;
  type: keyof typeof clauses;
  checked: boolean;
  onToggle: () => void;
}

function Clause({ type, ...tick }: ClauseProps) {
  const navigation = useAppNavigation();
  const key = clauses[type];
  const name = I18n.t(`newTCAndPP.${key}`);
  return (
    <TickRow label={name} {...tick}>
      {I18n.t(`newTCAndPP.${key}Front`)}
      <Text role="link" style={styles.link} onPress={() => navigation.navigate("clause", { type })}>
        {name}
      </Text>
      {I18n.t(`newTCAndPP.${key}Behind`)}
    </TickRow>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  intro: { ...looks.label, marginBottom: 8, color: colors.quietText },
  ticks: { gap: 16, paddingVertical: 24 },
  link: { ...looks.bold, textDecorationLine: "underline" },
});
