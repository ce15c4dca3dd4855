import type { Launch } from "#/platform/launch/contract";

import type * as record from "./records";
import { seedCampaigns, seedBanners } from "./seed/campaigns";
import { openingCash, seedPaymentAccounts } from "./seed/cash";
import { seedCountries, seedCustomParameters, seedSystemParameters } from "./seed/countries";
import { seedCoupons, seedCouponSellers } from "./seed/coupons";
import { seedGifts, seedOrders } from "./seed/gifts";
import { seedToolJournals } from "./seed/journals";
import { seedMembers } from "./seed/members";
import {
  seedFullServiceTerms,
  seedMessages,
  seedQuestionnaires,
  seedSurveys,
} from "./seed/messages";
import { seedFullServiceOrders, seedOwnedTools } from "./seed/ownedTools";
import { openingPoints } from "./seed/points";
import { seedServiceRecords } from "./seed/serviceRecords";
import { seedSellers, seedTools, testCodes } from "./seed/tools";

export type Settings = Pick<Launch, "edition" | "env"> & Partial<Pick<Launch, "simulatedTools">>;

/** Everything the servers know. Lives in memory and starts from the seed. */
export interface World {
  /** How the app is started when its page loads next. */
  settings: Settings;
  /** How long the tokens last that are given out next. */
  tokens: { accessSeconds: number; refreshSeconds: number };
  /** Country that the phone's internet address lies in; empty: the one that suits the edition. */
  location: { isoCode: string; name: string };
  /** The newest version in the app store; empty: the one that asks. */
  appVersion: { version: string; forcedUpdate: string };
  members: record.Member[];
  countries: record.Country[];
  parameters: record.SystemParameter[];
  customParameters: record.CustomParameter[];
  maintenance: record.MaintenanceWindow[];
  tools: record.ToolModel[];
  ownedTools: record.OwnedTool[];
  fullServiceOrders: record.FullServiceOrder[];
  fullServiceTerms: record.FullServiceTerms[];
  sellers: record.Seller[];
  campaigns: record.Campaign[];
  banners: record.Banner[];
  /** One for each that a member holds, the newest first. */
  coupons: record.MemberCoupon[];
  couponSellers: record.CouponSeller[];
  movements: record.Movement[];
  paymentAccounts: record.PaymentAccount[];
  /** The one-time code that was last sent to a member for a withdrawal. */
  withdrawalCodes: Record<string, string>;
  gifts: record.Gift[];
  orders: record.GiftOrder[];
  addresses: record.ShippingAddress[];
  messages: record.Message[];
  surveys: record.Survey[];
  questionnaires: record.Questionnaire[];
  files: record.StoredFile[];
  toolReports: record.ToolReport[];
  trackedEvents: unknown[];
  /** Of each tool, by its identity; likewise the journals. */
  serviceRecords: Record<string, unknown[]>;
  toolJournals: Record<string, record.ToolJournal>;
  serviceCrew: { openId: string; trloUserId: string }[];
  /** Tools whose torque lock an administrator has disabled, their identities in capitals. */
  lockDisabledTools: { ptId: string }[];
  lockAudits: { ptId: string }[];
  /** Text messages sent to phones, newest last. */
  sms: { to: string; text: string }[];
  /** Social logins that wait for a phone number and the code that confirms it. */
  pendingLogins: { nonce: string; openId: string; code: string }[];
  /** Which member a WeChat account belongs to. */
  weChatAccounts: { wechatOpenId: string; openId: string }[];
  /** What the desk offers to hold before the camera. */
  codes: typeof testCodes;
  /** The number that the next new record gets. */
  nextId: { value: number };
}

export type Seed = Partial<Omit<World, "settings">>;

export function seededWorld(settings: Settings, seed: Seed = {}): World {
  const now = Date.now();
  const members = seedMembers();
  return {
    settings: { ...settings },
    tokens: { accessSeconds: 3600, refreshSeconds: 30 * 24 * 3600 },
    location: { isoCode: "", name: "" },
    appVersion: { version: "", forcedUpdate: "false" },
    members,
    countries: seedCountries(),
    parameters: seedSystemParameters(),
    customParameters: seedCustomParameters(),
    maintenance: [],
    tools: seedTools(),
    ownedTools: seedOwnedTools(now),
    fullServiceOrders: seedFullServiceOrders(),
    fullServiceTerms: seedFullServiceTerms(),
    sellers: seedSellers(),
    campaigns: seedCampaigns(now),
    banners: seedBanners(),
    coupons: members.flatMap((member) => seedCoupons(member, now)),
    couponSellers: seedCouponSellers(),
    movements: members.flatMap((member) => [
      ...openingPoints(member, now),
      ...openingCash(member, now),
    ]),
    paymentAccounts: seedPaymentAccounts(),
    withdrawalCodes: {},
    gifts: seedGifts(now),
    orders: members.flatMap((member) => seedOrders(member, now)),
    addresses: [],
    messages: members.flatMap((member) => seedMessages(member, now)),
    surveys: seedSurveys(),
    questionnaires: seedQuestionnaires(),
    files: [],
    toolReports: [],
    trackedEvents: [],
    serviceRecords: seedServiceRecords(now),
    toolJournals: seedToolJournals(now),
    serviceCrew: members
      .filter(({ key }) => key === "arjun")
      .map(({ consumer }) => ({ openId: consumer.openId, trloUserId: "crew-1" })),
    lockDisabledTools: [],
    lockAudits: [],
    sms: [],
    pendingLogins: [],
    weChatAccounts: [],
    codes: structuredClone(testCodes),
    nextId: { value: 90_000 },
    ...structuredClone(seed),
  };
}

export const newId = ({ nextId }: World): number => (nextId.value += 1);
