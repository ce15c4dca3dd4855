import { uncached } from "#/platform/network/uncached";

import { Logger } from "../../link/logger";

export type PtStage = "DEV" | "QA" | "PROD";

/** The server of each stage. These are placeholders that lead nowhere: the maker's own addresses belong here. */
const baseURLs: Record<PtStage, string> = {
  DEV: "https://firmware.dev.invalid",
  QA: "https://firmware.qa.invalid",
  PROD: "https://firmware.invalid",
};

/** The module's versions: boot loader, hardware, software; its model and the country it is used in. */
export interface FirmwareUpdateQuery {
  blv: string;
  hwv: string;
  mod: string;
  reg: string;
  swv: string;
}

export interface FirmwareUpdateResponse {
  updateAvailable: boolean;
  /** Addresses of the update's files. */
  files?: Record<string, string>;
}

export type FetchFirmwareUpdate = (
  query: FirmwareUpdateQuery,
) => Promise<FirmwareUpdateResponse | undefined>;
export type FetchFirmwareFile = (url: string) => Promise<Uint8Array | undefined>;

/** The request could not be made, because its address is unreadable or unsafe. */
export class PtCcError extends Error {
  override name = "PtCcError";
  override readonly cause?: unknown;

  constructor(message: string, cause?: unknown) {
    super(message);
    this.cause = cause;
  }
}

/** No answer, or a status that has no class of its own. */
export class NetworkError extends PtCcError {
  override name = "NetworkError";
}

export class BadRequest extends NetworkError {
  override name = "BadRequest";
}

export class Unauthorized extends NetworkError {
  override name = "Unauthorized";
}

class TryLater extends NetworkError {
  /** Seconds to wait, if the server sent them. */
  readonly retryAfter: number | undefined;

  constructor(message: string, answer: Response) {
    super(message, answer);
    const seconds = answer.headers.get("retry-after");
    this.retryAfter = seconds !== null && /^\d+$/.test(seconds) ? Number(seconds) : undefined;
  }
}

export class InternalServerError extends TryLater {
  override name = "InternalServerError";
}

export class ServiceUnavailable extends TryLater {
  override name = "ServiceUnavailable";
}

const failures: Partial<Record<number, new (message: string, answer: Response) => NetworkError>> = {
  400: BadRequest,
  401: Unauthorized,
  500: InternalServerError,
  503: ServiceUnavailable,
};

export class FotaBackendService {
  private readonly baseURL: string;

  constructor(
    stage: PtStage,
    private readonly token: string,
    private readonly request = (url: string, init: RequestInit) => fetch(url, init),
    baseURL = baseURLs[stage],
  ) {
    this.baseURL = baseURL;
  }

  async getFirmwareUpdate(query: FirmwareUpdateQuery): Promise<FirmwareUpdateResponse | undefined> {
    const answer = await this.get(
      `/zdm-fota/v1/firmware?${new URLSearchParams({ ...query }).toString()}`,
    );
    const body: unknown = await answer.json().catch(() => undefined);
    return isUpdateResponse(body) ? body : undefined;
  }

  async getFirmwareFile(url: string): Promise<Uint8Array> {
    const answer = await this.get(url);
    const file = await answer.arrayBuffer().catch((error: unknown) => {
      throw new NetworkError("The firmware did not arrive whole", error);
    });
    return new Uint8Array(file);
  }

  async post(path: string, body: object): Promise<void> {
    await this.send(path, { method: "POST", body: JSON.stringify(body) });
  }

  private get(path: string): Promise<Response> {
    return this.send(path, { method: "GET" });
  }

  private async send(path: string, request: RequestInit & { method: string }): Promise<Response> {
    const url = this.resolve(path);
    Logger.debug(`Sending ${request.method} request to backend (${url.href})`);
    // Only the firmware server may see the token. The address of a file comes from a reply and can lead to another
    // server.
    const isBackend = url.origin === new URL(this.baseURL).origin;
    const headers = { ...uncached, ...(isBackend && { Authorization: `Bearer ${this.token}` }) };
    let answer: Response;
    try {
      answer = await this.request(url.href, { ...request, headers });
    } catch (error) {
      Logger.error(`${request.method} ${url.pathname}: no answer`);
      throw new NetworkError(`No answer from ${url.host}`, error);
    }
    if (answer.ok) return answer;
    Logger.error(`${request.method} ${url.pathname}: ${answer.status}`);
    throw new (failures[answer.status] ?? NetworkError)(
      `${url.host} answered ${answer.status}`,
      answer,
    );
  }

  private resolve(path: string): URL {
    let url: URL;
    try {
      url = new URL(path, this.baseURL);
    } catch (error) {
      throw new PtCcError("The address of the firmware cannot be read", error);
    }
    const isLocal = url.protocol === "http:" && ["127.0.0.1", "localhost"].includes(url.hostname);
    if (url.protocol !== "https:" && !isLocal)
      throw new PtCcError(`${url.protocol} is no safe way to fetch firmware`);
    return url;
  }
}

function isUpdateResponse(body: unknown): body is FirmwareUpdateResponse {
  if (typeof body !== "object" || body === null || !("updateAvailable" in body)) return false;
  const files = "files" in body ? body.files : undefined;
  return (
    typeof body.updateAvailable === "boolean" &&
    (files === undefined ||
      (typeof files === "object" &&
        files !== null &&
        Object.values(files).every((url) => typeof url === "string")))
  );
}
