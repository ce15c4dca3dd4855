import { factoryRecords, type WireRecord } from "./factoryRecords";
import { nfcToolPlans } from "./nfcToolPlans";

export interface DeskTool {
  id: string;
  name: string;
  /** `<code name>/<file>` of its picture. */
  picture?: string;
  link: "bluetooth" | "nfc";
  state: "asleep" | "awake" | "connected" | "away" | "held" | "off";
  /** Of Bluetooth tools by the names of the wire schema, speeds in tens of rpm; of NFC tools by feature. */
  settings: Record<string, WireRecord>;
}

/** One tool of each family that the app knows how to handle, named as the catalogue names it. */
export const labels = {
  quorlen: { name: "RVT 18V Pro", picture: "quorlen/rvt18v" },
  dalmet: { name: "RTH 187-LI Pro", picture: "dalmet/rth18v24c" },
  halvek4: { name: "CMB 18V-150 C Pro", picture: "halvek4/cmb18v150c" },
  numbra4: { name: "CMB 18V-90 C Pro", picture: "numbra4/cmb18v90c" },
  selvane: { name: "DMH 11-16 Pro", picture: "selvane/dmh" },
  yendra: { name: "RTH 18V-28 C Pro", picture: "yendra/rth18v28c" },
  kolbit: { name: "RTH 18V-45 C Pro", picture: "kolbit/rth" },
  talura: { name: "RTH 6-42 C Pro", picture: "talura/rth642c" },
  fennic: { name: "RTH 18V-34 CF Pro", picture: "fennic/rth18v34cf" },
  gravloSC: { name: "ANX 18V-15 SC Pro", picture: "gravlo/anx18v15sc" },
  gravloC: { name: "ANX 18V-15 C Pro", picture: "gravlo/anx18v15c" },
  ANX187: { name: "ANX 187-LI Pro", picture: "ANX187/anx187li" },
  RTH18V40C: { name: "RTH 18V-40 C Pro", picture: "rth18V40C/rth18v40c" },
  selvaneRepaired: { name: "DMH 11-16 Pro", picture: "selvane/dmh" },
};

/** The desk before anybody has touched a tool. What makes the tools speak is large and comes later. */
export const toolsAtRest: DeskTool[] = Object.entries(labels).map(([id, label]) => ({
  id,
  ...label,
  link: "bluetooth",
  state: "asleep",
  settings: factoryRecords,
}));

export const nfcToolsAtRest: DeskTool[] = [
  ...nfcToolPlans.map(({ id, name, picture, settings }): DeskTool => ({
    id,
    name,
    picture,
    link: "nfc",
    state: "away",
    settings: { ...settings },
  })),
  { id: "foreignTag", name: "Tag of something else", link: "nfc", state: "away", settings: {} },
];
