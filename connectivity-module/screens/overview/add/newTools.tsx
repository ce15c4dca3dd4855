import { memo, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import awakeForScanningModalImage from "#/assets/images/awakeForScanningModalImage.png";
import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import { Announcement } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import {
  connectDeviceAndGotoDetail,
  devicesToAdd,
  toolToResolve,
} from "#/connectivity-module/state/addTools";
import { equalExcept } from "#/connectivity-module/state/devices/equalExcept";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { scanActions } from "#/connectivity-module/state/scan";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { DeviceCell } from "#/connectivity-module/ui/deviceCell";
import {
  TavikICAddFrame,
  TavikICSignalFull,
  TavikICSignalHalf,
} from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ModalPicture } from "#/connectivity-module/ui/modalPicture";
import { PullToRefresh } from "#/platform/refresh";

import { RepairedToolSelectionModal } from "./repairedToolSelectionModal";

/** Tools near the phone that are not the member's yet. A tap makes one theirs. */
export function NewTools() {
  const tools = useModuleSelector(devicesToAdd);
  const dispatch = useModuleDispatch();
  const lookAgain = () => dispatch(scanActions.restartScan());
  return (
    <>
      <Announcement {...useNewest(tools)} />
      <FlatList
        data={tools}
        keyExtractor={({ id }) => id}
        renderItem={withErrorBoundary(({ item }) => (
          <NewTool tool={item} />
        ))}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={lookAgain} />}
        ListEmptyComponent={HowToWake}
      />
      <ModelChoice />
    </>
  );
}

/** The tools that were found last, for screen readers. The list is sorted by signal, so they can be anywhere in it. */
function useNewest(tools: readonly DeviceRecord[]) {
  const [{ known, names }, setFound] = useState({ known: new Set<string>(), names: "" });
  const found = tools.filter(({ id }) => !known.has(id));
  if (found.length > 0) {
    setFound({
      known: new Set([...known, ...found.map(({ id }) => id)]),
      names: found.map(({ toolName }) => toolName).join(", "),
    });
  }
  // Two tools can have the same name. The count makes sure that the second one is announced, too.
  return { text: names, times: known.size };
}

/** Repeats the wake-up hint in the empty list, because the member may have closed the dialog. */
const HowToWake = () => (
  <View style={styles.column}>
    <ModalPicture picture={awakeForScanningModalImage} />
    <Text style={TrlonTextStyles.medium.normal}>{tc("modal.bleWakeup.title")}</Text>
    <Text style={TrlonTextStyles.regular.normal}>{tc("modal.bleWakeup.content")}</Text>
  </View>
);

const isWeak = ({ rssi = -Infinity }: DeviceRecord) => rssi < -75;

/** Every few seconds the list gets new records. A slightly different signal strength alone must not redraw a row. */
const areAlike = equalExcept("rssi", "lastScannedDate");
const looksSame = ({ tool }: { tool: DeviceRecord }, now: { tool: DeviceRecord }) =>
  areAlike(tool, now.tool) && isWeak(tool) === isWeak(now.tool);

const NewTool = memo(function NewTool({ tool }: { tool: DeviceRecord }) {
  const { toolName, serialNumber = "", isRepaired } = tool;
  const Signal = isWeak(tool) ? TavikICSignalHalf : TavikICSignalFull;
  const dispatch = useModuleDispatch();
  const add = () =>
    dispatch(
      isRepaired ? deviceActions.resolveRepairedDevice(tool)() : connectDeviceAndGotoDetail(tool),
    );
  return (
    <DeviceCell
      tool={tool}
      title={toolName}
      subTitle={`${tc("landing.serialNumber")} ${serialNumber}`}
      identifierIcon={<Signal size={TrlonIconSize.xlarge} />}
      rightIcon={<TavikICAddFrame size={TrlonIconSize.xlarge} />}
      onPress={add}
      space="left-side"
    />
  );
}, looksSame);

/** A repaired tool is added as the model that the member names. */
function ModelChoice() {
  const id = useModuleSelector((state) => toolToResolve(state)?.id);
  const models = useModuleSelector((state) => toolToResolve(state)?._status?.toolSelections);
  const dispatch = useModuleDispatch();
  if (id === undefined || !models) return null;
  const tool = { id };
  return (
    <RepairedToolSelectionModal
      tools={models}
      onSelect={(model) => {
        dispatch(deviceActions.repairedDeviceResolved(tool)(model));
        dispatch(connectDeviceAndGotoDetail(tool));
      }}
      onCancel={() => dispatch(deviceActions.cancelResolveRepairedDevice(tool)())}
    />
  );
}

const styles = StyleSheet.create({
  column: { padding: padding.normal, gap: margin.xxxsmall },
});
