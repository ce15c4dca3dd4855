import { Image, Pressable, StyleSheet } from "react-native";

import emptyList from "#/assets/images/emptyList.png";
import failedList from "#/assets/images/failedList.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";
import { Button } from "./button";

interface NoRowsProps {
  /** The text for an empty list. */
  text?: string;
  /** Why it is unknown whether there are any rows. */
  failure?: string;
  onRetry?: () => void;
}

/** Shown when a list has no rows. An empty list and a failure always look different. */
export const NoRows = ({ text, failure, onRetry }: NoRowsProps) => (
  <LiveRegion text={failure} style={styles.place}>
    <Image source={failure ? failedList : emptyList} style={styles.picture} />
    <Text style={styles.text}>{failure ?? text ?? I18n.t("registration.no_result")}</Text>
    {failure && <Button text={I18n.t("common.tryAgain")} style={styles.button} onPress={onRetry} />}
  </LiveRegion>
);

/** Shown below rows that may be incomplete or outdated. */
export const FailedRest = ({ failure, onRetry }: { failure: string; onRetry: () => void }) => (
  <LiveRegion text={failure}>
    <Pressable role="button" style={styles.rest} onPress={onRetry}>
      <Text style={styles.text}>{failure}</Text>
      <Text style={styles.retry}>{I18n.t("common.tryAgain")}</Text>
    </Pressable>
  </LiveRegion>
);

const styles = StyleSheet.create({
  place: { alignItems: "center", gap: 16, padding: 24, paddingTop: 40 },
  picture: { width: 200, height: 140 },
  text: { ...looks.body, color: colors.quietText, textAlign: "center" },
  button: { minWidth: 160 },
  rest: { alignItems: "center", gap: 4, padding: 16 },
  retry: { ...looks.body, ...looks.link },
});
