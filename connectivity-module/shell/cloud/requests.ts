import { Observable } from "rxjs";

import {
  type HttpReply,
  type HttpRequest,
  NoReplyFailure,
  sendRequest,
} from "#/common/http/sendRequest";
import { device } from "#/platform/device";

import { getConfig } from "../../host/config";
import { Logger } from "../../link/logger";
import { version as sdkVersion } from "../../sdk/version";
import { CloudRefusal } from "../../state/cloud";
import { version } from "../../vocabulary/version";

/** Sends a new request for each subscriber, and aborts it when the subscription ends. */
export const answerOf = <Answer>(ask: (signal: AbortSignal) => Promise<Answer>) =>
  new Observable<Answer>((subscriber) => {
    const end = new AbortController();
    ask(end.signal).then(
      (answer) => {
        subscriber.next(answer);
        subscriber.complete();
      },
      (failure: unknown) => {
        subscriber.error(failure);
      },
    );
    return () => {
      end.abort();
    };
  });

/**
 * The member's token for a call. If a renewal takes longer than the call's own timeout, the call fails. The renewal
 * goes on and serves the next call.
 */
export async function tokenWithin(timeoutMs: number, token: () => Promise<string>) {
  let clock: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    clock = setTimeout(() => {
      reject(new NoReplyFailure("No token in time."));
    }, timeoutMs);
  });
  try {
    return await Promise.race([token(), late]);
  } finally {
    clearTimeout(clock);
  }
}

/** The address for the member's country. */
export function cloudAddress(): string {
  const { iotBaseUrl, country } = getConfig();
  if (!iotBaseUrl) throw new Error(`There is no tools' cloud for the country "${country}".`);
  return iotBaseUrl;
}

/** Headers that identify the sender. Tracked events carry this in their body instead. */
export const senderHeaders = () => ({
  "Module-Version": version,
  "SDK-Version": sdkVersion,
  "Mobile-ID": device.uniqueId(),
  "App-Type": String(getConfig().appType),
});

/** Without a login the header must be left out. */
export const bearer = (token: string): Record<string, string> =>
  token ? { Authorization: `Bearer ${token}` } : {};

interface CloudRequest extends Omit<HttpRequest, "address"> {
  origin: string;
  path: string;
  query?: URLSearchParams;
  /** A status besides 200 to 299 that also counts as an answer. */
  accepts?: number;
}

export async function send(request: CloudRequest): Promise<HttpReply> {
  const { origin, path, query, accepts, ...rest } = request;
  // Replies and headers stay out of the log: they name tools and members.
  const tell = (outcome: string | number) => {
    Logger.debug(`${request.method} ${path}: ${outcome}`);
  };
  let reply: HttpReply;
  try {
    reply = await sendRequest({ ...rest, address: `${origin}${path}${query ? `?${query}` : ""}` });
  } catch (failure) {
    tell("no reply");
    throw failure;
  }
  tell(reply.status);
  if ((reply.status >= 200 && reply.status <= 299) || reply.status === accepts) return reply;
  throw new CloudRefusal(reply.status);
}
