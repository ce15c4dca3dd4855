import { useEffect, useRef, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks, textSize } from "#/common/looks/text";
import { fingerHeight, touchHeight } from "#/common/looks/touch";
import { Announcement } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import type { ReferralContact } from "#/foundation/navigation/params/home";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { showHint } from "#/foundation/overlays/showHint";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { NoRows } from "#/foundation/widgets/noRows";
import { SearchBar } from "#/foundation/widgets/searchBar";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { scaleSizeW } from "#/platform/screen";

import { type ContactLine, contactLines, searched } from "./contactGroups";

type PickedLine = Extract<ContactLine, { kind: "contact" }>;

const mostPicks = 10;

/** The phone's address book, to pick the friends who get an invitation. */
export function PhoneList() {
  const navigation = useAppNavigation();
  const { contactArr, onClickSend } = useRouteParams<"phoneList">();
  const [lines, setLines] = useState<readonly ContactLine[]>([]);
  useEffect(() => void contactLines(contactArr).then(setLines), [contactArr]);
  const [text, setText] = useState("");
  const [picked, setPicked] = useState<readonly PickedLine[]>([]);
  const list = useRef<FlatList<ContactLine>>(null);

  const found = searched(lines, text);
  const isEmpty = text !== "" && found.length === 0;
  const toggle = (line: PickedLine) => {
    if (picked.includes(line)) setPicked(picked.filter((other) => other !== line));
    else if (picked.length < mostPicks) setPicked([...picked, line]);
    else showHint(I18n.t("my_referral.add_contact_limit"));
  };
  const complete = () => {
    onClickSend(picked.map(({ contact }) => contact));
    navigation.goBack();
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("my_referral.title")} complete onComplete={complete} />
      <SearchBar
        placeholder={I18n.t("my_referral.search_content_placeholder")}
        text={text}
        onChange={setText}
      />
      <Announcement text={isEmpty ? I18n.t("registration.no_result") : undefined} />
      <View style={styles.page}>
        <FlatList
          ref={list}
          data={found}
          extraData={picked}
          keyExtractor={(line) => (line.kind === "header" ? line.label : line.key)}
          windowSize={7}
          getItemLayout={(_lines, index) => ({ index, length: height, offset: index * height })}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          ListEmptyComponent={isEmpty ? <NoRows /> : null}
          renderItem={({ item: line }) =>
            line.kind === "header" ? (
              <View role="heading" style={styles.header}>
                <Text style={styles.letter}>{line.label}</Text>
              </View>
            ) : (
              <ContactRow
                contact={line.contact}
                checked={picked.includes(line)}
                onPress={() => toggle(line)}
              />
            )
          }
        />
        {!text && (
          <View style={styles.index}>
            {lines.map(
              (line, index) =>
                line.kind === "header" && (
                  <Pressable
                    key={line.label}
                    role="link"
                    style={styles.jump}
                    onPress={() => list.current?.scrollToIndex({ index, animated: false })}
                  >
                    <Text style={styles.jumpLetter}>{line.label}</Text>
                  </Pressable>
                ),
            )}
          </View>
        )}
      </View>
    </View>
  );
}

interface ContactRowProps {
  contact: ReferralContact;
  checked: boolean;
  onPress: () => void;
}

function ContactRow({ contact, checked, onPress }: ContactRowProps) {
  return (
    <Pressable style={styles.row} onPress={onPress}>
      <TavikCheckBox
        checked={checked}
        checkStatus={onPress}
        accessibilityLabel={contact.displayName}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={looks.label}>
          {contact.displayName}
        </Text>
        <Text numberOfLines={1} style={styles.number}>
          {contact.cellphone}
        </Text>
      </View>
    </Pressable>
  );
}

/** The same for all lines, so that the list can jump to a letter without measuring them. */
const height = touchHeight(45);

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    height,
    paddingHorizontal: scaleSizeW(20),
    justifyContent: "center",
    backgroundColor: colors.band,
  },
  letter: { ...looks.body, ...looks.bold, color: colors.quietText },
  row: {
    ...lines.below,
    height,
    flexDirection: "row",
    alignItems: "center",
    gap: scaleSizeW(16),
    paddingLeft: scaleSizeW(20),
    paddingRight: 40,
  },
  texts: { flex: 1 },
  number: { ...looks.hint, color: colors.faintText },
  index: { position: "absolute", right: 0, top: 0, bottom: 0, justifyContent: "center" },
  // Shrinks, so that all letters fit on the smallest screens.
  jump: {
    width: fingerHeight,
    height: fingerHeight,
    flexShrink: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  jumpLetter: {
    color: colors.primary,
    ...looks.bold,
    fontSize: textSize(11),
    lineHeight: 14,
  },
});
