/** Version of the Bluetooth library. The cloud gets it along with tool data. */
export const version = "2.165.0";
