import { valueOf } from "#/connectivity-module/state/tool/selectors";

import { toolScreen } from "../frame/toolScreen";
import { UnknownPage } from "../frame/unknownPage";
import { ChisellingPage } from "./chisellingPage";

const rows = { speedLevel: true, softStart: true, softStartAdjustment: true } as const;
const settings = [
  "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED",
  "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON",
  "POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME",
] as const;

export default toolScreen(function ToolFeatureFavModeRTH18V40CChisellingDetail({ tool }) {
  const isReady = settings.every((name) => valueOf(tool, name) !== undefined);
  return isReady ? (
    <ChisellingPage tool={tool} rows={rows} />
  ) : (
    <UnknownPage tool={tool} title="toolDetail.favoriteMode.asc.title" />
  );
});
