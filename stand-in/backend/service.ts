import type { Message } from "./ledger";
import type { Member } from "./records";
import type { World } from "./world";

/** One call of the app, read and checked before a service sees it. */
export interface Call {
  world: World;
  /** The path's named parts. */
  path: Readonly<Record<string, string>>;
  query: Readonly<Record<string, string>>;
  /** The values of a name that the query holds several times. */
  queries: (name: string) => readonly string[];
  headers: Readonly<Record<string, string>>;
  /** The JSON body; an empty record when the call has none. */
  body: Body;
  /** What a tester wants to be wrong with single records of an upload. */
  messages: readonly (readonly Message[])[];
  /** The member whose token came with the call. A call without one is refused with 401. */
  readonly member: Member;
  /** The same, for calls that also serve visitors. */
  readonly visitor: Member | undefined;
  /** Where the identity service's pages lie for this caller. */
  identityOrigin: string;
}

/** Whatever the app sent. Services take out what they need with the readers below. */
export type Body = unknown;

export interface Reply {
  status: number;
  /** Absent: a reply without a body. */
  body?: unknown;
  /** Where the caller is sent instead. */
  location?: string;
}

/** A service's calls by method and path, as in "GET /user-service/consumer/detail". */
export type Service = Readonly<Record<string, (call: Call) => Reply>>;

/** The usual envelope. */
export const data = (payload: unknown): Reply => ({ status: 200, body: { data: payload } });

/** A page of rows, which lies beside `data` in the envelope. */
export const rows = (dataList: readonly unknown[], more?: Record<string, unknown>): Reply => ({
  status: 200,
  body: { dataList, total: dataList.length, ...more },
});

/** Some older calls answer without the envelope. */
export const bare = (body: unknown): Reply => ({ status: 200, body });

export const redirect = (location: string): Reply => ({ status: 302, location });

export const done: Reply = { status: 200, body: { data: null } };

/** A refusal that the app looks up by its code. */
export const refused = (status: number, code: string): Reply => ({
  status,
  body: { code, messageList: [{ content: code }] },
});

/** Thrown where a service needs a member and the call carries no valid token. */
export class NotLoggedInError extends Error {}

/** The record's own entry of that name, whatever the caller sent. */
export function field(body: Body, name: string): unknown {
  return typeof body === "object" && body !== null && Object.hasOwn(body, name)
    ? (body as Record<string, unknown>)[name]
    : undefined;
}

export function text(body: Body, name: string): string {
  const value = field(body, name);
  return typeof value === "string" || typeof value === "number" ? String(value) : "";
}

export function number(body: Body, name: string, otherwise = 0): number {
  const value = Number(field(body, name) ?? otherwise);
  return Number.isFinite(value) ? value : otherwise;
}

export const list = (body: Body): unknown[] => (Array.isArray(body) ? body : []);

/** One page of a list that the caller asked for by `page` (from 0) and `perPage`. */
export function page<Row>(all: readonly Row[], body: Body): Row[] {
  const perPage = number(body, "perPage", all.length);
  const first = number(body, "page") * perPage;
  return all.slice(first, first + perPage);
}

/** The lists of catalogue and reviews: their page lies in the payload. */
export const contentPage = (all: readonly unknown[], body: Body): Reply =>
  data({ content: page(all, body), totalElements: all.length });

/** The text that a filter wants of a field, as in "country=='MY'"; the two marks it escapes come back plain. */
export function wanted(filter: string, name: string, operator = "=="): string {
  const value = new RegExp(`${name}${operator}'((?:\\\\.|[^'\\\\])*)'`).exec(filter)?.[1];
  return value?.replace(/\\(.)/g, "$1") ?? "";
}
