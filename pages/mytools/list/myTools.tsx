import { useEffect, useEffectEvent, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { lines } from "#/common/looks/lines";
import { glyphLook } from "#/common/looks/text";
import { useBackAction } from "#/common/navigation/useBackAction";
import { useIsScreenFocused } from "#/common/overlays/layers";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { myToolsApi } from "#/foundation/api/myTools";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { loadDisabledFeatureList } from "#/foundation/member/features";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { run } from "#/foundation/registration/run";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { DrawerTabs } from "#/foundation/widgets/drawerTabs";
import { Loading } from "#/foundation/widgets/loading";
import { SearchSheet } from "#/foundation/widgets/searchSheet";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { registeredTool } from "../registeredTools";
import { useRepairFeatures } from "../repairs";
import { categoriesOf, type Category, toolsIn, toolsNamed } from "./categories";
import { ToolList } from "./toolList";

/** Everything that the member has registered. */
export function MyTools() {
  const navigation = useAppNavigation<"myTools">();
  const { from, needFetchData } = useRouteParams<"myTools">() ?? {};
  const { takesRequests, showsProgress } = useRepairFeatures();
  const [wanted, setWanted] = useState<Category>("all");
  /** The name of a model or segment, or the number of a model; empty without a search. */
  const [search, setSearch] = useState("");
  const [isSearching, setSearching] = useState(false);
  /** How often the drawer has opened and closed. Each time the list begins anew. */
  const [drawerTurns, setDrawerTurns] = useState(0);

  const tools = useTools(needFetchData);
  const { rows } = tools;
  const categories = useMemo(() => categoriesOf(rows, showsProgress), [rows, showsProgress]);
  // A category goes with its last tool, and may come back.
  const category = categories.some(({ name }) => name === wanted) ? wanted : "all";
  const shown = useMemo(
    () => (search ? toolsNamed(search, rows) : toolsIn(category, rows)),
    [search, category, rows],
  );

  const clearSearch = () => {
    setSearch("");
    setWanted("all");
  };
  useBackAction(search ? clearSearch : undefined);
  const find = (text: string) => {
    const fixed = categories.find(
      ({ name, text: own }) => !name.startsWith("segment") && own === text,
    );
    setSearch(fixed ? "" : text);
    if (fixed) setWanted(fixed.name);
  };

  const addTools = () => {
    onTrackEvent(eventNameObject.tools_add_tools, { category: "myTools" });
    run.over();
    navigation.setParams({ needFetchData: true });
    navigation.push("scan");
  };
  const requestRepair = () => {
    navigation.setParams({ needFetchData: true });
    navigation.navigate("ERepairChooseTools");
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t("myTools.title")}
        backFunc={from === "nonTavik" ? () => navigation.navigate("HomePage") : undefined}
        search={I18n.t("myTools.segment_product_name")}
        onPressSearch={() => setSearching(true)}
      />
      <DrawerTabs
        tabs={categories}
        chosen={category}
        onChoose={setWanted}
        search={search ? { text: search, onClear: clearSearch } : undefined}
        onDrawer={() => setDrawerTurns((turns) => turns + 1)}
      />
      <View style={styles.list}>
        <ToolList
          key={drawerTurns}
          pages={tools}
          tools={shown}
          choice={search || category}
          isOfRepairs={category === "inService"}
        />
        {tools.underWay && tools.underWay !== "pull" && <Loading />}
      </View>
      <View style={styles.bar}>
        {takesRequests && (
          <TouchableButton
            text={I18n.t("myTools.service")}
            icon={glyphs.onlineRepair}
            iconType="iconfont"
            iconStyle={styles.glyph}
            style={styles.button}
            onPress={requestRepair}
          />
        )}
        <TouchableButton
          text={I18n.t("myTools.to_scan")}
          icon={glyphs.add}
          iconType="iconfont"
          iconStyle={styles.glyph}
          style={styles.button}
          onPress={whenFocused(navigation, addTools)}
        />
      </View>
      <SearchSheet
        visible={isSearching}
        names={[
          ...new Set(rows.map(({ name }) => name)),
          ...new Set(rows.map(({ baretoolNum }) => baretoolNum)),
          ...categories.map(({ text }) => text),
        ]}
        isWaiting={tools.isLoading}
        failure={tools.failure}
        onRetry={tools.tryAgain}
        onClose={() => setSearching(false)}
        onChoose={find}
      />
    </View>
  );
}

/** The member's tools. They load anew on return from a page that may have changed them. */
function useTools(needFetchData: boolean | undefined) {
  const navigation = useAppNavigation<"myTools">();
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const isFocused = useIsScreenFocused();
  const tools = usePages<RegisteredTool>({
    load: async () => {
      if (!member) return singlePage<RegisteredTool>([]);
      const { data } = await myToolsApi.getConsumerTools(member.id);
      return singlePage(data.data?.map(registeredTool));
    },
    keyOf: ({ id }) => id,
    hides: ({ segmentName, brand }) => segmentName === undefined && brand === undefined,
    onReturn: needFetchData ? "refresh" : undefined,
    isSilent: true,
  });

  const arrive = useEffectEvent(() => {
    if (needFetchData) navigation.setParams({ needFetchData: false });
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);
  useEffect(() => {
    if (isFocused) void loadDisabledFeatureList(member);
  }, [isFocused, member]);
  useEffect(() => {
    onTrackEvent(eventNameObject.my_tools, { category: eventCategoryObject.homePage });
  }, []);
  return tools;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  bar: { ...lines.above, flexDirection: "row", gap: 5, padding: 12 },
  button: { flex: 1 },
  glyph: { ...glyphLook(22), width: "auto", height: "auto" },
});
