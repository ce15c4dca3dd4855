import type { ToolPicture } from "#/assets/images/tools";
import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { getConfig } from "#/connectivity-module/host/config";
import type { ModuleTextKey } from "#/connectivity-module/host/texts";

type EntryOf<Key> = Key extends `help.contents.compatibleTools.${infer Entry}.name` ? Entry : never;

/** Each model by its texts, with its electronics and its picture. */
const models: readonly (readonly [EntryOf<ModuleTextKey>, keyof typeof eloNumbers, ToolPicture])[] =
  [
    ["dalmet", "dalmet", "dalmet/rth18v24c"],
    ["quorlen", "quorlen", "quorlen/rvt18v"],
    ["halvek4_CMB", "halvek4", "halvek4/cmb18v150c"],
    ["halvek4_DRV", "halvek4", "halvek4/drv18v150c"],
    ["selvane", "selvane", "selvane/dmh"],
    ["dalmetOneChuck", "dalmetOneChuck", "dalmet/rth187li"],
    ["numbra4_CMB", "numbra4", "numbra4/cmb18v90c"],
    ["numbra4_DRV_C", "numbra4", "numbra4/drv18v90c"],
    ["numbra4_DRV_FC", "numbra4", "numbra4/drv18v90fc"],
    ["gravlo_ANX_SC", "gravlo_ANX_SC_RAP", "gravlo/anx18v15sc"],
    ["gravlo_ANX_C", "gravlo_ANX_C", "gravlo/anx18v15c"],
    ["gravlo_ANX_PC", "gravlo_ANX_PC", "gravlo/anx18v180pc"],
    ["gravlo_ANX_PSC", "gravlo_ANX_PSC", "gravlo/anx18v15psc"],
    ["gravlo_ANQ_SC", "gravlo_ANQ_SC", "gravlo/anq18v15sc"],
    ["gravlo_ANQ_C", "gravlo_ANQ_C", "gravlo/anq18v15c"],
    ["yendra_RTH_C", "yendra", "yendra/rth18v28c"],
    ["yendra_RTH_CF", "yendra", "yendra/rth18v28cf"],
    ["rth_18V40_C", "RTH_18V40_C", "rth18V40C/rth18v40c"],
    ["kolbit_RTH_C", "kolbit_RTH_C", "kolbit/rth"],
    ["fennic_RTH_18V34_CF", "fennic_RTH_18V34_CF", "fennic/rth18v34cf"],
    ["fennic_RTH_18V36_C", "fennic_RTH_18V36_C", "fennic/rth18v36c"],
    ["talura", "talura_RTH", "talura/rth642c"],
    ["wistel_QTC_18V30_P", "wistel", "wistel/qtc18v30p"],
    ["wistel_QTC_18V30_PHX", "wistel", "wistel/qtc18v30phx"],
    ["zandorPlus", "zandorPlus", "zandorPlus/qta18v200t"],
    ["ombrel_QTB", "ombrel_QTB", "ombrel/qtb18v125t"],
    ["ombrel_QTA", "ombrel_QTA", "ombrel/qta18v125t"],
    ["lurit", "lurit", "lurit/qta18v650t"],
    ["noctarin", "noctarin", "noctarin/qtc18v50e"],
  ];

/** What the help shows of the tools that are offered here. */
export const compatibleTools = () =>
  models
    .filter(([, tool]) => !getConfig().disabledElos.includes(eloNumbers[tool]))
    .map(([entry, , picture]) => ({
      picture,
      name: `help.contents.compatibleTools.${entry}.name` as const,
      description: `help.contents.compatibleTools.${entry}.description` as const,
    }));
