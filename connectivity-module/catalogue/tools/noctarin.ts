import { binTexts, sixLoads, tighteningCutoffs, torqueLevels } from "../binNames";
import { nfcTool } from "../tool";
import { nfcAlerts } from "../toolAlerts";
import { tightening } from "../toolPages";

const eloNumbers = { noctarin: "1720NF0600" } as const;
const names = { QTC18V50E: "QTC 18V-50 E Pro" } as const;

export const noctarin = nfcTool({
  eloNumbers,
  names,
  families: [
    {
      eloNumbers: [{ number: eloNumbers.noctarin }],
      products: [
        {
          name: names.QTC18V50E,
          picture: "noctarin/qtc18v50e",
          help: "noctarin",
          bareToolNumbers: [
            "3601NF0610",
            "3601NF0620",
            "3601NF0630",
            "3601NF0640",
            "3601NF0650",
            "3601NF0660",
            "3601NF0670",
          ],
        },
      ],
    },
  ],
  dataLogBinNames: {
    TIGHTENING_STATUS_HISTOGRAM: binTexts(
      "tighteningStatusDistribution",
      "succeedApplication",
      "repeatTightening",
      "earlyShutoff",
      "underPower",
      "noLoad",
    ),
    TIGHTENING_MODE_EXT_HISTOGRAM: torqueLevels(12),
    CUTOFF_HISTOGRAM: tighteningCutoffs,
    MOTOR_POWER_HISTOGRAM: sixLoads,
  },
  alerts: nfcAlerts("noctarin"),
  pages: {
    ...tightening("TIGHTENING_MODE_EXT_HISTOGRAM"),
    features: [
      "FeatureServiceReminderNFC",
      "FeatureKickbackControl",
      "FeatureTorqueLevelAdjustmentNoJointType",
      { type: "feature", value: "FeatureFavoriteTorqueLevels", extraParams: { levelsCount: 13 } },
      "FeaturePowerGuard",
      "FeatureBuzzerSound",
    ],
  },
});
