import { chinaHotline } from "#/common/text/maker";
import { launch } from "#/platform/launch";

import { environments } from "./environments";

export const appSettings = {
  currentEnv: environments[launch.env],
  /** The China edition fixes the login's country to China. */
  isChinaApp: launch.edition === "china",
  appName: "Consumer",
  appleAppID: "0000000000",
  androidPackageName: "com.tradeloom.consumer",
  /** For phones in China whose maker has no app market that we know. */
  chinaAppStorePage: `${launch.backend}/identity/app-store`,
  /** The host in the codes of the security labels on some tools, in lower case. */
  securityLabelHost: "labels.tavik.example",
  /** Registered domain of the servers in operation, with its leading dot. */
  apiDomain: ".tavik.example",
};

/** The app's ids at WeChat. A deployment replaces them. */
export const weChatSettings = {
  wxAppId: "wx0000000000000000",
  universalUrl: "https://tradeloom.example/app/",
  membershipProgramId: "gh_000000000000",
};

/** Where members in China ask whether a tool is genuine, and have theirs repaired. */
export const chinaAfterSales = {
  fakeCheckHotline: "400-000-0101",
  fakeCheckPhone: "0571-0000-0102",
  fakeCheckPage: `${launch.backend}/site/anti-fake`,
  chatPage: `${launch.backend}/site/service-chat?accessId=00000000-0000-4000-8000-000000000000&fromUrl=Tavik%E7%94%B5%E5%8A%A8%E5%B7%A5%E5%85%B7&urlTitle=Tavik%E7%94%B5%E5%8A%A8%E5%B7%A5%E5%85%B7`,
  serviceCentre: "Tavik电动工具全国售后服务中心",
  serviceHotline: chinaHotline,
  serviceEmail: "service.cn@tavik.example",
  serviceAddress: "浙江省杭州市样例路100号\nTavik电动工具（中国）有限公司101室",
};
