import { toolScreen } from "../frame/toolScreen";
import { UnknownPage } from "../frame/unknownPage";
import { DrillingPage } from "./drillingPage";
import { areOffered } from "./modeSlider";

const rows = { rightSpeedLevel: true, rightSoftStart: true, kickbackSensitivity: true } as const;

export default toolScreen(function ToolFeatureFavModeRTH18V40CDrillingDetail({ tool }) {
  const isReady = areOffered(
    tool,
    "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED",
    "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME",
  );
  return isReady ? (
    <DrillingPage tool={tool} rows={rows} />
  ) : (
    <UnknownPage tool={tool} title="toolDetail.favoriteMode.epc.title" />
  );
});
