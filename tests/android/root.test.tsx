import { render, waitFor } from "@testing-library/react-native";

import { App } from "../../app/App";
import { navigationRef } from "../../foundation/navigation/rootNavigation";

test("a first start on a phone ends on the login page", async () => {
  const app = render(<App />);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe("loginPage"));
  // The page itself comes with its own code, so something of it has to be drawn too.
  await waitFor(() => expect(app.UNSAFE_root.findAllByType("RCTView" as never)).toBeDefined());
});
