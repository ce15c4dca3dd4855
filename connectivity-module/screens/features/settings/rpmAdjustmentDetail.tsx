import { useState } from "react";

import { tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import {
  canBeSet,
  selectCapabilityData,
  valueOf,
} from "#/connectivity-module/state/tool/selectors";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";

import { useToolPage } from "../../useToolPage";
import { Confirmation } from "../frame/confirmation";
import { PickerCell } from "../frame/pickerCell";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { UnknownPage } from "../frame/unknownPage";
import { useWrite } from "../frame/useWrite";
import { SpeedEditor } from "./speedEditor";
import { levelCounts } from "./speedLevels";

const title = "toolDetail.rpmAdjustment.title";

export default toolScreen(function ToolFeatureRPMAdjustmentDetail({ tool }) {
  const count = valueOf(tool, "POWERTRAIN_SPEED_LEVELS_COUNT");
  const [slowest, ...faster] = valueOf(tool, "POWERTRAIN_SPEED_LEVELS_RPM") ?? [];
  if (count !== undefined && slowest !== undefined) {
    return <LevelsPage tool={tool} count={count} speeds={[slowest, ...faster]} />;
  }
  return <UnknownPage tool={tool} title={title} />;
});

interface LevelsPageProps {
  tool: DeviceRecord;
  count: number;
  speeds: readonly [number, ...number[]];
}

function LevelsPage({ tool, count, speeds }: LevelsPageProps) {
  useToolPage("RPMAdjustmentPage", tool);
  return (
    <SettingPage tool={tool} title={title}>
      <LevelCountCell tool={tool} count={count} />
      <TableCellDivider space="left-side" />
      <SpeedEditor tool={tool} held={speeds} hasAllLevels={speeds.length === count} />
      <ToolFeatureFunctionDescription description={tc("toolDetail.rpmAdjustment.description")} />
    </SettingPage>
  );
}

/** The number of a grinder's speed levels. Changing it resets all levels to their preset speeds. */
function LevelCountCell({ tool, count }: Omit<LevelsPageProps, "speeds">) {
  const write = useWrite(tool);
  const [chosen, setChosen] = useState<number>();
  return (
    <>
      <PickerCell
        text={tc("toolDetail.rpmAdjustment.speedLevelsCount")}
        value={count}
        values={levelCounts(selectCapabilityData(tool, "POWERTRAIN_SPEED_LEVELS_COUNT")?.meta)}
        textOf={String}
        disabled={!canBeSet(tool)}
        onChoose={setChosen}
      />
      {chosen !== undefined && (
        <Confirmation
          type="error"
          title={tc("toolDetail.rpmAdjustment.countAdjustmentConfirmation.title")}
          body={tc("toolDetail.rpmAdjustment.countAdjustmentConfirmation.content")}
          buttonTypes={["secondary", "tertiary"]}
          onConfirm={() => write({ POWERTRAIN_SPEED_LEVELS_COUNT: chosen })}
          onClose={() => setChosen(undefined)}
        />
      )}
    </>
  );
}
