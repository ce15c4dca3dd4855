import type { ToolPicture } from "#/assets/images/tools";

import type { WireRecord } from "./factoryRecords";

export interface DeskTool {
  id: string;
  name: string;
  /** The path of its picture, `<code name>/<file>`. */
  picture?: string;
  serialNumber?: string;
  link: "bluetooth" | "nfc";
  state: "asleep" | "awake" | "connected" | "away" | "held" | "off" | "taken";
  /**
   * Empty before the tools are loaded. Bluetooth tools use the names of the wire schema, with speeds in tens of rpm;
   * NFC tools use features.
   */
  settings: Record<string, WireRecord>;
}

type Labels = Readonly<
  Record<string, { name: string; picture: ToolPicture; serialNumber: string }>
>;

/** One tool of each family that the app supports, with its name in the catalogue. */
export const bluetoothLabels = {
  quorlen: { name: "RVT 18V Pro", picture: "quorlen/rvt18v", serialNumber: "325000412" },
  dalmet: { name: "RTH 187-LI Pro", picture: "dalmet/rth18v24c", serialNumber: "211003178" },
  halvek4: { name: "CMB 18V-150 C Pro", picture: "halvek4/cmb18v150c", serialNumber: "408000951" },
  numbra4: { name: "CMB 18V-90 C Pro", picture: "numbra4/cmb18v90c", serialNumber: "522001204" },
  selvane: { name: "DMH 11-16 Pro", picture: "selvane/dmh", serialNumber: "309000077" },
  yendra: { name: "RTH 18V-28 C Pro", picture: "yendra/rth18v28c", serialNumber: "527002236" },
  kolbit: { name: "RTH 18V-45 C Pro", picture: "kolbit/rth", serialNumber: "402000688" },
  talura: { name: "RTH 6-42 C Pro", picture: "talura/rth642c", serialNumber: "631000019" },
  fennic: { name: "RTH 18V-34 CF Pro", picture: "fennic/rth18v34cf", serialNumber: "526001830" },
  gravloSC: { name: "ANX 18V-15 SC Pro", picture: "gravlo/anx18v15sc", serialNumber: "424005512" },
  gravloC: { name: "ANX 18V-15 C Pro", picture: "gravlo/anx18v15c", serialNumber: "426000333" },
  ANX187: { name: "ANX 187-LI Pro", picture: "ANX187/anx187li", serialNumber: "105007845" },
  RTH18V40C: {
    name: "RTH 18V-40 C Pro",
    picture: "rth18V40C/rth18v40c",
    serialNumber: "530000264",
  },
  selvaneRepaired: {
    name: "DMH 11-16 Pro, repaired",
    picture: "selvane/dmh",
    serialNumber: "FFF000451",
  },
  numbra4Repaired: {
    name: "CMB 18V-90 C Pro, repaired",
    picture: "numbra4/cmb18v90c",
    serialNumber: "FFF000627",
  },
} satisfies Labels;

export const nfcLabels = {
  wistelP: { name: "QTC 18V-30 P Pro", picture: "wistel/qtc18v30p", serialNumber: "325000101" },
  wistelPHX: {
    name: "QTC 18V-30 P-HX Pro",
    picture: "wistel/qtc18v30phx",
    serialNumber: "326000102",
  },
  zandorPlus: {
    name: "QTA 18V-200 T Pro",
    picture: "zandorPlus/qta18v200t",
    serialNumber: "421000103",
  },
  ombrelQTB: { name: "QTB 18V-125 T Pro", picture: "ombrel/qtb18v125t", serialNumber: "422000104" },
  ombrelQTA: { name: "QTA 18V-125 T Pro", picture: "ombrel/qta18v125t", serialNumber: "423000105" },
  lurit: { name: "QTA 18V-650 T Pro", picture: "lurit/qta18v650t", serialNumber: "524000106" },
  noctarin: { name: "QTC 18V-50 E Pro", picture: "noctarin/qtc18v50e", serialNumber: "525000107" },
  wistelRepaired: {
    name: "QTC 18V-30 P Pro, repaired",
    picture: "wistel/qtc18v30p",
    serialNumber: "FFF000108",
  },
  emulated: {
    name: "QTA 18V-650 T Pro, emulated",
    picture: "lurit/qta18v650t",
    serialNumber: "526000109",
  },
} satisfies Labels;

/** The desk before any tool is used. The code that simulates them is large, and loads later. */
export const toolsAtRest: DeskTool[] = Object.entries(bluetoothLabels).map(([id, label]) => ({
  id,
  ...label,
  link: "bluetooth",
  state: "asleep",
  settings: {},
}));

export const nfcToolsAtRest: DeskTool[] = [
  ...Object.entries(nfcLabels).map(([id, label]): DeskTool => ({
    id,
    ...label,
    link: "nfc",
    state: "away",
    settings: {},
  })),
  { id: "foreignTag", name: "Tag of something else", link: "nfc", state: "away", settings: {} },
];
