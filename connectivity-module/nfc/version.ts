/** The version of the NFC library. It is reported along with tool data. */
export const version = "1.7.3";
