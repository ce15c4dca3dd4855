import { withEncryptedPictures } from "#/platform/network/encrypted";
import { uncached } from "#/platform/network/uncached";

export interface HttpReply<Body = unknown> {
  status: number;
  headers: Headers;
  data: Body;
}

/** The server sent no reply: there is no network, it took too long, or something in between answered instead. */
export class NoReplyFailure extends Error {
  override name = "NoReplyFailure";
}

export interface HttpRequest {
  method: "GET" | "POST" | "PUT" | "PATCH" | "DELETE";
  address: string;
  headers?: Record<string, string>;
  /** Sent as JSON. */
  body?: unknown;
  timeoutMs: number;
  /** Aborts the request. */
  signal?: AbortSignal;
  /** When the connection is lost, the phone must not send it again: the server may have carried it out. */
  isSentOnce?: boolean;
  /** Return the body of a successful reply as bytes. */
  asBytes?: boolean;
}

/** Sends a request and gives back the reply, whatever its status. A success that says nothing has no data. */
export async function sendRequest(request: HttpRequest): Promise<HttpReply> {
  const { method, address, headers, body, timeoutMs, signal, isSentOnce, asBytes } = request;
  const stop = new AbortController();
  const giveUp = () => {
    stop.abort();
  };
  const clock = setTimeout(giveUp, timeoutMs);
  signal?.addEventListener("abort", giveUp);
  if (signal?.aborted) giveUp();
  try {
    const reply = await fetch(address, {
      method,
      headers: {
        Accept: "application/json",
        ...uncached,
        ...(body === undefined ? {} : { "Content-Type": "application/json" }),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
      credentials: "omit",
      // Our patch of Android's fetch takes this as "send once". Browsers repeat the request nevertheless.
      redirect: isSentOnce ? "error" : "follow",
      signal: stop.signal,
    });
    const data: unknown =
      asBytes && reply.ok ? await reply.arrayBuffer() : parse(await reply.text(), reply.ok);
    return { status: reply.status, headers: reply.headers, data };
  } catch (failure) {
    throw new NoReplyFailure(stop.signal.aborted ? "No answer in time." : "No answer.", {
      cause: failure,
    });
  } finally {
    clearTimeout(clock);
    signal?.removeEventListener("abort", giveUp);
  }
}

/** The login page of a public network answers every request, but not in JSON. */
function parse(text: string, succeeded: boolean): unknown {
  const nothing = succeeded ? undefined : {};
  if (/^(?:null|\{\s*\})?$/.test(text.trim())) return nothing;
  try {
    return JSON.parse(withEncryptedPictures(text)) as unknown;
  } catch (failure) {
    if (succeeded) throw failure;
    return {};
  }
}
