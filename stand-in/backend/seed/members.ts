import type { Member } from "../world";

export const seedMembers = (): Member[] => [];
