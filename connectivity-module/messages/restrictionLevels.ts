import type { RestrictionLevel } from "../vocabulary/capabilityValues";
import { names } from "./fields";
import { sts } from "./wire";

export const restrictionLevels = names<RestrictionLevel, sts.Sts_RestrictionLevel_t>({
  HIGH: sts.Sts_RestrictionLevel_t.RESTRICTION_LEVEL_HIGH,
  MEDIUM: sts.Sts_RestrictionLevel_t.RESTRICTION_LEVEL_MEDIUM,
  LOW: sts.Sts_RestrictionLevel_t.RESTRICTION_LEVEL_LOW,
});
