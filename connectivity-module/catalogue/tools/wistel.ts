import { binTexts, sixLoads } from "../binNames";
import { nfcTool } from "../tool";
import { nfcAlerts } from "../toolAlerts";

const eloNumbers = { wistel: "1720NF0100" } as const;
const names = { QTC18V30P: "QTC 18V-30 P Pro", QTC18V30PHX: "QTC 18V-30 P-HX Pro" } as const;

export const wistel = nfcTool({
  eloNumbers,
  names,
  families: [
    {
      eloNumbers: [{ number: eloNumbers.wistel }],
      products: [
        {
          name: names.QTC18V30P,
          picture: "wistel/qtc18v30p",
          help: "wistel_QTC_18V30_P",
          bareToolNumbers: ["3601NF0110", "3601NF0120", "3601NF0130", "3601NF0140"],
        },
        {
          name: names.QTC18V30PHX,
          picture: "wistel/qtc18v30phx",
          help: "wistel_QTC_18V30_PHX",
          bareToolNumbers: ["3601NF0150", "3601NF0160", "3601NF0170", "3601NF0180"],
        },
      ],
    },
  ],
  hasReminderInApp: true,
  dataLogBinNames: {
    CUTOFF_HISTOGRAM: binTexts(
      "cutoffDistribution",
      "batteryOverheat",
      "IGBTOverTemperatureActivated",
      "batteryOverpower",
      "processorOverheat",
      "underVoltageActivated",
    ),
    MOTOR_POWER_HISTOGRAM: sixLoads,
  },
  alerts: nfcAlerts("wistel", "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK"),
  pages: {
    features: ["FeatureServiceReminderWistel"],
    usage: [["Clutches", ["Switches", "SWITCH_CYCLES_COUNTER"]]],
    charts: [
      ["CutoffDistribution", "CUTOFF_HISTOGRAM"],
      ["LoadDistribution", "MOTOR_POWER_HISTOGRAM"],
    ],
  },
});
