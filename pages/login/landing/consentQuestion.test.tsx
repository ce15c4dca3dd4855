// @vitest-environment happy-dom
import { NavigationContainer, StackRouter } from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { stackNavigatorWith } from "#/common/navigation/stackNavigator";
import { OverlayHost } from "#/common/overlays/layers";
import { back } from "#/platform/back";

import { ConsentQuestion } from "./consentQuestion";

const Stack = stackNavigatorWith(StackRouter)();

test("where the app can't close itself, a refusal hides the question until somebody comes back to the app", () => {
  // Without animations a closed layer is gone at once.
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
  const exit = vi.spyOn(back, "exitApp").mockReturnValue(false);
  const onAgree = vi.fn<() => void>();
  render(
    <>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="loginPage">
            {() => <ConsentQuestion onAgree={onAgree} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </>,
  );
  fireEvent.click(screen.getByText("Quit"));
  expect(exit).toHaveBeenCalledOnce();
  expect(screen.queryByText("Quit")).toBeNull();
  expect(onAgree).not.toHaveBeenCalled();
  fireEvent(document, new Event("visibilitychange"));
  expect(screen.getByText("Quit")).toBeTruthy();
});
