import { memberApi } from "../api/member";

/** Every company name that was received since the start, in order of arrival, with its credit code. */
const companies = new Map<string, string | undefined>();
/** The number of pages that have been loaded for each typed text. */
const pages = new Map<string, number>();

const underWay = new Map<string, Promise<boolean>>();

export const creditCodeOf = (name: string) => companies.get(name);

export function knownCompanies(text: string): string[] {
  const start = text.toLowerCase();
  return [...companies.keys()].filter((name) => name.toLowerCase().startsWith(start));
}

/** Loads the next page of names for a text. Resolves with false when there are no more. */
export function searchCompanies(text: string): Promise<boolean> {
  const search = underWay.get(text) ?? nextPage(text).finally(() => underWay.delete(text));
  underWay.set(text, search);
  return search;
}

async function nextPage(text: string): Promise<boolean> {
  const page = (pages.get(text) ?? 0) + 1;
  const { data } = await memberApi.getCompanyInfo(text, page);
  const found = data.data?.result?.items ?? [];
  for (const { name, creditCode } of found) companies.set(name, creditCode);
  if (found.length > 0) pages.set(text, page);
  return found.length > 0;
}
