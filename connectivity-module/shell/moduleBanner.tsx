import { StyleSheet, View } from "react-native";

import { commonActions } from "../state/common/common";
import { messageBanner } from "../state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { TavikMessageBanner } from "../ui/tavikMessageBanner";
import { ConnectivityColors } from "../vocabulary/palette";

/**
 * The banner for all pages. There is only one, outside the pages, so that it stays in place while pages change and
 * disappears only once. It takes its space from the bottom of the page and covers nothing.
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
  // The colour of the pages, which shows through while the banner fades.
  ground: { backgroundColor: ConnectivityColors.backGroundGray },
});
