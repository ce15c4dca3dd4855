import { Image, StyleSheet, View } from "react-native";

import versionUpdate from "#/assets/images/version_update.png";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { links } from "#/platform/links";
import { isPage } from "#/platform/links/contract";

import { getAppVersion } from "../device/appVersion";
import { dynamicToastInfo } from "../feedback/toast";
import { mainStore } from "../store/mainStore";
import { I18n } from "../text/I18n";
import { PopupCard } from "./popupCard";
import { TouchableButton } from "./touchableButton";

/** Stays open when the store is, for a member who comes back without the new version. */
async function openStore(): Promise<void> {
  const [, , address, failure] = getAppVersion(
    mainStore.getState().login.consumerInfo?.country ?? "",
  );
  const opened = await (isPage(address) ? links.openPage(address) : links.openMarket(address));
  if (!opened) dynamicToastInfo(failure, 1);
}

interface AppUpdateProps {
  /** The old version does not work any more, so there is no "later". */
  isForced?: boolean;
  onLater: () => void;
}

/** Offers the app's newer version. */
export function AppUpdate({ isForced = false, onLater }: AppUpdateProps) {
  return (
    <PopupCard rank={isForced ? "urgent" : "usual"}>
      <Image source={versionUpdate} style={styles.picture} />
      <Text style={styles.text}>{I18n.t("home.app_update.new_version")}</Text>
      <View style={styles.buttons}>
        <TouchableButton
          text={I18n.t("home.app_update.install_now")}
          onPress={() => void openStore()}
        />
        {!isForced && (
          <TouchableButton
            type="transparentWithBorder"
            text={I18n.t("home.app_update.install_later")}
            onPress={onLater}
          />
        )}
      </View>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: 70, height: 70, alignSelf: "center" },
  text: { ...looks.body, textAlign: "center" },
  buttons: { gap: 12 },
});
