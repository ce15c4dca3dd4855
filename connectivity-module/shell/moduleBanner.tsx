import { StyleSheet, View } from "react-native";

import { commonActions } from "../state/common/common";
import { messageBanner } from "../state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { TavikMessageBanner } from "../ui/tavikMessageBanner";
import { ConnectivityColors } from "../vocabulary/palette";

/**
 * The banner of all pages: drawn once, so that it goes once and stays the same while pages change. It takes its room from the
 * lower end of the page, so that it covers nothing.
 */
export function ModuleBanner() {
  const banner = useModuleSelector(messageBanner);
  const dispatch = useModuleDispatch();
  return (
    <View style={styles.ground}>
      <TavikMessageBanner
        messageBanner={banner}
        clearMessageBanner={() => dispatch(commonActions.clearMessageBanner())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // It fades out of the page's own colour.
  ground: { backgroundColor: ConnectivityColors.backGroundGray },
});
