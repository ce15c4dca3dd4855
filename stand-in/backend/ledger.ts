/** A call of the app as the desk lists it. */
export interface RecordedCall {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Parsed if it is JSON; null when there was none. */
  body: unknown;
  /** 0 until the call is answered. */
  status: number;
  /** Why the call was refused. */
  reason?: string;
}

export interface Message {
  code: string;
  content: string;
}

export interface ScriptedReply {
  method: string;
  /** "*" matches any one segment. */
  path: string;
  status?: number;
  /** Default: the normal reply. */
  body?: unknown;
  /** Errors for single records of an upload to the tools' cloud, in the order of the records. */
  messages?: readonly (readonly Message[])[];
  delayMs: number;
  times: number;
}

/** All requests since the last reset, and the replies that testers have scripted. */
export class Ledger {
  /** A new list after each reset. */
  calls: RecordedCall[] = [];
  private scripted: ScriptedReply[] = [];

  script(reply: ScriptedReply): void {
    this.scripted.push(reply);
  }

  /** Removes and returns the first scripted reply for such a call. */
  take(method: string, path: string): ScriptedReply | undefined {
    const reply = this.scripted.find(
      (laidOut) => laidOut.method.toUpperCase() === method && matches(laidOut.path, path),
    );
    if (!reply) return undefined;
    reply.times -= 1;
    this.scripted = this.scripted.filter(({ times }) => times > 0);
    return reply;
  }

  clear(): void {
    this.calls = [];
    this.scripted = [];
  }
}

function matches(pattern: string, path: string): boolean {
  const wanted = pattern.split("/");
  const given = path.split("/");
  return (
    wanted.length === given.length && wanted.every((part, at) => part === "*" || part === given[at])
  );
}

/** Validates what came in over HTTP; returns an error message if it is invalid. */
export function readScriptedReply(sent: unknown): ScriptedReply | string {
  if (typeof sent !== "object" || sent === null) return "a record is needed: {method, path, ...}";
  const {
    method,
    path,
    status,
    body,
    messages,
    delayMs = 0,
    times = 1,
  } = sent as Record<string, unknown>;
  if (typeof method !== "string") return `"method" must be a text, such as "GET"`;
  if (typeof path !== "string" || !path.startsWith("/")) return `"path" must start with "/"`;
  if (
    status !== undefined &&
    !(typeof status === "number" && Number.isInteger(status) && status >= 200 && status <= 599)
  )
    return `"status" must be a number from 200 to 599`;
  if (messages !== undefined && !isMessages(messages))
    return `"messages" must be a list with one list of {code, content} for each record`;
  if (typeof delayMs !== "number" || !(delayMs >= 0)) return `"delayMs" must be 0 or more`;
  if (typeof times !== "number" || !(times >= 1)) return `"times" must be 1 or more`;
  return {
    method,
    path,
    status,
    messages,
    delayMs,
    times,
    ...(body === undefined ? {} : { body }),
  };
}

const isMessages = (sent: unknown): sent is Message[][] =>
  Array.isArray(sent) && sent.every((messages) => Array.isArray(messages));
