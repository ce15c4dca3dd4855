import type { IncomingHttpHeaders } from "node:http";

import { identityOriginFor } from "./addresses";

/** The names of this computer, the last one for an emulator that runs on it. */
const names = ["127.0.0.1", "localhost", "10.0.2.2"];

/** The app's page around the repair form has no origin: it is a file on phones, and a sandboxed frame in browsers. */
const repairForm = /^\/identity\/e-repair\/trlo\//;

/**
 * Whether a request comes from a website. Any page that is open on this computer can send requests here, and also read
 * the answers if its own name leads here (DNS rebinding). Phones and command lines name no origin.
 */
export function isForeign(path: string, headers: IncomingHttpHeaders): boolean {
  const { host, origin } = headers;
  const own = `http://${host}`;
  const isOwnName = URL.canParse(own) && names.includes(new URL(own).hostname);
  // A proxy that adds encryption passes on its own name.
  if (!isOwnName && `https://${host}` !== process.env["EXPO_PUBLIC_BACKEND"]) return true;
  // Browsers name no origin for a script either, but the page that loads it can read it.
  const isScript =
    headers["sec-fetch-dest"] === "script" && headers["sec-fetch-site"] === "cross-site";
  if (isScript || origin === "null" || origin === "file://") return !repairForm.test(path);
  if (origin === undefined) return false;
  return ![own, identityOriginFor(own)].includes(origin.replace(/^https:/, "http:"));
}
