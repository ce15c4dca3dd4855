import { PTID, type ToolIdentity } from "#/connectivity-module/vocabulary/toolIdentity";

/** The id that the tools' cloud uses for a tool. */
export const ptIdOf = (identity: ToolIdentity): string => PTID.decode(PTID.encode(identity)).text;
