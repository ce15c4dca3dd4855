import type { OtherLanguage } from "#/common/text/languages";
import type { TranslationOf } from "#/common/text/tables";

import { alertsByTool } from "./alertsByTool";
import type { ModuleEnglish, ModuleLanguage } from "./en";

/** Arranges a table the way screens read it, with each alert under the tools that report it. */
function laidOut({
  alerts = {},
  toolDetail,
  ...sections
}: ModuleLanguage): TranslationOf<ModuleEnglish> {
  const alertDetail = alertsByTool(alerts);
  return {
    ...sections,
    toolDetail: { ...toolDetail, alerts: { ...toolDetail?.alerts, alertDetail } },
  };
}

/** Languages of other apps that use this module. */
type HostLanguage = "cs" | "hu" | "bg" | "hr" | "pl" | "ro" | "sk" | "sl" | "sr";

type LoadTable = () => Promise<TranslationOf<ModuleEnglish>>;

/**
 * Each table has its own `import()`, so that only the language in use is loaded. `undefined`: there is no table, and
 * members read English.
 */
export const otherLanguages: Readonly<Record<OtherLanguage | HostLanguage, LoadTable | undefined>> =
  {
    zh: async () => laidOut((await import("./zh")).zh),
    zh_hant: async () => laidOut((await import("./zh_hant")).zh_hant),
    ms: async () => laidOut((await import("./ms")).ms),
    id: async () => laidOut((await import("./id")).id),
    vi: async () => laidOut((await import("./vi")).vi),
    th: async () => laidOut((await import("./th")).th),
    te: async () => laidOut((await import("./te")).te),
    pt: async () => laidOut((await import("./pt")).pt),
    es: async () => laidOut((await import("./es")).es),
    hindi: async () => laidOut((await import("./hindi")).hindi),
    fr: undefined,
    ar: undefined,
    cs: async () => laidOut((await import("./cs")).cs),
    hu: async () => laidOut((await import("./hu")).hu),
    bg: async () => laidOut((await import("./bg")).bg),
    hr: async () => laidOut((await import("./hr")).hr),
    pl: async () => laidOut((await import("./pl")).pl),
    ro: async () => laidOut((await import("./ro")).ro),
    sk: async () => laidOut((await import("./sk")).sk),
    sl: async () => laidOut((await import("./sl")).sl),
    sr: async () => laidOut((await import("./sr")).sr),
  };
