import { StyleSheet, View } from "react-native";

import { useReply } from "../api/useReply";
import { useAppSelector } from "../store/hooks";
import { globalStyleSheet } from "../styles/globalStyleSheet";
import { Loading } from "./loading";
import { NoRows } from "./noRows";
import { ServerPage } from "./serverPage";
import { TavikHeaderWithLogo } from "./tavikHeaderWithLogo";
import { TavikTitle } from "./tavikTitle";

interface TextPageProps<Text extends object> {
  title?: string;
  /** Which text. */
  about: Text;
  /** Loads it as HTML; empty where there is no such text. */
  ask: (about: Text & { country: string }) => Promise<string>;
  /** The colour below the text, white by default. */
  ground?: string;
}

/** A text of the back end, as it holds in the member's country or in the one that a visitor has chosen. */
export function TextPage<const Text extends object>(props: TextPageProps<Text>) {
  const { title, about, ask, ground } = props;
  const country = useAppSelector(({ login }) => login.consumerInfo?.country || login.area || "CN");
  const { reply, isWaiting, failure, askAgain } = useReply({
    about: { ...about, country },
    ask,
    isSilent: true,
  });
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={title} />
      <View style={[styles.body, { backgroundColor: ground }]}>
        {reply ? <ServerPage html={reply} ground={ground} /> : null}
        {(reply === "" || failure) && <NoRows failure={failure} onRetry={askAgain} />}
        {isWaiting && <Loading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
