import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { CHANGE_ACCOUNT_TYPE } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { uploadPicture } from "#/foundation/uploads/uploadPicture";
import { Divider } from "#/foundation/widgets/divider";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { Fields } from "../fields/fields";
import { markIfComplete, saveMember } from "../memberSaving";
import { Completeness } from "./completeness";
import { FieldEditor } from "./fieldEditor";
import { useFieldPages } from "./fieldPages";
import { MarketingPermission } from "./marketingPermission";
import { canChange, fieldsOf, isFixed, isMarked, labelOf, valueOf } from "./profileFields";
import { useProfileOpening } from "./profileOpening";
import { ProfilePicture } from "./profilePicture";
import { useProfileSaving } from "./profileSaving";

/** What the app knows of the member, each thing to be changed with a press. */
export function Profile() {
  const navigation = useAppNavigation();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle
        title={I18n.t("profile.profile")}
        backFunc={() => navigation.navigate("HomePage")}
      />
      {member && <MemberProfile key={member.id} member={member} />}
    </View>
  );
}

function MemberProfile({ member }: { member: ConsumerInfo }) {
  const navigation = useAppNavigation();
  const area = useAppSelector(({ login }) => login.area);
  const { id, emailBnding, country } = member;
  const { asksForNoMarketing, linksNoticeToProfile } = traitsOf(country);
  const saving = useProfileSaving(member);
  const opening = useProfileOpening(member, () =>
    saving.saveOther(() =>
      saveMember(id, { change: markIfComplete }).catch(() => {
        // No message, as the member has changed nothing. The next visit tries again.
      }),
    ),
  );
  const isCovered = useTimeLimit(saving.isPreparing || opening.isWaiting);
  const { openField, openAccountPage, isWaiting } = useFieldPages(member, saving);
  const savePicture = (picture: string, onUploaded: () => void) =>
    saving.saveOther(async () => {
      const avatarUrl = await uploadPicture(picture).finally(onUploaded);
      await saveMember(id, { change: (stored) => ({ ...stored, avatarUrl }) });
    });
  const allowMarketing = () =>
    saving.saveOther(() =>
      saveMember(id, { change: (stored) => ({ ...stored, smsSubscription: true }) }),
    );

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <ProfilePicture avatarUrl={member.avatarUrl} onChange={savePicture} />
          <Completeness member={member} isRewarded={opening.isRewarded} />
        </View>
        <View style={styles.rows}>
          {fieldsOf(member, area).map((field) => (
            <Fields
              key={field}
              label={I18n.t(labelOf(field, member))}
              value={valueOf(field, member)}
              required={isMarked(field, member)}
              editable={!isFixed(field, member)}
              emailVerify={field === "email" ? Boolean(emailBnding) : undefined}
              showIcon={canChange(field, member)}
              onPress={canChange(field, member) ? () => openField(field) : undefined}
            />
          ))}
        </View>
        {!asksForNoMarketing && (
          <MarketingPermission isGiven={member.smsSubscription === true} onGive={allowMarketing} />
        )}
        <Divider />
        <Way
          text={I18n.t("profile.change_password")}
          onPress={() => openAccountPage(CHANGE_ACCOUNT_TYPE.PASSWORD)}
        />
        <Divider />
        <Way isLast text={I18n.t("profile.logout")} onPress={() => openAccountPage("logout")} />
        {linksNoticeToProfile && (
          <>
            <Divider />
            <Text
              role="link"
              style={styles.link}
              onPress={() => navigation.navigate("clause", { type: "pp" })}
            >
              {I18n.t("newTCAndPP.PP")}
            </Text>
          </>
        )}
      </ScrollView>
      {saving.edited && <FieldEditor field={saving.edited} member={member} saving={saving} />}
      {(isCovered || isWaiting) && <Loading />}
    </View>
  );
}

interface WayProps {
  text: string;
  /** The last row, which logs out. */
  isLast?: boolean;
  onPress: () => void;
}

const Way = ({ text, isLast, onPress }: WayProps) => (
  <Pressable
    role="button"
    style={({ pressed }) => [styles.way, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.wayText, isLast && styles.out]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  head: { alignItems: "center", gap: 12, paddingVertical: 20 },
  rows: { paddingHorizontal: 16 },
  way: { minHeight: 52, alignItems: "center", justifyContent: "center" },
  pressed: { backgroundColor: colors.tint },
  wayText: { ...looks.body, color: colors.primary },
  out: { color: colors.danger },
  link: { ...looks.label, ...looks.link, padding: 16, textAlign: "center" },
});
