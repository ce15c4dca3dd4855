import { StyleSheet } from "react-native";

import { Text } from "#/common/widgets/text";
import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";

import { SettingPage } from "./settingPage";

interface UnknownPageProps {
  tool: DeviceRecord;
  title: ModuleTextKey;
}

/**
 * Replaces a page whose settings the tool has not reported. An open page can turn into this one when the tool
 * reconnects, so it keeps the title bar with the way back.
 */
export const UnknownPage = ({ tool, title }: UnknownPageProps) => (
  <SettingPage tool={tool} title={title}>
    <Text style={styles.text}>{tc("error.notAvailable")}</Text>
  </SettingPage>
);

const styles = StyleSheet.create({
  text: { ...TrlonTextStyles.bold.xlarge, padding: padding.xlarge, textAlign: "center" },
});
