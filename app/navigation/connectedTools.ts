import { connectivityPages } from "#/connectivity-module";
import { screen } from "#/foundation/navigation/screens";

/** The smart tools' world: a route of its own, and a tab of the home page. */
export const ConnectedTools = screen(connectivityPages, "ConnectivityNavigator");
