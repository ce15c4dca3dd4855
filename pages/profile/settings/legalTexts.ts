import { fullServiceApi, FullServiceNotSold } from "#/foundation/api/fullService";
import { clauseText, htmlOf, termsApi } from "#/foundation/api/terms";
import type { ClauseParams } from "#/foundation/navigation/params/profile";
import type { TextKey } from "#/foundation/text/I18n";

interface Clause {
  title?: TextKey;
  /** The text's type at the back end. */
  type: number;
}

const clauses: Readonly<Record<string, Clause>> = {
  tc: { title: "setting.tc", type: 0 },
  pp: { title: "setting.pp", type: 1 },
  pr: { title: "setting.print", type: 2 },
  license: { title: "setting.license", type: 3 },
  redeem: { title: "giftAndRedeem.redeem_policy", type: 4 },
};

/** Messages of the back end open this page, too, and may name a type that the app does not know. */
const clauseOf = ({ type }: ClauseParams): Clause =>
  (type && Object.hasOwn(clauses, type) && clauses[type]) || { type: 0 };

export const titleOf = (params: ClauseParams): TextKey | undefined =>
  params.type === "fs" ? "fullService.tc" : clauseOf(params).title;

/** The text in HTML; empty for a tool's terms where no full service is sold. */
export async function legalText(params: ClauseParams & { country: string }): Promise<string> {
  if (params.type !== "fs")
    return htmlOf(await clauseText({ clause: clauseOf(params).type, country: params.country }));
  try {
    const { baretoolNum, serialNum } = params;
    const reply = await fullServiceApi.getAssetsFsTc(baretoolNum, serialNum, "CONSUMER");
    return htmlOf(reply.data.data?.content);
  } catch (failure) {
    if (failure instanceof FullServiceNotSold) return "";
    throw failure;
  }
}

/** With this fixed height, all lines but the first would overlap what follows. */
const lowBlock = '<div style="line-height: 3.2rem; height: 3.2rem;">';

interface AnnouncementQuery {
  /** "AU" about us, "CU" contact us. */
  kind: "AU" | "CU";
  country: string;
}

/** What the maker tells about itself, or how to reach it, in HTML. */
export async function announcement({ kind, country }: AnnouncementQuery): Promise<string> {
  const reply = await termsApi.getAnnouncementOne(kind, country, "CONSUMER");
  return htmlOf(reply.data.content).replace(lowBlock, '<div style="line-height: 3.2rem; ">');
}
