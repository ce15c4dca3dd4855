/** Of this module. The cloud is told it with every call and tool report. */
export const version = "3.7.0";
