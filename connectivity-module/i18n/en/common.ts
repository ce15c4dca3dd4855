export const common = { off: "Off", on: "On", reset: "Reset" };
