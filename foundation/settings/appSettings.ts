import { launch } from "../../platform/launch";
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
  /** Where the codes of the security labels lead that stick on some tools; in small letters. */
  securityLabelHost: "labels.tavik.example",
  /** Registered domain of the servers in operation, with its leading dot. */
  apiDomain: ".tavik.example",
};

/** How WeChat knows the app. A deployment replaces these ids. */
export const weChatSettings = {
  wxAppId: "wx0000000000000000",
  universalUrl: "https://tradeloom.example/app/",
  membershipProgramId: "gh_000000000000",
};
