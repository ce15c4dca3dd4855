import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks, textSize } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { maker } from "#/common/text/maker";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { availabilityApi } from "#/foundation/api/availability";
import { useReply } from "#/foundation/api/useReply";
import { compareAppVersion, getAppVersion } from "#/foundation/device/appVersion";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { AppUpdate } from "#/foundation/widgets/appUpdate";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { device } from "#/platform/device";

import { DeletionPending } from "../deletion/deletionPending";
import { SettingRow } from "./settingRow";

/** The tab with the legal texts, the language, the app's version and the way out for good. */
export function Setting() {
  const navigation = useAppNavigation();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const [dialog, setDialog] = useState<"update" | "deletionPending">();
  const close = () => setDialog(undefined);

  useEffect(() => {
    onTrackEvent(eventNameObject.setting, { category: eventCategoryObject.homePage });
  }, []);

  const update = useReply({
    ask: () => hasUpdate(member?.country ?? ""),
    onReply: (isThere) => {
      // The tab stays mounted below other pages, which this must not interrupt.
      if (!navigation.isFocused()) return;
      if (isThere) setDialog("update");
      else
        showAlert({
          message: I18n.t("setting.version_check"),
          buttons: [{ text: I18n.t("common.ok") }],
        });
    },
  });

  const openRights = (label: "setting.au" | "setting.cu") => () =>
    navigation.navigate("rights", { page: I18n.t(label) });

  return (
    <View style={globalStyleSheet.container}>
      <ScrollView>
        <TavikHeaderWithLogo />
        <TavikTitle hideBack title={I18n.t("setting.settings")} />
        <Section title="setting.admin">
          <SettingRow
            label="setting.pp"
            onPress={() => navigation.navigate("clause", { type: "pp" })}
          />
          <SettingRow
            label="setting.tc"
            onPress={() => navigation.navigate("clause", { type: "tc" })}
          />
        </Section>
        <Section title="setting.system">
          <SettingRow label="setting.version" value={device.appVersion} />
          <SettingRow label="setting.publisher" value={maker} />
          <SettingRow
            label="setting.print"
            onPress={() => navigation.navigate("clause", { type: "pr" })}
          />
          <SettingRow label="setting.license" onPress={() => navigation.navigate("ossLicense")} />
          <SettingRow
            label="setting.language"
            onPress={() => navigation.navigate("languageSelect")}
          />
          <SettingRow label="setting.vc" onPress={() => update.send()} />
        </Section>
        <Section title="setting.help">
          <SettingRow label="setting.au" onPress={openRights("setting.au")} />
          <SettingRow label="setting.cu" onPress={openRights("setting.cu")} />
        </Section>
        <Section title="setting.accountSecurity">
          <SettingRow
            label="setting.ad"
            onPress={() => {
              const isPending = Boolean(member?.deleteReasonType);
              if (isPending) setDialog("deletionPending");
              else navigation.navigate("accountDeletion");
            }}
          />
        </Section>
        <View style={styles.footer}>
          <AdjustLabel text={I18n.t("footer.brand")} style={styles.rights} />
        </View>
      </ScrollView>
      {update.isWaiting && <Loading />}
      {dialog === "update" && <AppUpdate onLater={close} />}
      {dialog === "deletionPending" && <DeletionPending onClose={close} />}
    </View>
  );
}

async function hasUpdate(country: string): Promise<boolean> {
  const [installed, platformKey] = getAppVersion(country);
  const { data } = await availabilityApi.getAppPublishVersion(platformKey, installed);
  return compareAppVersion(installed, data.version);
}

function Section({ title, children }: { title: TextKey; children: ReactNode }) {
  return (
    <>
      <Text role="heading" style={styles.band}>
        {I18n.t(title)}
      </Text>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    ...looks.label,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: colors.quietText,
    backgroundColor: colors.band,
  },
  footer: { alignItems: "center", padding: 16 },
  rights: { fontSize: textSize(10), color: colors.quietText },
});
