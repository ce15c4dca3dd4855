import { wrenchBins } from "../binNames";
import { nfcTool } from "../tool";
import { nfcAlerts } from "../toolAlerts";
import { tightening } from "../toolPages";

const eloNumbers = { zandorPlus: "1720NF0200" } as const;
const names = { QTA18V200T: "QTA 18V-200 T Pro" } as const;

export const zandorPlus = nfcTool({
  eloNumbers,
  names,
  families: [
    {
      eloNumbers: [{ number: eloNumbers.zandorPlus }],
      products: [
        {
          name: names.QTA18V200T,
          picture: "zandorPlus/qta18v200t",
          help: "zandorPlus",
          bareToolNumbers: ["3601NF0210", "3601NF0220", "3601NF0230"],
        },
      ],
    },
  ],
  isHighestLevelNumbered: true,
  dataLogBinNames: wrenchBins,
  alerts: nfcAlerts("zandorPlus"),
  pages: {
    ...tightening("TIGHTENING_MODE_HISTOGRAM"),
    features: ["FeatureServiceReminderNFC", "FeatureTorqueLevelAdjustment"],
    hasJournal: true,
  },
});
