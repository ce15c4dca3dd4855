import { type Envelope, get } from "./http";
import { path } from "./path";

export interface MaintenanceNotice {
  id: number | string;
  type?: number | string;
  title?: string;
  content?: string;
  /** In milliseconds since 1970. */
  startTime: number;
  endTime: number;
  userId: number | string;
}

export const availabilityApi = {
  getAppPublishVersion: (platformKey: string, installed: string) =>
    get<{ version?: string; forcedUpdate?: string }>(
      path`/masterdata-service/version/latest/${platformKey}/${installed}/os`,
      { mayBeEmpty: true },
    ),

  getMasterDataAction: (terminal: "USER_APP") =>
    get<MaintenanceNotice[]>("/masterdata-service/maintenance/screen/parameter/available", {
      params: { terminal },
    }),

  getScreenisWithdraw: (noticeId: number | string) =>
    get<Envelope<boolean>>(
      path`/masterdata-service/maintenance/screen/parameter/isWithdraw/${noticeId}`,
    ),
};
