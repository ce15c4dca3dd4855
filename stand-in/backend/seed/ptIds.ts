import { PTID, type ToolIdentity } from "#/connectivity-module/vocabulary/toolIdentity";

/** By what the tools' cloud knows a tool. */
export const ptIdOf = (identity: ToolIdentity): string => PTID.decode(PTID.encode(identity)).text;
