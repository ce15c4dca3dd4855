import type { Message } from "./ledger";
import type { Member } from "./records";
import type { World } from "./world";

/** A call of the app, parsed and checked before a service gets it. */
export interface Call {
  world: World;
  /** The named parameters of the path. */
  path: Readonly<Record<string, string>>;
  query: Readonly<Record<string, string>>;
  /** All values of a query parameter that occurs several times. */
  queries: (name: string) => readonly string[];
  headers: Readonly<Record<string, string>>;
  /** The JSON body; an empty record when the call has none. */
  body: Body;
  /** Errors that a tester has scripted for single records of an upload. */
  messages: readonly (readonly Message[])[];
  /** The member whose token came with the call. Without a valid one, reading this refuses the call with 401. */
  readonly member: Member;
  /** The same for calls that visitors may make, too. */
  readonly visitor: Member | undefined;
  /** The origin of the identity service's pages for this caller. */
  identityOrigin: string;
}

/** Unvalidated input. Services read what they need with the functions below. */
export type Body = unknown;

export interface Reply {
  status: number;
  /** Default: a reply without a body. */
  body?: unknown;
  /** Redirects the caller. */
  location?: string;
}

/** A service's calls by method and path, as in "GET /user-service/consumer/detail". */
export type Service = Readonly<Record<string, (call: Call) => Reply>>;

/** The usual envelope. */
export const data = (payload: unknown): Reply => ({ status: 200, body: { data: payload } });

/** A page of rows, which is next to `data` in the envelope. */
export const rows = (dataList: readonly unknown[], more?: Record<string, unknown>): Reply => ({
  status: 200,
  body: { dataList, total: dataList.length, ...more },
});

/** Some older calls reply without the envelope. */
export const bare = (body: unknown): Reply => ({ status: 200, body });

export const redirect = (location: string): Reply => ({ status: 302, location });

export const done: Reply = { status: 200, body: { data: null } };

/** A refusal with a code that the app looks up. */
export const refused = (status: number, code: string): Reply => ({
  status,
  body: { code, messageList: [{ content: code }] },
});

/** Thrown when a service needs a member and the call has no valid token. */
export class NotLoggedInError extends Error {}

/** The record's own property of that name; undefined for anything that is not a record. */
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

/** The page of a list that the caller requests with `page` (from 0) and `perPage`. */
export function page<Row>(all: readonly Row[], body: Body): Row[] {
  const perPage = number(body, "perPage", all.length);
  const first = number(body, "page") * perPage;
  return all.slice(first, first + perPage);
}

/** The lists of catalogue and reviews, whose page is inside the payload. */
export const contentPage = (all: readonly unknown[], body: Body): Reply =>
  data({ content: page(all, body), totalElements: all.length });

/** The value that a filter requires of a field, as in "country=='MY'", with its two escaped characters restored. */
export function wanted(filter: string, name: string, operator = "=="): string {
  const value = new RegExp(`${name}${operator}'((?:\\\\.|[^'\\\\])*)'`).exec(filter)?.[1];
  return value?.replace(/\\(.)/g, "$1") ?? "";
}
