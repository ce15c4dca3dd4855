// @vitest-environment happy-dom
import { NavigationContainer, StackRouter } from "@react-navigation/native";
import { render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";

import { stackNavigatorWith } from "#/common/navigation/stackNavigator";
import { OverlayHost } from "#/common/overlays/layers";
import { memberSession } from "#/foundation/session/memberSession";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { StartupPopups } from "./startupPopups";

vi.mock("./versionAndTerms", () => ({
  checkVersionAndTerms: async (queue: { offer: (popup: object) => void }) =>
    queue.offer({ kind: "appUpdate", isForced: false }),
}));

const Stack = stackNavigatorWith(StackRouter)();

/** The first pop-up of a new home page. Behind a new version, members in Brazil are reminded of their e-mail address. */
async function firstPopup(id: number): Promise<string> {
  const member = { id, country: "BR" } as ConsumerInfo;
  const page = render(
    <Provider store={mainStore}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="HomePage">{() => <StartupPopups member={member} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </Provider>,
  );
  const popup = await screen.findByRole("dialog", {}, { timeout: 30_000 });
  const text = popup.textContent;
  page.unmount();
  return text;
}

test("a new version is offered on the first home page after a start and after each login", async () => {
  vi.spyOn(globalThis, "fetch").mockRejectedValue(new Error("No network"));
  for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockReturnValue();
  const logIn = (id: number) =>
    memberSession.begin({ accessToken: "access", refreshToken: "refresh" }, id);

  expect(await firstPopup(1)).toContain("new version");
  expect(await firstPopup(1)).toContain("email");
  memberSession.end("loggedOut");
  logIn(1);
  expect(await firstPopup(1)).toContain("new version");
  // The same member logs in once more after a look at an account page.
  logIn(1);
  expect(await firstPopup(1)).toContain("email");
});
