import type { Family } from "./family";
import type { FloodlightCapabilitySet } from "./gattCapabilities";
import type { PtBusCapabilitySet } from "./ptBusCapabilities";
import type { StBusCapabilitySet } from "./stBusCapabilitySets";

// Every tool that the app can meet, whatever its radio. All other tables of tools are made from this one.
//
// Part numbers have ten characters, the first four of them digits; the letter O does not occur. Those of the
// electronics (ELO) begin with 1, those of the bare tools never do. Floodlights have no electronics of their own.

/** Tools that the app offers to its users: their electronics. */
export const eloNumbers = {
  quorlen: "1720RV0100",
  dalmet: "1720RH0100",
  dalmetOneChuck: "1720RH0200",
  halvek4: "1720HL0100",
  selvane: "1720RH1100",
  selvane_REE: "1720RH1200",
  selvane_LV: "1720RH1300",
  numbra4: "1720HL0200",
  gravlo_ANX_SC_RAP: "1720AX0100",
  gravlo_ANX_SC_REE: "1720AX0200",
  gravlo_ANX_C: "1720AX0600",
  gravlo_ANX_PC: "1720AX0700",
  gravlo_ANX_PSC: "1720AX0300",
  gravlo_ANQ_SC: "1720AX0400",
  gravlo_ANQ_C: "1720AX0800",
  gravlo_ANQ_PSC: "1720AX0500",
  yendra: "1720RH0900",
  RTH_18V40_C: "1720RH1000",
  ANX187_LI_BE: "1720AX0900",
  ANX187_LI: "1720AX1000",
  ANQ187_LI: "1720AX1100",
  kolbit_RTH_C: "1720RH0510",
  kolbit_RTH_C_O: "1720RH0500",
  fennic_RTH_18V34_CF: "1720RH0300",
  fennic_RTH_18V36_C: "1720RH0400",
  talura_RTH: "1720RH0600",
  talura_RTH_LV: "1720RH0700",
  wistel: "1720NF0100",
  zandorPlus: "1720NF0200",
  ombrel_QTB: "1720NF0300",
  ombrel_QTA: "1720NF0400",
  lurit: "1720NF0500",
  noctarin: "1720NF0600",
} as const;

/** A table of tools, by the numbers of their electronics. */
export const byEloNumber = <Value>(
  table: Readonly<Record<keyof typeof eloNumbers, Value>>,
): ReadonlyMap<string, Value> =>
  new Map(
    Object.entries(eloNumbers).map(([tool, elo]) => [elo, table[tool as keyof typeof eloNumbers]]),
  );

/** Names of the tools that the app offers, as they are printed on the tool. */
export const toolNames = {
  quorlen: {
    RVT18V: "RVT 18V Pro",
  },
  dalmet: {
    RTH187Li: "RTH 187-LI Pro",
    RTH18V24C: "RTH 18V-24 C Pro",
    RTH18V24CN: "RTH18V-24CN",
  },
  halvek4: {
    CMB18V150C: "CMB 18V-150 C Pro",
    DRV18V150C: "DRV 18V-150 C Pro",
  },
  selvane: {
    DMH: "DMH 11-16 Pro",
  },
  numbra4: {
    CMB18V90C: "CMB 18V-90 C Pro",
    DRV18V90C: "DRV 18V-90 C Pro",
    DRV18V90FC: "DRV 18V-90 FC Pro",
  },
  gravlo: {
    ANX18V15SC: "ANX 18V-15 SC Pro",
    ANX18V15C: "ANX 18V-15 C Pro",
    ANX18V180PC: "ANX 18V-180 PC Pro",
    ANX18V15PSC: "ANX 18V-15 PSC Pro",
    ANQ18V15SC: "ANQ 18V-15 SC Pro",
    ANQ18V15C: "ANQ 18V-15 C Pro",
    ANQ18V15PSC: "ANQ 18V-15 PSC Pro",
  },
  yendra: {
    RTH18V28C: "RTH 18V-28 C Pro",
    RTH18V28CF: "RTH 18V-28 CF Pro",
  },
  rth18V40C: {
    RTH18V40C: "RTH 18V-40 C Pro",
  },
  kolbit: {
    RTH: "RTH 18V-45 C Pro",
  },
  fennic: {
    RTH18V34CF: "RTH 18V-34 CF Pro",
    RTH18V36C: "RTH 18V-36 C Pro",
  },
  talura: {
    RTH642C: "RTH 6-42 C Pro",
  },
  ANX187: {
    ANX187LIBE: "ANX 187-LI Pro",
    ANX187LI: "ANX 187-LI Pro",
    ANQ187LI: "ANQ 187-LI Pro(BE)",
  },
  wistel: {
    QTC18V30P: "QTC 18V-30 P Pro",
    QTC18V30PHX: "QTC 18V-30 P-HX Pro",
  },
  zandorPlus: {
    QTA18V200T: "QTA 18V-200 T Pro",
  },
  ombrel: {
    QTB18V125T: "QTB 18V-125 T Pro",
    QTA18V125T: "QTA 18V-125 T Pro",
  },
  lurit: {
    QTA18V650T: "QTA 18V-650 T Pro",
  },
  noctarin: {
    QTC18V50E: "QTC 18V-50 E Pro",
  },
} as const;

/** Groups of tools that share their choices, data logs and labels. */
export type CodeName = keyof typeof toolNames;

/** Lamps that advertise no number and are known by their layout alone. */
export const floodlightNumbers = {
  naxu: "3601LT0110",
  soltrin: "3601LT0210",
  soltrin2: "3601LT0310",
} as const;

/** Second generation, over Bluetooth. */
export const stBusFamilies: readonly Family<StBusCapabilitySet>[] = [
  // Angle grinders
  {
    name: "ANX 18V-15 SC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderA",
    eloNumbers: [{ number: eloNumbers.gravlo_ANX_SC_RAP }],
    products: [
      {
        name: toolNames.gravlo.ANX18V15SC,
        picture: "gravlo/anx18v15sc",
        bareToolNumbers: ["3601AX0110", "3601AX0120", "3601AX0130"],
      },
    ],
  },
  {
    name: "ANX 18V-15 SC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderA",
    eloNumbers: [{ number: eloNumbers.gravlo_ANX_SC_REE }],
    products: [
      {
        name: toolNames.gravlo.ANX18V15SC,
        picture: "gravlo/anx18v15sc",
        bareToolNumbers: ["3601AX0210"],
      },
    ],
  },
  {
    name: "ANX 18V-15 PSC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderA",
    eloNumbers: [{ number: eloNumbers.gravlo_ANX_PSC }],
    products: [
      {
        name: toolNames.gravlo.ANX18V15PSC,
        picture: "gravlo/anx18v15psc",
        bareToolNumbers: ["3601AX0310"],
      },
    ],
  },
  {
    name: "ANQ 18V-15 SC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderA",
    eloNumbers: [{ number: eloNumbers.gravlo_ANQ_SC }],
    products: [
      {
        name: toolNames.gravlo.ANQ18V15SC,
        picture: "gravlo/anq18v15sc",
        bareToolNumbers: ["3601AX0410", "3601AX0420"],
      },
    ],
  },
  {
    name: "ANQ 18V-15 PSC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderA",
    eloNumbers: [{ number: eloNumbers.gravlo_ANQ_PSC }],
    products: [
      {
        name: toolNames.gravlo.ANQ18V15PSC,
        picture: "gravlo/anx18v15psc",
        bareToolNumbers: ["3601AX0510"],
      },
    ],
  },
  {
    name: "ANX 18V-15 C Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderB",
    eloNumbers: [{ number: eloNumbers.gravlo_ANX_C }],
    products: [
      {
        name: toolNames.gravlo.ANX18V15C,
        picture: "gravlo/anx18v15c",
        bareToolNumbers: ["3601AX0610", "3601AX0620"],
      },
    ],
  },
  {
    name: "ANX 18V-180 PC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderB",
    eloNumbers: [{ number: eloNumbers.gravlo_ANX_PC }],
    products: [
      {
        name: toolNames.gravlo.ANX18V180PC,
        picture: "gravlo/anx18v180pc",
        bareToolNumbers: ["3601AX0710", "3601AX0720", "3601AX0730"],
      },
    ],
  },
  {
    name: "ANQ 18V-15 C Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderB",
    eloNumbers: [{ number: eloNumbers.gravlo_ANQ_C }],
    products: [
      {
        name: toolNames.gravlo.ANQ18V15C,
        picture: "gravlo/anq18v15c",
        bareToolNumbers: ["3601AX0810"],
      },
    ],
  },
  {
    name: "ANX 187-LI Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderC",
    eloNumbers: [{ number: eloNumbers.ANX187_LI_BE }],
    products: [
      {
        name: toolNames.ANX187.ANX187LIBE,
        picture: "ANX187/anx187li",
        bareToolNumbers: ["3601AX0910"],
      },
    ],
  },
  {
    name: "ANX 187-LI Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderC",
    eloNumbers: [{ number: eloNumbers.ANX187_LI }],
    products: [
      {
        name: toolNames.ANX187.ANX187LI,
        picture: "ANX187/anx187li",
        bareToolNumbers: ["3601AX1010"],
      },
    ],
  },
  {
    name: "ANQ 187-LI Pro(BE)",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderC",
    eloNumbers: [{ number: eloNumbers.ANQ187_LI }],
    products: [
      {
        name: toolNames.ANX187.ANQ187LI,
        picture: "ANX187/anq187li",
        bareToolNumbers: ["3601AX1110"],
      },
    ],
  },
  // Circular saws
  {
    name: "CSW 18V-68 C/GC Pro",
    category: "CIRCULAR_SAW",
    capabilities: "circularSawA",
    eloNumbers: [{ number: "1720CR0100" }],
    products: [
      { name: "CSW 18V-68 C Pro", bareToolNumbers: ["3601CR0110", "3601CR0120", "3601CR0130"] },
      { name: "CSW 18V-68 GC Pro", bareToolNumbers: ["3601CR0140", "3601CR0150", "3601CR0160"] },
    ],
  },
  {
    name: "CSW 18V-57 Pro",
    category: "CIRCULAR_SAW",
    capabilities: "circularSawB",
    eloNumbers: [{ number: "1720CR0200" }],
    products: [
      {
        name: "CSW 18V-57 C Pro",
        capabilities: "circularSawC",
        bareToolNumbers: ["3601CR0210", "3601CR0220", "3601CR0230"],
      },
      {
        name: "CSW 18V-57 GC Pro",
        capabilities: "circularSawC",
        bareToolNumbers: ["3601CR0240", "3601CR0250", "3601CR0260"],
      },
      {
        name: "CSW 18V-57 Pro",
        capabilities: "circularSawD",
        bareToolNumbers: ["3601CR0270", "3601CR0280", "3601CR0290"],
      },
      { name: "CSW 18V-57 G Pro", bareToolNumbers: ["3601CR0215", "3601CR0225", "3601CR0235"] },
    ],
  },
  {
    name: "CSW 18V-70 L/GL Pro",
    category: "CIRCULAR_SAW",
    capabilities: "circularSawE",
    eloNumbers: [{ number: "1720CR0300" }],
    products: [
      { name: "CSW 18V-70 L Pro", bareToolNumbers: ["3601CR0310", "3601CR0320", "3601CR0330"] },
      { name: "CSW 18V-70 GL Pro", bareToolNumbers: ["3601CR0340", "3601CR0350", "3601CR0360"] },
    ],
  },
  {
    name: "CMS 18V-305 Pro",
    category: "CIRCULAR_SAW",
    capabilities: "circularSawF",
    eloNumbers: [{ number: "1720CR0400" }],
    products: [
      { name: "CMS 18V-305 Pro", bareToolNumbers: ["3601CR0410", "3601CR0420", "3601CR0430"] },
    ],
  },
  // Drills
  {
    name: "CMB/DRV 18V-150 C Pro",
    category: "DRILL",
    capabilities: "drillA",
    eloNumbers: [{ number: eloNumbers.halvek4 }],
    products: [
      {
        name: toolNames.halvek4.CMB18V150C,
        picture: "halvek4/cmb18v150c",
        bareToolNumbers: ["3601HL0110", "3601HL0120", "3601HL0130"],
      },
      {
        name: toolNames.halvek4.DRV18V150C,
        picture: "halvek4/drv18v150c",
        bareToolNumbers: ["3601HL0140", "3601HL0150"],
      },
      { name: "CMB 18V-160 C Pro", bareToolNumbers: ["3601HL0160", "3601HL0170", "3601HL0180"] },
      { name: "DRV 18V-160 C Pro", bareToolNumbers: ["3601HL0190", "3601HL0115", "3601HL0125"] },
    ],
  },
  {
    name: "CMB/DRV 18V-90 C/FC Pro",
    category: "DRILL",
    capabilities: "drillB",
    eloNumbers: [{ number: eloNumbers.numbra4 }],
    products: [
      {
        name: toolNames.numbra4.CMB18V90C,
        picture: "numbra4/cmb18v90c",
        bareToolNumbers: ["3601HL0210", "3601HL0220", "3601HL0230"],
      },
      {
        name: toolNames.numbra4.DRV18V90C,
        picture: "numbra4/drv18v90c",
        bareToolNumbers: ["3601HL0240", "3601HL0250", "3601HL0260"],
      },
      {
        name: toolNames.numbra4.DRV18V90FC,
        picture: "numbra4/drv18v90fc",
        bareToolNumbers: ["3601HL0270", "3601HL0280", "3601HL0290", "3601HL0215"],
      },
    ],
  },
  // Hammers
  {
    name: "RTH 18V-24/187-LI Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerA",
    eloNumbers: [{ number: eloNumbers.dalmet }],
    products: [
      {
        name: toolNames.dalmet.RTH187Li,
        picture: "dalmet/rth18v24c",
        bareToolNumbers: ["3601RH0110", "3601RH0120", "3601RH0130"],
      },
      {
        name: toolNames.dalmet.RTH18V24C,
        picture: "dalmet/rth18v24c",
        bareToolNumbers: ["3601RH0140", "3601RH0150", "3601RH0160", "3601RH0170"],
      },
      {
        name: toolNames.dalmet.RTH18V24CN,
        picture: "dalmet/rth18v24c",
        bareToolNumbers: ["3601RH0180"],
      },
    ],
  },
  {
    name: "RTH 187-LI Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerA",
    eloNumbers: [{ number: eloNumbers.dalmetOneChuck }],
    products: [
      {
        name: toolNames.dalmet.RTH187Li,
        picture: "dalmet/rth187li",
        bareToolNumbers: ["3601RH0210", "3601RH0220", "3601RH0230", "3601RH0240", "3601RH0250"],
      },
    ],
  },
  {
    name: "RTH 18V-34 C/CF Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerB",
    eloNumbers: [{ number: eloNumbers.fennic_RTH_18V34_CF }],
    products: [
      {
        name: toolNames.fennic.RTH18V34CF,
        picture: "fennic/rth18v34cf",
        bareToolNumbers: ["3601RH0310", "3601RH0320"],
      },
      { name: "RTH 18V-34 C Pro", bareToolNumbers: ["3601RH0330", "3601RH0340", "3601RH0350"] },
    ],
  },
  {
    name: "RTH 18V-36 C/CF Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerB",
    eloNumbers: [{ number: eloNumbers.fennic_RTH_18V36_C }],
    products: [
      {
        name: toolNames.fennic.RTH18V36C,
        picture: "fennic/rth18v36c",
        bareToolNumbers: ["3601RH0410", "3601RH0420"],
      },
      { name: "RTH 18V-36 CF Pro", bareToolNumbers: ["3601RH0430", "3601RH0440", "3601RH0450"] },
    ],
  },
  {
    name: "RTH 18V-45/50 C Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerC",
    eloNumbers: [
      { number: eloNumbers.kolbit_RTH_C_O, validUntil: "2022-01" },
      { number: eloNumbers.kolbit_RTH_C },
    ],
    products: [
      {
        name: toolNames.kolbit.RTH,
        picture: "kolbit/rth",
        bareToolNumbers: ["3601RH0510", "3601RH0520", "3601RH0530", "3601RH0540"],
      },
      { name: "RTH 18V-50 C Pro", bareToolNumbers: ["3601RH0550", "3601RH0560", "3601RH0570"] },
    ],
  },
  {
    name: "RTH 6-42 C Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerD",
    eloNumbers: [{ number: eloNumbers.talura_RTH }],
    products: [
      {
        name: toolNames.talura.RTH642C,
        picture: "talura/rth642c",
        bareToolNumbers: [
          "3601RH0610",
          "3601RH0620",
          "3601RH0630",
          "3601RH0640",
          "3601RH0650",
          "3601RH0660",
          "3601RH0670",
          "3601RH0680",
        ],
      },
    ],
  },
  {
    name: "RTH 6-42 C Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerD",
    eloNumbers: [{ number: eloNumbers.talura_RTH_LV }],
    products: [
      {
        name: toolNames.talura.RTH642C,
        picture: "talura/rth642c",
        bareToolNumbers: ["3601RH0710"],
      },
    ],
  },
  {
    name: "RTH 18V-21/22 Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerE",
    eloNumbers: [{ number: "1720RH0800" }],
    products: [
      { name: "RTH 18V-21 Pro", bareToolNumbers: ["3601RH0810", "3601RH0820", "3601RH0830"] },
      { name: "RTH 18V-22 Pro", bareToolNumbers: ["3601RH0840", "3601RH0850", "3601RH0860"] },
    ],
  },
  {
    name: "RTH 18V-28 Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerF",
    eloNumbers: [{ number: eloNumbers.yendra }],
    products: [
      {
        name: toolNames.yendra.RTH18V28C,
        picture: "yendra/rth18v28c",
        bareToolNumbers: ["3601RH0910"],
      },
      {
        name: toolNames.yendra.RTH18V28CF,
        picture: "yendra/rth18v28cf",
        bareToolNumbers: ["3601RH0920", "3601RH0930"],
      },
      { name: "RTH 18V-28 DC Pro", bareToolNumbers: ["3601RH0940", "3601RH0950", "3601RH0960"] },
    ],
  },
  {
    name: "RTH 18V-40 C/LC Pro",
    category: "HAMMER_DRILL",
    capabilities: "hammerG",
    eloNumbers: [{ number: eloNumbers.RTH_18V40_C }],
    products: [
      {
        name: toolNames.rth18V40C.RTH18V40C,
        picture: "rth18V40C/rth18v40c",
        bareToolNumbers: ["3601RH1010", "3601RH1020", "3601RH1030", "3601RH1040"],
      },
      { name: "RTH 18V-40 LC Pro", bareToolNumbers: ["3601RH1050", "3601RH1060", "3601RH1070"] },
    ],
  },
  {
    name: "DMH 11-16 Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: "hammerH",
    eloNumbers: [{ number: eloNumbers.selvane }],
    products: [
      {
        name: toolNames.selvane.DMH,
        picture: "selvane/dmh",
        bareToolNumbers: [
          "3601RH1110",
          "3601RH1120",
          "3601RH1130",
          "3601RH1140",
          "3601RH1150",
          "3601RH1160",
          "3601RH1170",
          "3601RH1180",
          "3601RH1190",
        ],
      },
    ],
  },
  {
    name: "DMH 11-16 Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: "hammerH",
    eloNumbers: [{ number: eloNumbers.selvane_REE }],
    products: [
      {
        name: toolNames.selvane.DMH,
        picture: "selvane/dmh",
        bareToolNumbers: ["3601RH1210", "3601RH1220", "3601RH1230"],
      },
    ],
  },
  {
    name: "DMH 11-16 Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: "hammerH",
    eloNumbers: [{ number: eloNumbers.selvane_LV }],
    products: [
      { name: toolNames.selvane.DMH, picture: "selvane/dmh", bareToolNumbers: ["3601RH1310"] },
    ],
  },
  {
    name: "DMH 8-16 Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: "hammerD",
    eloNumbers: [{ number: "1720RH1400" }],
    products: [
      { name: "DMH 8-16 Pro", bareToolNumbers: ["3601RH1410", "3601RH1420", "3601RH1430"] },
    ],
  },
  {
    name: "DMH 8-16 V Pro",
    category: "DEMOLITION_HAMMER",
    capabilities: "hammerD",
    eloNumbers: [{ number: "1720RH1500" }],
    products: [
      { name: "DMH 8-16 V Pro", bareToolNumbers: ["3601RH1510", "3601RH1520", "3601RH1530"] },
    ],
  },
  // Jigsaws
  {
    name: "JGS 18V-155 C Pro",
    category: "JIGSAW",
    capabilities: "jigsaw",
    eloNumbers: [{ number: "1720JR0100" }],
    products: [
      { name: "JGS 18V-155 SC Pro", bareToolNumbers: ["3601JR0110", "3601JR0120", "3601JR0130"] },
      { name: "JGS 18V-155 BC Pro", bareToolNumbers: ["3601JR0140", "3601JR0150", "3601JR0160"] },
    ],
  },
  {
    name: "JGS 18V-145 C Pro",
    category: "JIGSAW",
    capabilities: "jigsaw",
    eloNumbers: [{ number: "1720JR0200" }],
    products: [
      { name: "JGS 18V-145 SC Pro", bareToolNumbers: ["3601JR0210", "3601JR0220", "3601JR0230"] },
      { name: "JGS 18V-145 BC Pro", bareToolNumbers: ["3601JR0240", "3601JR0250", "3601JR0260"] },
    ],
  },
  // Rivet gun
  {
    name: "RVT 18V Pro",
    category: "RIVET_GUN",
    capabilities: "rivetGun",
    eloNumbers: [{ number: eloNumbers.quorlen }],
    products: [
      {
        name: toolNames.quorlen.RVT18V,
        picture: "quorlen/rvt18v",
        bareToolNumbers: ["3601RV0110", "3601RV0120", "3601RV0130", "3601RV0140"],
      },
    ],
  },
  // Screwdrivers and impact drivers
  {
    name: "IMD 18V-200 C/CX/LC/LCX Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriverA",
    eloNumbers: [{ number: "1720MP0100" }],
    products: [
      { name: "IMD 18V-200 C Pro", bareToolNumbers: ["3601MP0110", "3601MP0120"] },
      { name: "IMD 18V-200 CX Pro", bareToolNumbers: ["3601MP0130", "3601MP0140"] },
      { name: "IMD 18V-200 LC Pro", bareToolNumbers: ["3601MP0150", "3601MP0160"] },
      { name: "IMD 18V-200 LCX Pro", bareToolNumbers: ["3601MP0170", "3601MP0180"] },
    ],
  },
  {
    name: "IMW 18V-450 C/HC/PC/RC Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriverB",
    eloNumbers: [{ number: "1720MP0200" }],
    products: [
      { name: "IMW 18V-450 C Pro", bareToolNumbers: ["3601MP0210", "3601MP0220"] },
      { name: "IMW 18V-450 HC Pro", bareToolNumbers: ["3601MP0230", "3601MP0240"] },
      { name: "IMW 18V-450 PC Pro", bareToolNumbers: ["3601MP0250", "3601MP0260"] },
      { name: "IMW 18V-450 RC Pro", bareToolNumbers: ["3601MP0270", "3601MP0280"] },
    ],
  },
  {
    name: "IMD 18V-215 C/CX/LC Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriverC",
    eloNumbers: [{ number: "1720MP0300" }],
    products: [
      { name: "IMD 18V-215 C Pro", bareToolNumbers: ["3601MP0310", "3601MP0320"] },
      { name: "IMD 18V-215 CX Pro", bareToolNumbers: ["3601MP0330", "3601MP0340"] },
      { name: "IMD 18V-215 LC Pro", bareToolNumbers: ["3601MP0350", "3601MP0360"] },
    ],
  },
  {
    name: "IMD 18V-210 C/CX Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriverD",
    eloNumbers: [{ number: "1720MP0400" }],
    products: [
      { name: "IMD 18V-210 C Pro", bareToolNumbers: ["3601MP0410", "3601MP0420"] },
      { name: "IMD 18V-210 CX Pro", bareToolNumbers: ["3601MP0430", "3601MP0440"] },
    ],
  },
  {
    name: "IMW 18V-330 C/HC Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriverE",
    eloNumbers: [{ number: "1720MP0500" }],
    products: [
      { name: "IMW 18V-330 C Pro", bareToolNumbers: ["3601MP0510", "3601MP0520"] },
      { name: "IMW 18V-330 HC Pro", bareToolNumbers: ["3601MP0530", "3601MP0540"] },
    ],
  },
  {
    name: "IMW 18V-1050 HC Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriverF",
    eloNumbers: [{ number: "1720MP0600" }],
    products: [{ name: "IMW 18V-1050 HC Pro", bareToolNumbers: ["3601MP0610", "3601MP0620"] }],
  },
];

/** Tools that are read and set by holding them to the phone. */
export const nfcFamilies: readonly Pick<Family<never>, "eloNumbers" | "products">[] = [
  {
    eloNumbers: [{ number: eloNumbers.wistel }],
    products: [
      {
        name: toolNames.wistel.QTC18V30P,
        picture: "wistel/qtc18v30p",
        bareToolNumbers: ["3601NF0110", "3601NF0120", "3601NF0130", "3601NF0140"],
      },
      {
        name: toolNames.wistel.QTC18V30PHX,
        picture: "wistel/qtc18v30phx",
        bareToolNumbers: ["3601NF0150", "3601NF0160", "3601NF0170", "3601NF0180"],
      },
    ],
  },
  {
    eloNumbers: [{ number: eloNumbers.zandorPlus }],
    products: [
      {
        name: toolNames.zandorPlus.QTA18V200T,
        picture: "zandorPlus/qta18v200t",
        bareToolNumbers: ["3601NF0210", "3601NF0220", "3601NF0230"],
      },
    ],
  },
  {
    eloNumbers: [{ number: eloNumbers.ombrel_QTB }],
    products: [
      {
        name: toolNames.ombrel.QTB18V125T,
        picture: "ombrel/qtb18v125t",
        bareToolNumbers: ["3601NF0310", "3601NF0320", "3601NF0330", "3601NF0340", "3601NF0350"],
      },
    ],
  },
  {
    eloNumbers: [{ number: eloNumbers.ombrel_QTA }],
    products: [
      {
        name: toolNames.ombrel.QTA18V125T,
        picture: "ombrel/qta18v125t",
        bareToolNumbers: ["3601NF0410", "3601NF0420", "3601NF0430", "3601NF0440", "3601NF0450"],
      },
    ],
  },
  {
    eloNumbers: [{ number: eloNumbers.lurit }],
    products: [
      {
        name: toolNames.lurit.QTA18V650T,
        picture: "lurit/qta18v650t",
        bareToolNumbers: ["3601NF0510", "3601NF0520", "3601NF0530"],
      },
    ],
  },
  {
    eloNumbers: [{ number: eloNumbers.noctarin }],
    products: [
      {
        name: toolNames.noctarin.QTC18V50E,
        picture: "noctarin/qtc18v50e",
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
];

/** First generation, over Bluetooth. */
export const ptBusFamilies: readonly Family<PtBusCapabilitySet>[] = [
  {
    name: "DRV 18V-85 C/CMB 18V-85 C Pro",
    category: "DRILL",
    capabilities: "drillWithClutch",
    eloNumbers: [{ number: "1720PT0100" }],
    products: [
      { name: "DRV 18V-85 C Pro", bareToolNumbers: ["3601PT0110", "3601PT0120"] },
      { name: "CMB 18V-85 C Pro", bareToolNumbers: ["3601PT0130", "3601PT0140"] },
    ],
  },
  {
    name: "DRV 18V-60 C (FC)/CMB 18V-60 C Pro",
    category: "DRILL",
    capabilities: "drill",
    eloNumbers: [{ number: "1720PT0200" }],
    products: [
      { name: "DRV 18V-60 C Pro", bareToolNumbers: ["3601PT0210"] },
      { name: "DRV 18V-60 FC Pro", bareToolNumbers: ["3601PT0220"] },
      { name: "CMB 18V-60 C Pro", bareToolNumbers: ["3601PT0230"] },
    ],
  },
  {
    name: "CMB 18V-85 FC Pro",
    category: "DRILL",
    capabilities: "drillWithClutch",
    eloNumbers: [{ number: "1720PT0300" }],
    products: [{ name: "CMB 18V-85 FC Pro", bareToolNumbers: ["3601PT0310"] }],
  },
  {
    name: "GRS 18V-10 (L)/ANX 18V-10 (P) Pro",
    category: "GRINDER",
    capabilities: "grinderWithSoftStart",
    eloNumbers: [{ number: "1720PT0400" }],
    products: [
      { name: "GRS 18V-10 Pro", bareToolNumbers: ["3601PT0410"] },
      { name: "GRS 18V-10 L Pro", bareToolNumbers: ["3601PT0420"] },
      {
        name: "ANX 18V-10 Pro",
        category: "ANGLE_GRINDER",
        capabilities: "grinder",
        bareToolNumbers: ["3601PT0430", "3601PT0440", "3601PT0450", "3601PT0460"],
      },
      {
        name: "ANX 18V-10 P Pro",
        category: "ANGLE_GRINDER",
        capabilities: "grinder",
        bareToolNumbers: ["3601PT0470"],
      },
    ],
  },
  {
    name: "GRS 18V-12 C Pro",
    category: "GRINDER",
    capabilities: "grinderWithPanel",
    eloNumbers: [{ number: "1720PT0500" }],
    products: [{ name: "GRS 18V-12 C Pro", bareToolNumbers: ["3601PT0510"] }],
  },
  {
    name: "ANX 18V-125 SC (PSC) Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderWithBrightness",
    eloNumbers: [{ number: "1720PT0600" }],
    products: [
      {
        name: "ANX 18V-125 SC Pro",
        bareToolNumbers: [
          "3601PT0610",
          "3601PT0620",
          "3601PT0630",
          "3601PT0640",
          "3601PT0650",
          "3601PT0660",
          "3601PT0670",
        ],
      },
      { name: "ANX 18V-125 PSC Pro", bareToolNumbers: ["3601PT0680"] },
    ],
  },
  {
    name: "ANX 18V-115/125 C Pro",
    category: "ANGLE_GRINDER",
    capabilities: "grinder",
    eloNumbers: [{ number: "1720PT0700" }, { number: "1720PT0710" }],
    products: [
      { name: "ANX 18V-125 C Pro", bareToolNumbers: ["3601PT0710"] },
      { name: "ANX 18V-125 C Pro", bareToolNumbers: ["3601PT0720"] },
      { name: "ANX 18V-115 C Pro", bareToolNumbers: ["3601PT0730"] },
      { name: "ANX 18V-115 PC Pro", bareToolNumbers: ["3601PT0740"] },
    ],
  },
  {
    name: "ANX 18V-150 C (PC, SC) Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderWithLight",
    eloNumbers: [{ number: "1720PT0800" }],
    products: [
      { name: "ANX 18V-150 C Pro", bareToolNumbers: ["3601PT0810"] },
      { name: "ANX 18V-150 PC Pro", bareToolNumbers: ["3601PT0820"] },
      { name: "ANX 18V-150 SC Pro", bareToolNumbers: ["3601PT0830"] },
    ],
  },
  {
    name: "ANQ 18V-125 SC Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderWithLight",
    eloNumbers: [{ number: "1720PT0900" }],
    products: [{ name: "ANQ 18V-125 SC Pro", bareToolNumbers: ["3601PT0910"] }],
  },
  {
    name: "ANQ 18V-150 SC (PSC) Pro",
    category: "ANGLE_GRINDER",
    capabilities: "angleGrinderWithBrightness",
    eloNumbers: [{ number: "1720PT1000" }],
    products: [
      { name: "ANQ 18V-150 SC Pro", bareToolNumbers: ["3601PT1010"] },
      { name: "ANQ 18V-150 PSC Pro", bareToolNumbers: ["3601PT1020"] },
    ],
  },
  {
    name: "ANQ 18V-115/125 C Pro",
    category: "ANGLE_GRINDER",
    capabilities: "grinder",
    eloNumbers: [{ number: "1720PT1100" }],
    products: [
      { name: "ANQ 18V-115 C Pro", bareToolNumbers: ["3601PT1110"] },
      { name: "ANQ 18V-125 C Pro", bareToolNumbers: ["3601PT1120"] },
    ],
  },
  {
    name: "IMD 18V-180 C/IMW 18V-200 C (HC) Pro",
    category: "SCREWDRIVER",
    capabilities: "screwdriver",
    eloNumbers: [{ number: "1720PT1200" }],
    products: [
      { name: "IMD 18V-180 C Pro", bareToolNumbers: ["3601PT1210"] },
      { name: "IMW 18V-200 C Pro", bareToolNumbers: ["3601PT1220"] },
      { name: "IMW 18V-200 HC Pro", bareToolNumbers: ["3601PT1230"] },
    ],
  },
];

export const floodlightFamilies: readonly Family<FloodlightCapabilitySet>[] = [
  {
    name: "FLD 18V-2200 C Pro",
    category: "FLOODLIGHT",
    capabilities: "floodlight",
    eloNumbers: [{ number: floodlightNumbers.naxu }],
    products: [
      {
        name: "FLD 18V-2200 C Pro",
        bareToolNumbers: [floodlightNumbers.naxu, "3601LT0120", "3601LT0130"],
      },
    ],
  },
  {
    name: "FLD 18V-4000 C Pro",
    category: "FLOODLIGHT",
    capabilities: "floodlight",
    eloNumbers: [{ number: floodlightNumbers.soltrin }],
    products: [{ name: "FLD 18V-4000 C Pro", bareToolNumbers: [floodlightNumbers.soltrin] }],
  },
  {
    name: "FLD 18V-5000 C Pro",
    category: "FLOODLIGHT",
    capabilities: "floodlight",
    eloNumbers: [{ number: floodlightNumbers.soltrin2 }],
    products: [
      {
        name: "FLD 18V-5000 C Pro",
        bareToolNumbers: [floodlightNumbers.soltrin2, "3601LT0320", "3601LT0330"],
      },
    ],
  },
  {
    name: "FLD 18V-6000 C (M)",
    category: "FLOODLIGHT",
    capabilities: "floodlightWithToken",
    eloNumbers: [{ number: "3601LT0410" }],
    products: [
      { name: "FLD 18V-6000 C Pro", bareToolNumbers: ["3601LT0410"] },
      { name: "FLD18V-6000CM", bareToolNumbers: ["3601LT0420"] },
    ],
  },
  {
    name: "FLD 18V-10000 C (M)",
    category: "FLOODLIGHT",
    capabilities: "floodlightWithToken",
    eloNumbers: [{ number: "3601LT0510" }],
    products: [
      { name: "FLD 18V-10000 C Pro", bareToolNumbers: ["3601LT0510"] },
      { name: "FLD18V-10000CM", bareToolNumbers: ["3601LT0520"] },
    ],
  },
];
