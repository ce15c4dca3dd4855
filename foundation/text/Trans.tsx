import type { ReactElement } from "react";
import type { TextProps } from "react-native";

import type { TextParams } from "#/common/text/texts";
import { Text } from "#/common/widgets/text";

import { I18n, type TextKey } from "./I18n";

interface TransProps {
  i18nKey: TextKey;
  values?: TextParams;
  /** For each mark an element, whose style and press handler apply to the marked text. */
  components?: Readonly<Record<string, ReactElement<TextProps>>>;
}

const markedRun = /<(\w+)>(.*?)<\/\w+>/;

/** A text whose marked parts, "<strong>like this</strong>", have another style or can be pressed. */
export function Trans({ i18nKey, values, components }: TransProps) {
  const text = I18n.t(i18nKey, values) + closingMark(i18nKey);
  if (!components) return <Text>{text}</Text>;

  // Splitting yields plain text, name and marked text in turn.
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

/** One text is also used in the middle of a sentence, so it lacks its full stop. */
function closingMark(i18nKey: TextKey): string {
  if (i18nKey !== "fullService.battery.snText") return "";
  return I18n.locale === "zh" ? "。" : ".";
}
