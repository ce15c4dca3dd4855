import type { ReactElement } from "react";
import type { TextProps } from "react-native";

import type { TextParams } from "#/common/text/texts";
import { Text } from "#/common/widgets/text";

import { I18n, type TextKey } from "./I18n";

interface TransProps {
  i18nKey: TextKey;
  values?: TextParams;
  /** By the name of a mark: an element whose style and press handler the marked run takes. */
  components?: Readonly<Record<string, ReactElement<TextProps>>>;
}

const markedRun = /<(\w+)>(.*?)<\/\w+>/;

/** A text in which marked runs, "<strong>like this</strong>", look or act differently. */
export function Trans({ i18nKey, values, components }: TransProps) {
  const text = I18n.t(i18nKey, values) + closingMark(i18nKey);
  if (!components) return <Text>{text}</Text>;

  // Splitting leaves plain text, name and inner text in turn.
  const runs = text.split(markedRun);
  return (
    <Text>
      {runs.map((run, at) => {
        if (at % 3 === 1) return null;
        if (at % 3 === 0) return run;
        return (
          <Text key={at} {...components[runs[at - 1] ?? ""]?.props}>
            {run}
          </Text>
        );
      })}
    </Text>
  );
}

/** One text is also used in mid-sentence, so it ends without its full stop. */
function closingMark(i18nKey: TextKey): string {
  if (i18nKey !== "fullService.battery.snText") return "";
  return I18n.locale === "zh" ? "。" : ".";
}
