import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "../../common/looks/colors";
import { looks } from "../../common/looks/text";
import { Text } from "../../common/widgets/text";
import { useAppNavigation } from "../navigation/useAppNavigation";
import { I18n } from "../text/I18n";
import { Loading } from "./loading";
import { TavikTitle } from "./tavikTitle";

/** Stands in for a page whose code is still on its way. Without a network that can be for long. */
export function PageToCome() {
  const navigation = useAppNavigation();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 5000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      <TavikTitle hideBack={!navigation.canGoBack()} />
      <View style={styles.body}>
        {isLate ? <Text style={styles.text}>{I18n.t("common.network_error")}</Text> : <Loading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  body: { flex: 1, alignItems: "center", justifyContent: "center" },
  text: { ...looks.body, color: colors.quietText },
});
