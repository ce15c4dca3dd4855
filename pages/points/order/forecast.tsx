import { useEffectEvent, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { useTextFit } from "#/platform/textFit";

/** When an order will arrive, cut to two lines until the member wants to read on. */
export function Forecast({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  const [length, setLength] = useState(text.length);
  const isCut = length < text.length;
  return (
    <View style={styles.panel}>
      <Text style={styles.label}>{I18n.t("giftAndRedeemStatus.remark")}</Text>
      {isWhole ? (
        <Text style={looks.label}>
          {text}
          <Text role="button" style={styles.link} onPress={() => setWhole(false)}>
            {` ${I18n.t("giftAndRedeemStatus.less")}`}
          </Text>
        </Text>
      ) : (
        // A key for each length, so that the measurement of the last one is forgotten.
        <TwoLines
          key={length}
          text={isCut ? text.slice(0, length).trimEnd() : text}
          link={isCut ? I18n.t("giftAndRedeemStatus.more") : ""}
          onLink={() => setWhole(true)}
          onTooLong={() => setLength(Math.floor(length * 0.9))}
        />
      )}
    </View>
  );
}

interface TwoLinesProps {
  text: string;
  link: string;
  onLink: () => void;
  onTooLong: () => void;
}

function TwoLines({ text, link, onLink, onTooLong }: TwoLinesProps) {
  const { props, fits } = useTextFit(text + link, 2);
  const shorten = useEffectEvent(() => text && onTooLong());
  useLayoutEffect(() => {
    if (!fits) shorten();
  }, [fits]);
  return (
    <Text {...props} style={looks.label}>
      {text}
      {link ? (
        <Text role="button" style={styles.link} onPress={onLink}>
          {link}
        </Text>
      ) : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 12, gap: 2, backgroundColor: colors.card },
  label: { ...looks.label, color: colors.quietText },
  link: { color: colors.primary },
});
