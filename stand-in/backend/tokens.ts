import { createHmac } from "node:crypto";

import type { Member } from "./records";
import type { World } from "./world";

/** A "page" token only opens one member's account pages. */
type Use = "access" | "refresh" | "page";

// Anybody on this computer can get a token, so the key protects nothing. It never changes, so that members stay logged
// in when the server restarts.
const signingKey = "tradeloom stand-in";

/** A new pair of tokens for the member, like those of the identity service. */
export function issueTokens(world: World, { consumer }: Member) {
  return {
    accessToken: sign("access", consumer.openId, world.tokens.accessSeconds),
    refreshToken: sign("refresh", consumer.openId, world.tokens.refreshSeconds),
  };
}

export const issuePageToken = ({ consumer }: Member): string => sign("page", consumer.openId, 3600);

/** The member to whom a token was issued; undefined for a forged or expired one, and for one with another use. */
export function memberOfToken(world: World, token: string, use: Use): Member | undefined {
  const [head, claims, signature] = token.split(".");
  if (!head || !claims || signature !== signatureOf(`${head}.${claims}`)) return undefined;
  const { sub, exp, typ } = JSON.parse(Buffer.from(claims, "base64url").toString()) as {
    sub: string;
    exp: number;
    typ: Use;
  };
  if (typ !== use || exp <= Date.now() / 1000) return undefined;
  return world.members.find(({ consumer }) => consumer.openId === sub);
}

let issued = 0;

function sign(typ: Use, sub: string, seconds: number): string {
  const now = Math.floor(Date.now() / 1000);
  // The counter makes two tokens of the same second differ.
  const claims = { sub, typ, iat: now, exp: now + seconds, jti: String(++issued) };
  const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${text}.${signatureOf(text)}`;
}

const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString("base64url");

const signatureOf = (text: string) =>
  createHmac("sha256", signingKey).update(text).digest("base64url");
