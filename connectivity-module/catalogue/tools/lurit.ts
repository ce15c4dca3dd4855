import { wrenchBins } from "../binNames";
import { nfcTool } from "../tool";
import { nfcAlerts } from "../toolAlerts";
import { tightening } from "../toolPages";

const eloNumbers = { lurit: "1720NF0500" } as const;
const names = { QTA18V650T: "QTA 18V-650 T Pro" } as const;

export const lurit = nfcTool({
  eloNumbers,
  names,
  families: [
    {
      eloNumbers: [{ number: eloNumbers.lurit }],
      products: [
        {
          name: names.QTA18V650T,
          picture: "lurit/qta18v650t",
          help: "lurit",
          bareToolNumbers: ["3601NF0510", "3601NF0520", "3601NF0530"],
        },
      ],
    },
  ],
  dataLogBinNames: wrenchBins,
  alerts: nfcAlerts("lurit"),
  pages: {
    ...tightening("TIGHTENING_MODE_HISTOGRAM"),
    features: [
      "FeatureServiceReminderNFC",
      "FeatureTorqueLevelAdjustment",
      "FeaturePowerGuard",
      "FeatureBuzzerSound",
    ],
    hasJournal: true,
  },
});
