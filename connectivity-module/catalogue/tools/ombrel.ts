import { wrenchBins } from "../binNames";
import { nfcTool } from "../tool";
import { nfcAlerts } from "../toolAlerts";
import { tightening } from "../toolPages";

const eloNumbers = { ombrel_QTB: "1720NF0300", ombrel_QTA: "1720NF0400" } as const;
const names = { QTB18V125T: "QTB 18V-125 T Pro", QTA18V125T: "QTA 18V-125 T Pro" } as const;

export const ombrel = nfcTool({
  eloNumbers,
  names,
  families: [
    {
      eloNumbers: [{ number: eloNumbers.ombrel_QTB }],
      products: [
        {
          name: names.QTB18V125T,
          picture: "ombrel/qtb18v125t",
          help: "ombrel_QTB",
          bareToolNumbers: ["3601NF0310", "3601NF0320", "3601NF0330", "3601NF0340", "3601NF0350"],
        },
      ],
    },
    {
      eloNumbers: [{ number: eloNumbers.ombrel_QTA }],
      products: [
        {
          name: names.QTA18V125T,
          picture: "ombrel/qta18v125t",
          help: "ombrel_QTA",
          bareToolNumbers: ["3601NF0410", "3601NF0420", "3601NF0430", "3601NF0440", "3601NF0450"],
        },
      ],
    },
  ],
  dataLogBinNames: wrenchBins,
  alerts: nfcAlerts("ombrel"),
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
