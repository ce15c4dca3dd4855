import { catchError, map, of } from "rxjs";

import type { HttpReply, HttpRequest } from "#/common/http/sendRequest";
import { isRecord } from "#/common/store/savedRecord";

import type { ApiClient, CloudDataLogs, LastPlace, ServiceRecord } from "../../state/cloud";
import { answerOf, bearer, cloudAddress, send, senderHeaders, tokenWithin } from "./requests";
import { encryptP, signature } from "./signing";

interface Call {
  method?: HttpRequest["method"];
  path: string;
  /** For a GET that needs the member's login. All other methods need it anyway. */
  isNeedAuth?: boolean;
  ptId?: string;
  uuid?: string;
  query?: URLSearchParams;
  body?: object;
}

/** On a slow network an answer takes seconds. Pages on which a member waits for it say so. */
const timeoutMs = 10_000;

/**
 * All calls to the cloud except tool reports and tracked events. `token` is called for each request that needs a login.
 */
export function apiClient(token: () => Promise<string>): ApiClient {
  const ask = ({ method = "GET", isNeedAuth = false, ptId, uuid, ...call }: Call) =>
    answerOf(async (signal) => {
      const credentials =
        isNeedAuth || method !== "GET"
          ? bearer(await tokenWithin(timeoutMs, token))
          : { signature: signature() };
      return send({
        ...call,
        method,
        origin: cloudAddress(),
        headers: {
          ...senderHeaders(),
          ...(isNeedAuth && { isNeedAuth: "true" }),
          ...credentials,
          ...(ptId !== undefined && { ptId: encryptP(ptId) }),
          ...(uuid !== undefined && { uuid }),
        },
        timeoutMs,
        signal,
      });
    });
  const tell = (path: string, body: object) =>
    ask({ method: "POST", path, body }).pipe(map(() => undefined));
  const journal = (path: string, ptId: string, uuid: string, query?: URLSearchParams) =>
    ask({ path: `/power-tool/records/${path}`, isNeedAuth: true, ptId, uuid, query });

  return {
    getServiceStatus: () =>
      ask({ path: "/actuator/health/readiness" }).pipe(
        map(({ status }) => status === 200),
        catchError(() => of(false)),
      ),
    getServiceRecords: (ptId, uuid) =>
      ask({ path: "/power-tool/service-records", ptId, uuid }).pipe(listOf(isServiceRecord)),
    uploadServiceRecord: (record) => tell("/power-tool/service-records", record),
    checkServiceCrewPermission: () =>
      ask({ path: "/service-crew", isNeedAuth: true }).pipe(
        recordOf<{ trloUserId?: string }>(),
        map((crewMember) => crewMember ?? null),
        catchError(() => of(null)),
      ),
    torqueLockAudit: (audit) => tell("/power-tool/torque/lock/audit", audit),
    getLockDisabledTools: () =>
      ask({ path: "/power-tool/assignment/anti", isNeedAuth: true }).pipe(
        listOf(isNamedTool),
        catchError(() => of(undefined)),
      ),
    getJournalRecords: (ptId, uuid) => journal("dates", ptId, uuid).pipe(listOf(isNumber)),
    getJournalDatalogs: (ptId, uuid, from, to, requestDataLogCapabilities) => {
      const query = new URLSearchParams({ from: String(from), to: String(to) });
      for (const name of requestDataLogCapabilities)
        query.append("requestDataLogCapabilities[]", name);
      return journal("datalog/diff", ptId, uuid, query).pipe(recordOf<CloudDataLogs>());
    },
    getJournalGeocodeLatest: (ptId, uuid) =>
      journal("geocode/last", ptId, uuid).pipe(recordOf<LastPlace>()),
  };
}

const payload = ({ data }: HttpReply) => (isRecord(data) ? data["data"] : undefined);

/** The list in the payload, without malformed entries. */
const listOf = <Entry>(isEntry: (entry: unknown) => entry is Entry) =>
  map((reply: HttpReply) => {
    const data = payload(reply);
    return Array.isArray(data) ? data.filter(isEntry) : undefined;
  });

const recordOf = <Content extends object>() =>
  map((reply: HttpReply) => {
    const data = payload(reply);
    return isRecord(data) ? (data as Content) : undefined;
  });

const isNumber = (entry: unknown): entry is number => typeof entry === "number";
const isServiceRecord = (entry: unknown): entry is ServiceRecord =>
  isRecord(entry) && isNumber(entry["maintenanceIndex"]) && isNumber(entry["toolUsageCounter"]);
const isNamedTool = (entry: unknown): entry is { ptId: string } =>
  isRecord(entry) && typeof entry["ptId"] === "string";
