import type { Launch } from "../../platform/launch/contract";
import { seedMembers } from "./seed/members";

export type Settings = Pick<Launch, "edition" | "env">;

/** The member record that the app keeps and sends back; the servers may add what they like. */
export interface Consumer extends Record<string, unknown> {
  id: number;
  openId: string;
  country: string;
  tags: string;
  name: string;
  cellphone: string;
  email: string;
  emailBnding: boolean;
  consumerTypeId: number;
  consumerTypeDes: string;
}

export interface Member {
  /** The name that tests call the member by. */
  key: string;
  consumer: Consumer;
  /** Country of the phone number. */
  phoneCountry: string;
}

/** Everything the servers know. Lives in memory and starts from the seed. */
export interface World {
  /** How the app is started when its page loads next. */
  settings: Settings;
  tokens: { accessSeconds: number; refreshSeconds: number };
  members: Member[];
}

export type Seed = Partial<Omit<World, "settings">>;

export function seededWorld(settings: Settings, seed: Seed = {}): World {
  return {
    settings,
    tokens: { accessSeconds: 3600, refreshSeconds: 30 * 24 * 3600 },
    members: seedMembers(),
    ...structuredClone(seed),
  };
}
