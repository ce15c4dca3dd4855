import type { OtherLanguage } from "#/common/text/languages";

import type { Language } from "./en";

/**
 * Each language has an `import()` of its own: a member needs one of them, and the first screen none. English stands in
 * for every text that a table lacks.
 */
export const otherLanguages: Readonly<Record<OtherLanguage, () => Promise<Language>>> = {
  zh: async () => (await import("./zh")).zh,
  id: async () => (await import("./id")).id,
  th: async () => (await import("./th")).th,
  ms: async () => (await import("./ms")).ms,
  vi: async () => (await import("./vi")).vi,
  ar: async () => (await import("./ar")).ar,
  fr: async () => (await import("./fr")).fr,
  zh_hant: async () => (await import("./zh_hant")).zh_hant,
  te: async () => (await import("./te")).te,
  hindi: async () => (await import("./hindi")).hindi,
  pt: async () => (await import("./pt")).pt,
  es: async () => (await import("./es")).es,
};
