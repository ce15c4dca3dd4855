import {
  type HttpReply,
  type HttpRequest,
  NoReplyFailure,
  sendRequest,
} from "#/common/http/sendRequest";
import { showAlert } from "#/common/overlays/alert";

import { rootNavigation } from "../navigation/rootNavigation";
import { memberSession } from "../session/memberSession";
import { freshToken, isReplaced, type RenewedTokens, type TokenService } from "../session/renewal";
import { secondsLeft } from "../session/tokenLife";
import { I18n } from "../text/I18n";
import { backendAddress } from "./backendAddress";
import { withoutMalformedRows } from "./malformedRows";
import { query } from "./path";

/** The usual body of a reply. */
export interface Envelope<Payload> {
  data: Payload;
}

/** The body of a reply with one page of a list. */
export interface Page<Row> {
  dataList?: Row[] | null;
}

/** What a refusal may say about itself. */
export interface FailureBody {
  messageList?: { content?: string }[] | null;
  code?: string;
  error_description?: string;
}

/** The back end refused the call; this is its reply. */
export class ApiFailure extends Error implements HttpReply<FailureBody> {
  override name = "ApiFailure";
  readonly status: number;
  /** The member has read about it already. */
  isTold = false;
  /** Private, so that whoever logs the failure does not log headers and body, which can hold secrets. */
  readonly #reply: HttpReply<FailureBody>;

  constructor(reply: HttpReply<FailureBody>) {
    super(`The back end answered with status ${reply.status}.`);
    this.status = reply.status;
    this.#reply = reply;
  }

  get headers(): Headers {
    return this.#reply.headers;
  }

  get data(): FailureBody {
    return this.#reply.data;
  }
}

/** The back end's reply to a call that failed, if there was one. */
export function replyOf(failure: unknown): ApiFailure | undefined {
  return failure instanceof ApiFailure ? failure : undefined;
}

/**
 * Whether a call that failed had an answer of the back end. Without one it may still be under way, and a gateway that
 * waited in vain knows no more.
 */
export function hasAnswered(failure: unknown): boolean {
  const reply = replyOf(failure);
  return reply !== undefined && reply.status !== 502 && reply.status !== 504;
}

/** Only the back end's own refusals give a reason; those of a gateway, say, answer nothing. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0, isTold, data } = replyOf(failure) ?? {};
  return status < 500 && !isTold && Boolean(data?.messageList?.length);
}

/**
 * The reply to a question whose answer may be "there is none", which the back end also tells by refusing it: then
 * undefined.
 */
export async function unlessRefused<Reply>(call: Promise<Reply>): Promise<Reply | undefined> {
  try {
    return await call;
  } catch (failure) {
    if (isRefusal(failure)) return undefined;
    throw failure;
  }
}

export interface RequestOptions {
  /** The call goes out without the member's token and waits for no new one. */
  notNeedToken?: boolean;
  /** In milliseconds, 60000 unless given. */
  timeout?: number;
  headers?: Record<string, string>;
  /** Becomes the query. */
  params?: object;
  /** The body is handed over as bytes. */
  responseType?: "arraybuffer";
  /** Names the call in the log where its path holds something secret. */
  loggedAs?: string;
  /** Gives the call up. */
  signal?: AbortSignal;
  /** A list of the reply says something by the places of its rows, and keeps its gaps. */
  keepsGaps?: boolean;
  /** What each row of the reply's list must have, such as the name of a choice. Rows without it are left out. */
  needs?: readonly string[];
  /** Opens no alert for servers in trouble: the call comes again by itself. */
  isSilent?: boolean;
  /** The phone must not send the call again by itself when the connection is lost. */
  isSentOnce?: boolean;
  /** An empty answer will do. To other calls it is none: some gateways answer so in place of the back end. */
  mayBeEmpty?: boolean;
}

/** For a call that only saves or sends something, so that nobody reads its answer. */
export const saving = { mayBeEmpty: true };

/** For an order: if it arrived twice, it would be paid twice. */
export const ordering = { isSentOnce: true };

export function get<Body = unknown>(
  path: string,
  options?: RequestOptions,
): Promise<HttpReply<Body>> {
  return call<Body>("GET", path, undefined, options);
}

export function post<Body = unknown>(
  path: string,
  body?: unknown,
  options?: RequestOptions,
): Promise<HttpReply<Body>> {
  return call<Body>("POST", path, body, options);
}

export function put<Body = unknown>(
  path: string,
  body?: unknown,
  options?: RequestOptions,
): Promise<HttpReply<Body>> {
  return call<Body>("PUT", path, body, options);
}

export function patch<Body = unknown>(
  path: string,
  body?: unknown,
  options?: RequestOptions,
): Promise<HttpReply<Body>> {
  return call<Body>("PATCH", path, body, options);
}

export function del<Body = unknown>(
  path: string,
  options?: RequestOptions,
): Promise<HttpReply<Body>> {
  return call<Body>("DELETE", path, undefined, options);
}

const tokenService: TokenService = {
  async renew(refreshToken) {
    const path = `/oauth-service/oauth/ca/refreshToken${query({ refreshToken })}`;
    return (await get<Envelope<RenewedTokens | undefined>>(path, { notNeedToken: true })).data.data;
  },
  // A busy or missing server says nothing about the login, nor does a failure that has led the member elsewhere.
  isRefusal: (failure) =>
    failure instanceof ApiFailure && [400, 401, 403].includes(failure.status) && !failure.isTold,
};

/** For those who call other servers with the member's login. */
export const memberToken = (): Promise<string> => freshToken(tokenService);

async function call<Body>(
  method: HttpRequest["method"],
  path: string,
  body?: unknown,
  options: RequestOptions = {},
): Promise<HttpReply<Body>> {
  // Before the token, which can arrive after the end of the login that it belongs to.
  const sessionId = memberSession.id;
  const isSameLogin = () => memberSession.id === sessionId;
  let token = options.notNeedToken ? "" : await memberToken();
  try {
    let reply = await send(method, path, body, options, token);
    // A token can be replaced during the call, and on a phone whose clock is behind it runs out unnoticed. Neither is a
    // refusal of the login.
    const serverTime = Date.parse(reply.headers.get("Date") ?? "") || Date.now();
    const isOutdated = () => isReplaced(token) || secondsLeft(token, serverTime) <= 0;
    if (reply.status === 401 && token && isSameLogin() && isOutdated()) {
      token = await freshToken(tokenService, serverTime);
      reply = await send(method, path, body, options, token);
    }
    if (reply.status >= 200 && reply.status <= 299) {
      const data = options.keepsGaps ? reply.data : withoutMalformedRows(reply.data, options.needs);
      return { ...reply, data: data as Body };
    }
    throw new ApiFailure(reply as HttpReply<FailureBody>);
  } catch (failure) {
    // Paths without their query, and nothing of headers or bodies: they carry tokens, and logs leave the phone.
    const name = `${method} ${options.loggedAs ?? path.replace(/\?.*/, "")}`;
    if (!(failure instanceof ApiFailure)) {
      console.warn(`${name}: no reply`);
      throw failure;
    }
    console.warn(
      `${name}: ${failure.status} ${failure.data.messageList?.[0]?.content ?? failure.data.code ?? ""}`,
    );
    // An answer to the last member's call says nothing about who has logged in since. Nor does one to a token that was
    // replaced again: on a phone whose clock is ahead, most calls renew it.
    const concernsLogin = isSameLogin() && !(token && isReplaced(token));
    if (concernsLogin || failure.status !== 401)
      failure.isTold = tellMember(failure, options.isSilent);
    throw failure;
  }
}

async function send(
  method: HttpRequest["method"],
  path: string,
  body: unknown,
  options: RequestOptions,
  token: string,
): Promise<HttpReply> {
  const { timeout = 60_000, headers, params = {}, responseType, mayBeEmpty } = options;
  const reply = await sendRequest({
    method,
    address: `${backendAddress()}/api${path}${query(params)}`,
    headers: { ...(token ? { Authorization: `Bearer ${token}` } : {}), ...headers },
    body,
    timeoutMs: timeout,
    signal: options.signal,
    isSentOnce: options.isSentOnce,
    asBytes: responseType === "arraybuffer",
  });
  if (reply.data === undefined && !mayBeEmpty) throw new NoReplyFailure("An empty answer.");
  return { ...reply, data: reply.data ?? {} };
}

/** The failures that every screen would have to treat alike. Answers whether this was one of them. */
function tellMember({ status, data }: ApiFailure, isSilent = false): boolean {
  if (status === 401 && data.error_description === "A10032") {
    rootNavigation.navigate("MigrationPage");
  } else if (status === 401) {
    memberSession.end("refused");
  } else if (status === 403 && data.code === "COM00056") {
    if (isSilent) return false;
    tellOfServers();
  } else return false;
  return true;
}

let isTellingOfServers = false;

/** Once for all calls that fail together. */
function tellOfServers(): void {
  if (isTellingOfServers) return;
  isTellingOfServers = true;
  const end = () => {
    isTellingOfServers = false;
  };
  showAlert({
    message: I18n.t("errorCode.SERVER_ERROR"),
    buttons: [{ text: I18n.t("common.ok"), onPress: end }],
    // It concerns whoever uses the phone, so it outlasts a login.
    rank: "message",
  });
}
