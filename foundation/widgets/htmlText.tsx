import { StyleSheet, View } from "react-native";
import type { StyleProp, TextStyle } from "react-native";

import { Text } from "#/common/widgets/text";
import { links } from "#/platform/links";

import { paragraphsOf } from "./html";

/** Shows a server's HTML text as plain paragraphs in a single style. */
export function HtmlText({ html, style }: { html: string; style?: StyleProp<TextStyle> }) {
  return (
    <View style={styles.text}>
      {paragraphsOf(html).map((runs, paragraph) => (
        <Text key={paragraph} style={style}>
          {runs.map(({ text, link }, run) =>
            link === undefined ? (
              text
            ) : (
              <Text
                key={run}
                role="link"
                style={[style, styles.link]}
                onPress={() => void links.openPage(link)}
              >
                {text}
              </Text>
            ),
          )}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ text: { gap: 8 }, link: { textDecorationLine: "underline" } });
