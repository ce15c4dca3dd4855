import { useMemo, useState } from "react";
import { Pressable, SectionList, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import { Announcement } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { NoRows } from "#/foundation/widgets/noRows";
import { SearchBar } from "#/foundation/widgets/searchBar";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { Campaign } from "./campaign";
import { ProductRow } from "./productRow";
import { findProducts } from "./rewards";

/** Finds the tools that the running campaigns reward. */
export function HotDealSearch() {
  const { item: campaigns } = useRouteParams<"hotDealSearch">();
  const [text, setText] = useState("");
  /** Names of the campaigns that are unfolded. */
  const [open, setOpen] = useState<string[]>([]);
  const found = useMemo(() => findProducts(campaigns, text), [campaigns, text]);
  const sections = found.map((campaign) => {
    const { name, campaignDetails } = campaign;
    const folds = found.length > 1 && campaignDetails.length > 1;
    const isOpen = !folds || open.includes(name);
    const data = isOpen ? campaignDetails : campaignDetails.slice(0, 1);
    return { key: name, campaign, data, folds, isOpen };
  });
  const isEmpty = text !== "" && found.length === 0;
  const type = (typed: string) => {
    setText(typed);
    setOpen([]);
  };
  const turn = (name: string) =>
    setOpen(open.includes(name) ? open.filter((other) => other !== name) : [...open, name]);
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("hotDeals.title")} />
      <SearchBar
        autoFocus
        text={text}
        placeholder={I18n.t("hotDeals.search_placeholder")}
        onChange={type}
      />
      <Announcement text={isEmpty ? I18n.t("registration.no_result") : undefined} />
      <SectionList
        // A key for each search, so that its results start at the top.
        key={text}
        style={styles.list}
        sections={sections}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        keyExtractor={(_row, at) => String(at)}
        ListEmptyComponent={isEmpty ? <NoRows /> : null}
        renderItem={withErrorBoundary(({ item }) => (
          <ProductRow row={item} />
        ))}
        renderSectionHeader={({ section: { campaign } }) => (
          <>
            <Divider />
            <View style={lines.below}>
              <Campaign item={campaign} />
            </View>
          </>
        )}
        renderSectionFooter={({ section: { key, folds, isOpen } }) =>
          folds ? <Fold isOpen={isOpen} onPress={() => turn(key)} /> : null
        }
      />
    </View>
  );
}

const Fold = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Pressable role="button" aria-expanded={isOpen} style={styles.fold} onPress={onPress}>
    <Text style={styles.foldText}>
      {I18n.t(isOpen ? "hotDeals.show_less" : "hotDeals.show_more")}
    </Text>
    <Text aria-hidden style={styles.arrow}>
      {isOpen ? glyphs.up : glyphs.down}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  fold: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
  },
  foldText: { ...looks.label, color: colors.primary },
  arrow: { ...glyphLook(14), color: colors.primary },
});
