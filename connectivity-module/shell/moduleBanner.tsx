import { StyleSheet } from "react-native";

import { scaleSizeW } from "../../platform/screen";
import { commonActions } from "../state/common/common";
import { messageBanner } from "../state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { TavikMessageBanner } from "../ui/tavikMessageBanner";

/** The banner of all pages: drawn once, so that it goes once and stays the same while pages change. */
export function ModuleBanner() {
  const banner = useModuleSelector(messageBanner);
  const dispatch = useModuleDispatch();
  return (
    <TavikMessageBanner
      messageBanner={banner}
      clearMessageBanner={() => dispatch(commonActions.clearMessageBanner())}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({
  // Below the title bar.
  place: { position: "absolute", top: 54 + scaleSizeW(8) },
});
