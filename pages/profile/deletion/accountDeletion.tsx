import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useReply } from "#/foundation/api/useReply";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { useMemberTraits } from "#/foundation/member/traits";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { FailedRest } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { links } from "#/platform/links";

import { serviceContact } from "./deletionRules";

/** What members should know before they delete their account, and whom they can ask. */
export function AccountDeletion() {
  const navigation = useAppNavigation();
  const { deletesAccountsInAWeek, explainsDeletionBriefly } = useMemberTraits();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const attributes = useReply({ about: country, ask: loadCountryAttributes, isSilent: true });
  const days = deletesAccountsInAWeek ? 7 : 15;
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("accountDeletion.title")} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={looks.body}>
          {I18n.t(explainsDeletionBriefly ? "userDelete.descriptionCn" : "userDelete.description", {
            days,
          })}
        </Text>
        <Text style={styles.notice}>{I18n.t("userDelete.contactAtCn")}</Text>
        <ContactCard
          contact={attributes.reply && serviceContact(country, attributes.reply)}
          isWaiting={attributes.isWaiting}
          failure={attributes.failure}
          onRetry={attributes.askAgain}
        />
        <View style={styles.buttons}>
          <TouchableButton
            text={I18n.t("uploadInvoice.confirm_to_upload")}
            onPress={() => navigation.navigate("accountDeletionReason")}
          />
          <TouchableButton
            type="transparentWithBorder"
            text={I18n.t("userDelete.backToSetting")}
            onPress={() => navigation.navigate("Setting")}
          />
        </View>
      </ScrollView>
    </View>
  );
}

interface ContactCardProps {
  contact: ReturnType<typeof serviceContact>;
  isWaiting: boolean;
  /** Why the contact is unknown. */
  failure?: string;
  onRetry: () => void;
}

function ContactCard({ contact, isWaiting, failure, onRetry }: ContactCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.service}>
        <Text style={styles.glyph}>{glyphs.hotline}</Text>
        <Text style={looks.heading}>{I18n.t("accountDeletion.serviceLine")}</Text>
      </View>
      {contact ? (
        <Pressable
          role="link"
          style={styles.contact}
          onPress={() =>
            void (contact.by === "mail"
              ? links.writeMail(contact.value)
              : links.dial(contact.value))
          }
        >
          <Text style={styles.value}>{contact.value}</Text>
        </Pressable>
      ) : (
        // Keeps the space, so that the buttons don't move away from under a finger.
        isWaiting && <View style={styles.contact} />
      )}
      {failure && <FailedRest failure={failure} onRetry={onRetry} />}
      <Text style={styles.hours}>{I18n.t("accountDeletion.businessHourTitle")}</Text>
      <Text style={styles.hours}>{I18n.t("accountDeletion.businessHour")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: 32, gap: 20 },
  notice: { ...looks.label, color: colors.quietText },
  card: { padding: 16, gap: 4, backgroundColor: colors.card },
  service: { flexDirection: "row", alignItems: "center", gap: 8 },
  glyph: { ...glyphLook(22), color: colors.primary },
  contact: { minHeight: 44, justifyContent: "center" },
  value: { ...looks.title, color: colors.primary },
  hours: { ...looks.label, color: colors.quietText },
  buttons: { gap: 12 },
});
