import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";

import { termsApi } from "../api/terms";
import { useReply } from "../api/useReply";
import { useAppSelector } from "../store/hooks";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { ServerPage } from "./serverPage";
import { TavikHeaderWithLogo } from "./tavikHeaderWithLogo";
import { TavikTitle } from "./tavikTitle";

interface ClausePageProps {
  title: string;
  /** The number of the text at the back end. */
  clause: number;
  /** "content2" for texts that also have a long version. */
  part?: "content" | "content2";
}

/** A page with a text that the back end has for the member's country. */
export function ClausePage({ title, clause, part = "content" }: ClausePageProps) {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const { reply: text } = useReply({
    about: country,
    ask: async () => (await termsApi.getClause(clause, country, "CONSUMER")).data.data?.[part],
    isSilent: true,
  });
  return (
    <View style={[globalStyleSheet.container, styles.page]}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={title} />
      {text ? <ServerPage html={text} style={styles.page} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.paleGround } });
