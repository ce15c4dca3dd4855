/** Version of this module. The cloud gets it with every call. */
export const version = "3.7.0";
