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

/** All the data of the servers. It is held in memory, and starts from the seed. */
export interface World {
  /** The settings with which the app starts when its page loads next. */
  settings: Settings;
  /** How long newly issued tokens last. */
  tokens: { accessSeconds: number; refreshSeconds: number };
  /** The country of the phone's IP address; empty for the one that suits the edition. */
  location: { isoCode: string; name: string };
  /** The newest version in the app store; empty for the version that asks. */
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
  /** One entry for each coupon that a member holds, newest first. */
  coupons: record.MemberCoupon[];
  couponSellers: record.CouponSeller[];
  movements: record.Movement[];
  paymentAccounts: record.PaymentAccount[];
  /** The last one-time code that was sent to a member for a withdrawal. */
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
  /** For each tool, by its identity; the journals likewise. */
  serviceRecords: Record<string, unknown[]>;
  toolJournals: Record<string, record.ToolJournal>;
  serviceCrew: { openId: string; trloUserId: string }[];
  /** The tools whose torque lock an administrator has disabled, with their identities in capitals. */
  lockDisabledTools: { ptId: string }[];
  lockAudits: { ptId: string }[];
  /** Text messages sent to phones, newest last. */
  sms: { to: string; text: string }[];
  /** Social logins that still need a phone number and the code that confirms it. */
  pendingLogins: { nonce: string; openId: string; code: string }[];
  /** The member for each WeChat account. */
  weChatAccounts: { wechatOpenId: string; openId: string }[];
  /** The codes that the desk offers to hold before the camera. */
  codes: typeof testCodes;
  /** The id of the next new record. */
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
