import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";

import authenticate1 from "#/assets/images/authenticate1.png";
import authenticate2 from "#/assets/images/authenticate2.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { PictureWindow } from "#/foundation/widgets/pictureViewer";

import { AfterSalesPage, boldChinese, PagePicture } from "./afterSalesPage";
import { fakeCheck } from "./afterSalesTexts";

const labelPictures = [authenticate1, authenticate2];

/** How members in China find out whether a tool is genuine. */
export function AntiFake() {
  const [start, setStart] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AfterSalesPage title={I18n.t("landing.more.anti_fake")}>
      <Text style={styles.heading}>{fakeCheck.heading}</Text>
      {fakeCheck.steps.map((step, at) => (
        <Text key={at} style={looks.body}>
          {step.map((part) =>
            typeof part === "string" ? (
              part
            ) : (
              <Text
                key={part.words}
                role="link"
                style={part.isNumber ? styles.number : looks.link}
                onPress={part.open}
              >
                {part.words}
              </Text>
            ),
          )}
        </Text>
      ))}
      <Text style={looks.body}>{fakeCheck.labels}</Text>
      {labelPictures.map((picture, at) => (
        <Pressable
          key={at}
          role="button"
          onPress={() => {
            setStart(at);
            setIsOpen(true);
          }}
        >
          <PagePicture source={picture} label={`${fakeCheck.labels}${at + 1}`} />
        </Pressable>
      ))}
      <PictureWindow
        visible={isOpen}
        pictures={labelPictures}
        start={start}
        ignoresBackKey
        onClose={() => setIsOpen(false)}
      />
    </AfterSalesPage>
  );
}

const styles = StyleSheet.create({
  heading: { ...looks.heading, ...boldChinese, textAlign: "center" },
  number: { ...looks.heading, color: colors.primary },
});
