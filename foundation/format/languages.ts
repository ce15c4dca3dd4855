import type { AppLanguage } from "#/common/text/languages";
import { country } from "#/i18n/en/country";

import { I18n } from "../text/I18n";

const outsideCodes: Readonly<Record<string, string>> = {
  zh: "z1",
  zh_hant: "z2",
  hindi: "hi",
} satisfies Partial<Record<AppLanguage, string>>;

/** The app's language as outside services name it. */
export function translate(): string {
  return outsideCodes[I18n.locale] ?? I18n.locale;
}

/** A country's English name in the member's language, where the app has one. */
export function getPlantNameMapping(name: string): string;
export function getPlantNameMapping(name: string | null | undefined): string | null | undefined;
export function getPlantNameMapping(name: string | null | undefined): string | null | undefined {
  const code = Object.entries(country).find(
    ([, english]) => english.toLowerCase() === name?.toLowerCase(),
  )?.[0];
  return (code && I18n.find(`country.${code}`)) ?? name;
}
