import { StyleSheet, View } from "react-native";

import { colors } from "../../../common/looks/colors";
import { termsApi } from "../../../foundation/api/terms";
import { useReply } from "../../../foundation/api/useReply";
import { useAppSelector } from "../../../foundation/store/hooks";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { ServerPage } from "../../../foundation/widgets/serverPage";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";

/** How points are earned and when they expire. */
export function Policy() {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const { reply: policy } = useReply({
    about: country,
    ask: async () => (await termsApi.getClause(5, country, "CONSUMER")).data.data?.content,
    isSilent: true,
  });
  return (
    <View style={[globalStyleSheet.container, styles.page]}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("points.point_policy")} />
      {policy ? <ServerPage html={policy} style={styles.page} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.paleGround } });
