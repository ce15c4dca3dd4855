import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { lines } from "#/common/looks/lines";
import { myToolsApi } from "#/foundation/api/myTools";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { showHint } from "#/foundation/overlays/showHint";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { registeredTool } from "../registeredTools";
import { canBeRepaired } from "../repairs";
import { isWarrantyValid } from "../warranty";
import { OutOfWarrantRemind } from "./outOfWarrantRemind";
import { afterPress, coveredUntil, repairLimit } from "./repairChoice";
import { ToolChoice } from "./toolChoice";

/** The member picks the tools to send in; the repair form follows. */
export function ERepairChooseTools() {
  const navigation = useAppNavigation();
  const consumerId = useAppSelector(({ login }) => login.consumerInfo?.id);
  const disabledFeatures = useAppSelector(({ common }) => common.disabledFeatures);
  const [picked, setPicked] = useState<readonly number[]>([]);
  const [isWarned, setIsWarned] = useState(false);
  const pages = usePages({
    load: async () => {
      if (consumerId === undefined) return singlePage([]);
      const { data } = await myToolsApi.getConsumerTools(consumerId);
      // Tools of other makers have no segment.
      return singlePage(data.data?.filter((tool) => "segmentName" in tool).map(registeredTool));
    },
    keyOf: ({ id }) => id,
    // The repair form may have sent some of these tools to the service.
    onReturn: "refresh",
    isSilent: true,
  });
  const tools = pages.rows.filter((tool) => canBeRepaired(tool, disabledFeatures));
  const chosen = tools.filter(({ id }) => picked.includes(id));
  const chosenIds = chosen.map(({ id }) => id);

  const press = (id: number) => {
    const next = afterPress(chosenIds, id);
    if (next) setPicked(next);
    else showHint(I18n.t("myTools.selectToolsLimit"), 1);
  };
  const openForm = whenFocused(navigation, () => {
    navigation.navigate("NewERepairWrapper", { products: chosenIds });
    // If the list can't be reloaded on return, the same tools must not be sent twice.
    setPicked([]);
    setIsWarned(false);
  });
  const confirm = () => {
    if (chosen.every((tool) => isWarrantyValid(coveredUntil(tool)))) openForm();
    else setIsWarned(true);
  };
  const cancel = () => {
    setIsWarned(false);
    // Only for the maker's statistics.
    myToolsApi.addERepairDropStatus(chosenIds).catch(() => undefined);
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("myTools.repair")} />
      <PagedList
        pages={pages}
        data={tools}
        hasEndMark
        keyExtractor={({ id }) => String(id)}
        extraData={picked}
        renderItem={({ item }) => (
          <ToolChoice
            tool={item}
            isPicked={picked.includes(item.id)}
            isFull={chosen.length >= repairLimit}
            onPress={() => press(item.id)}
          />
        )}
      />
      <View style={styles.bar}>
        <TouchableButton
          text={`${I18n.t("common.confirm")}(${chosen.length})`}
          disabled={chosen.length === 0}
          onPress={confirm}
        />
      </View>
      {(pages.isLoading || pages.underWay === "return") && <Loading />}
      <OutOfWarrantRemind
        outOfWarrantRemindShow={isWarned}
        processERepair={openForm}
        cancel={cancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { ...lines.above, padding: 6 } });
