import { createStackNavigator } from "@react-navigation/stack";
import { Suspense } from "react";
import { View } from "react-native";

import { connectivityRoutes } from "./routes";

const Stack = createStackNavigator();

/** The module's own pages, shown as a route of the app and as a tab of its home page. */
export function ConnectivityNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Suspense fallback={<View />}>{children}</Suspense>}
    >
      {Object.entries(connectivityRoutes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
