import { memberApi } from "../api/member";
import type { MembershipInfo } from "../store/records";

/** Balances and grade of a member in a country with membership levels. */
export async function loadMembership(memberId: number): Promise<MembershipInfo> {
  const { data } = (await memberApi.getMemberInfos(memberId)).data;
  return {
    points: data?.assetList?.[1]?.score,
    ambrilPoints: data?.assetList?.[2]?.score,
    gradeName: data?.grade?.name,
    membershipLevel: data?.grade?.level,
  };
}
