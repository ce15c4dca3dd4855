import { SafeAreaInsetsContext, SafeAreaView } from "react-native-safe-area-context";

import type { ClearOfBarsProps } from "./contract";

/** Report no insets: otherwise pages and tabs would leave room for the bars a second time. */
const noBars = { top: 0, right: 0, bottom: 0, left: 0 };

export const ClearOfBars = ({ children }: ClearOfBarsProps) => (
  <SafeAreaView style={{ flex: 1 }}>
    <SafeAreaInsetsContext value={noBars}>{children}</SafeAreaInsetsContext>
  </SafeAreaView>
);
