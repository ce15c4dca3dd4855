/** Of the Bluetooth library. It is reported along with tool data. */
export const version = "2.165.0";
