import { StackRouter } from "@react-navigation/native";
import { Suspense } from "react";
import { View } from "react-native";

import { pageOptions, stackNavigatorWith } from "../../common/navigation/stackNavigator";
import { connectivityRoutes } from "./routes";

const Stack = stackNavigatorWith(StackRouter)();

/** The module's own pages, shown as a route of the app and as a tab of its home page. */
export function ConnectivityNavigator() {
  return (
    <Stack.Navigator
      screenOptions={pageOptions}
      screenLayout={({ children }) => <Suspense fallback={<View />}>{children}</Suspense>}
    >
      {Object.entries(connectivityRoutes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
