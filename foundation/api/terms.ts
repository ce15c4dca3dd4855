import { type Envelope, get, post, put, saving } from "./http";
import { path } from "./path";

interface Policies {
  tcInfos?: { reSigned?: boolean } | null;
  pnInfos?: { reSigned?: boolean } | null;
  smsInfos?: { acceptedFlag?: boolean } | null;
}

interface Clause {
  /** HTML. */
  content?: string | null;
  /** The long version of the cash policy. */
  content2?: string | null;
}

export const termsApi = {
  /** Types: 0 terms, 1 privacy, 2 imprint, 3 licences, 4 redeeming, 5 points, 10 cash. */
  getClause: (type: number | string, country: string, userType: "CONSUMER") =>
    get<Partial<Envelope<Clause | null>>>(
      path`/masterdata-service/tc/onlineOne/${type}/${country}/${userType}`,
      { mayBeEmpty: true },
    ),

  /** "AU" about us, "CU" contact us. */
  getAnnouncementOne: (kind: "AU" | "CU", country: string, userType: "CONSUMER") =>
    get<{ content?: string | null }>(
      path`/masterdata-service/announcement/findOne/${kind}/${country}/${userType}`,
    ),

  getAnnouncement: (query: object) => post("/masterdata-service/announcement/find", query),

  getPolicies: (consumerId: number) =>
    get<Partial<Envelope<Policies | null>>>(
      path`/user-service/v2/consumers/${consumerId}/policies`,
      { mayBeEmpty: true },
    ),

  acceptTcAndPn: () => get("/user-service/consumer/accept/tcAndPn", saving),

  acceptTcAndPnWithType: (type: "TC" | "PRIVACY_NOTICE") =>
    put(path`/user-service/consumer/agreement/${type}/accept`, undefined, saving),
};

interface ClauseQuery {
  /** The text's type, as for `getClause`. */
  clause: number;
  country: string;
  /** "content2" for texts that also have a long version. */
  part?: keyof Clause;
}

/** A legal text in HTML; empty where the country has none. */
export async function clauseText({ clause, country, part = "content" }: ClauseQuery) {
  return (await termsApi.getClause(clause, country, "CONSUMER")).data.data?.[part] ?? "";
}

/** A text that the page can't do without. */
export function htmlOf(text: string | null | undefined): string {
  if (!text) throw new Error("The server has no such text.");
  return text;
}
