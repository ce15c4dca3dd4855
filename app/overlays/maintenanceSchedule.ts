import type { MaintenanceNotice } from "#/foundation/api/availability";

/** What a member has closed, and for which `userId` of the schedule. */
interface Closed {
  userId: number | string;
  ids: readonly (number | string)[];
}

interface Due {
  /** Takes the member to the maintenance page. */
  page?: MaintenanceNotice;
  /** Shows on the home tab; left out once the member has closed it. */
  notice?: MaintenanceNotice;
  /** The `userId` to remember: closed notices of another one show again. */
  userId: number | string;
}

/** Of several entries of one kind the last one in the schedule counts. */
export function dueMaintenance(
  schedule: readonly MaintenanceNotice[],
  now: number,
  closed: Closed,
): Due {
  const due: Due = { userId: closed.userId };
  for (const entry of schedule) {
    if (now < entry.startTime || now >= entry.endTime) continue;
    if (Number(entry.type) === 0) {
      due.page = entry;
    } else if (Number(entry.type) === 1) {
      const isClosed = closed.userId === entry.userId && closed.ids.includes(entry.id);
      due.notice = isClosed ? undefined : entry;
      due.userId = entry.userId;
    } else {
      console.warn("Unknown maintenance type:", entry.type);
    }
  }
  return due;
}
