import { aboutTool, forMembers, opened, signed } from "./cloudCredentials";
import type { ToolReport } from "./records";
import { bare, type Call, data, done, field, list, number, refused, type Reply } from "./service";
import type { Service } from "./service";
import type { World } from "./world";

/** The names in requests for data logs, and those in the replies. */
const dataLogNames: Readonly<Record<string, string>> = {
  MOTOR_TOTAL_RUNTIME: "totalMotorRuntime",
  MOTOR_SWITCH_TOTAL_CYCLES: "switchCycleCounter",
  TOOL_TIGHTENING_STATUS_HISTOGRAM: "tighteningStatus",
  TOOL_TIGHTENING_MODE_HISTOGRAM: "tighteningMode",
  TOOL_CUTOFF_HISTOGRAM: "cutoff",
  MOTOR_POWER_HISTOGRAM: "motorPower",
};

/** The cloud that the tools' part of the app uses. Its calls are below `/iot/` and the name of an address. */
export const toolsCloudService: Service = {
  "GET /actuator/health/readiness": signed(() => bare({ status: "UP" })),
  "POST /power-tool/report": forMembers(takeReports),
  "PATCH /power-tool/report": signed(takeReports),
  "POST /tracking/event": signed(takeEvents, "tracking"),

  "GET /power-tool/service-records": signed(
    aboutTool(({ world }, ptId) => data(world.serviceRecords[ptId] ?? [])),
  ),
  "POST /power-tool/service-records": forMembers(({ world, body }) => {
    const { ptId, uuid: _uuid, ...record } = body as { ptId: string; uuid?: string };
    keepServiceRecords(world, ptId, [record]);
    return done;
  }),
  "GET /service-crew": forMembers(({ world }, member) => {
    const crewMember = world.serviceCrew.find(({ openId }) => openId === member.consumer.openId);
    return crewMember ? data(crewMember) : refused(404, "The member is in no service crew.");
  }),
  "GET /power-tool/assignment/anti": forMembers(({ world }) => data(world.lockDisabledTools)),
  "POST /power-tool/torque/lock/audit": forMembers((call) => {
    const ptId = opened(call, field(call.body, "ptId"));
    if (!ptId) return refused(400, "The ptId was not encrypted with the key of this address.");
    call.world.lockAudits.push({ ...(call.body as object), ptId });
    return done;
  }),

  "GET /power-tool/records/dates": forMembers(
    aboutTool(({ world }, ptId) => data(world.toolJournals[ptId]?.hours ?? [])),
  ),
  "GET /power-tool/records/datalog/diff": forMembers(
    aboutTool(({ world, query, queries }, ptId) => {
      const { hours = [], hourly = {} } = world.toolJournals[ptId] ?? {};
      const count = hours.filter(
        (hour) => hour >= number(query, "from") && hour < number(query, "to"),
      ).length;
      if (count === 0) return refused(404, "There are no records of this period.");
      const names = queries("requestDataLogCapabilities[]").map((name) => dataLogNames[name] ?? "");
      return data(
        Object.fromEntries(names.map((name) => [name, multiplied(hourly[name] ?? null, count)])),
      );
    }),
  ),
  "GET /power-tool/records/geocode/last": forMembers(
    aboutTool(({ world }, ptId) => data(world.toolJournals[ptId]?.place ?? null)),
  ),
};

type DataLog = number | Record<string, number> | null;

function multiplied(log: DataLog, count: number): DataLog {
  if (log === null) return null;
  if (typeof log === "number") return log * count;
  return Object.fromEntries(Object.entries(log).map(([bin, value]) => [bin, value * count]));
}

function takeReports(call: Call): Reply {
  const reports = Array.isArray(call.body) ? call.body : [call.body];
  return results(call, reports, (report) => {
    const ptId = opened(call, field(report, "ptId"));
    if (!ptId) return "The ptId was not encrypted with the key of this address.";
    call.world.toolReports.push({ ...(report as ToolReport), ptId });
    keepServiceRecords(call.world, ptId, list(field(report, "serviceRecords")));
    return undefined;
  });
}

function takeEvents(call: Call): Reply {
  const keep = (event: unknown) => void call.world.trackedEvents.push(event);
  // The app finds its events in the reply by their content.
  return results(call, list(call.body), keep, (event) => field(event, "content"));
}

/** The result for each uploaded record: accepted, refused for a reason, or refused because a tester has scripted it. */
function results(
  call: Call,
  records: unknown[],
  take: (record: unknown) => string | undefined,
  echo = (record: unknown) => record,
): Reply {
  const answers = records.map((record, at) => {
    const laidOut = call.messages[at] ?? [];
    const reason = laidOut.length === 0 && take(record);
    return {
      data: echo(record),
      messages: reason ? [{ code: "REFUSED", content: reason }] : laidOut,
    };
  });
  const isAllTaken = answers.every(({ messages }) => messages.length === 0);
  return { status: isAllTaken ? 200 : 400, body: answers };
}

/** One record for each service of a tool, the oldest first. */
function keepServiceRecords(world: World, ptId: string, records: unknown[]): void {
  const known = new Map(
    [...(world.serviceRecords[ptId] ?? []), ...records].map((record) => [
      number(record, "maintenanceIndex"),
      record,
    ]),
  );
  world.serviceRecords[ptId] = [...known].sort(([a], [b]) => a - b).map(([, record]) => record);
}
