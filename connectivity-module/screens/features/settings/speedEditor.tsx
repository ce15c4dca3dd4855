import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";
import { trackingActions } from "#/connectivity-module/state/tracking/tracking";
import { padding } from "#/connectivity-module/ui/looks";
import { PrimaryButton, SecondaryButton } from "#/connectivity-module/ui/modalButtons";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { usePressedWrite } from "../frame/usePressedWrite";
import { useStaged } from "../frame/useStaged";
import { SpeedLevelCell } from "./speedLevelCell";
import { fastestOf, presetSpeeds, speedsFrom, withSpeed } from "./speedLevels";

interface SpeedEditorProps {
  tool: DeviceRecord;
  /** The speeds that the tool runs at. */
  held: readonly [number, ...number[]];
  /**
   * False after the number of levels has changed, until their new speeds have been read. The tool would refuse a list
   * of the wrong length.
   */
  hasAllLevels: boolean;
}

/** The speeds of a grinder's levels. All of them are written together, once the member has said so. */
export function SpeedEditor({ tool, held, hasAllLevels }: SpeedEditorProps) {
  const dispatch = useModuleDispatch();
  const [speeds, stage] = useStaged<readonly number[]>(held);
  const [isEditing, setIsEditing] = useState(false);
  const [writeWithPress, question] = usePressedWrite(tool, () => setIsEditing(false));
  const canSet = canBeSet(tool);
  const canApply = canSet && hasAllLevels;

  const [slowest] = held;
  const choices = speedsFrom(slowest);
  const presets = presetSpeeds(held.length, slowest);
  const range = { rpmMinValue: slowest, rpmMaxValue: fastestOf(slowest) };

  const leave = () => {
    setIsEditing(false);
    stage(held);
  };
  const switchEditing = (isOn: boolean) => {
    dispatch(trackingActions.editRPMAdjustment(tool.id, !isOn, isOn));
    if (isOn) setIsEditing(true);
    else leave();
  };
  return (
    <>
      <SwitchCell
        text={tc("toolDetail.rpmAdjustment.speedLevelsRPM")}
        subText={tc("toolDetail.rpmAdjustment.prompt", range)}
        value={isEditing}
        disabled={!canSet}
        greyOut={!canSet}
        onValueChange={switchEditing}
      />
      <TableCellDivider space="left-side" />
      {speeds.map((rpm, at) => (
        <SpeedLevelCell
          key={at}
          level={at + 1}
          rpm={rpm}
          isCustomised={rpm !== presets[at]}
          speeds={choices}
          disabled={!isEditing || !canApply || at === 0}
          onChoose={(chosen) => stage(withSpeed(speeds, at, chosen))}
        />
      ))}
      {isEditing && (
        <View style={styles.buttons}>
          <PrimaryButton
            text={tc("modal.ok")}
            disabled={!canApply}
            onPress={() => writeWithPress({ POWERTRAIN_SPEED_LEVELS_RPM: speeds })}
          />
          <SecondaryButton text={tc("modal.cancel")} disabled={!canSet} onPress={leave} />
        </View>
      )}
      {hasAllLevels && question}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: "row",
    justifyContent: "center",
    gap: padding.small,
    paddingVertical: padding.small,
    backgroundColor: ConnectivityColors.white,
  },
});
