// @vitest-environment happy-dom
import { NavigationContainer, StackRouter } from "@react-navigation/native";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { stackNavigatorWith } from "#/common/navigation/stackNavigator";
import { OverlayHost } from "#/common/overlays/layers";

import { eloNumbers } from "../catalogue/products";
import { host } from "../host/host";
import { commonActions } from "../state/common/common";
import { scanActions } from "../state/scan";
import { deviceActions } from "../state/tool/deviceActions";
import { navigation } from "./navigation";
import { ConnectivityNavigator } from "./navigator";
import { connectivityStore } from "./store";

vi.mock("../screens/overview/help/helpCenterPage", () => ({
  default() {
    throw new Error("broken");
  },
}));

const LoginPage = () => null;
const Host = stackNavigatorWith(StackRouter)();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // With reduced motion a closed layer disappears at once.
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const go = (step: () => void) =>
  act(async () => {
    step();
    await vi.dynamicImportSettled();
  });

async function openModule() {
  await go(() => {
    render(
      <>
        <NavigationContainer
          ref={(navigator) => {
            host.navigator = navigator ?? undefined;
          }}
        >
          <Host.Navigator>
            <Host.Screen name="webviewPage" component={LoginPage} />
            <Host.Screen name="connectivity" component={ConnectivityNavigator} />
          </Host.Navigator>
        </NavigationContainer>
        <OverlayHost />
      </>,
    );
  });
  await go(() => navigation.openHostPage("connectivity", { allowLogin: true }));
}

test("messages show once, over the page in front, and pages that are open are gone back to", async () => {
  const { dispatch } = connectivityStore;
  const ended = vi.fn<() => void>();
  dispatch(
    scanActions.scanDevicesFoundDevice({
      id: "a",
      ptId: "a",
      toolName: "Hammer",
      eloNumber: eloNumbers.selvane,
      category: "DEMOLITION_HAMMER",
      coinLow: false,
      capabilities: {},
    }),
  );
  await openModule();
  await go(() => navigation.navigate("addToolsPage"));
  await go(() => navigation.navigate("toolDetailsPage", { id: "a" }));
  expect(navigation.getCurrent()).toMatchObject({
    name: "toolDetailsPage",
    params: { id: "a", allowLogin: true },
  });
  const banner = { message: "Saved", type: "success", timeout: 3000 } as const;
  act(() => {
    dispatch(commonActions.displayMessageBanner({ ...banner, onAnimationEnd: ended }));
    dispatch(commonActions.displayMessageModal({ title: "No network" }, true));
  });
  expect(screen.getAllByText("Saved")).toHaveLength(1);
  expect(screen.getAllByRole("dialog")).toHaveLength(1);
  fireEvent.click(screen.getByText("OK"));
  act(() => void vi.advanceTimersByTime(3000));
  expect(ended).toHaveBeenCalledOnce();
  expect(screen.queryByText("Saved")).toBeNull();
  expect(screen.queryByRole("dialog")).toBeNull();

  await go(() => navigation.navigate("landingPage"));
  expect(host.navigator?.getRootState()?.routes[1]?.state?.routes).toHaveLength(1);
  await go(() => navigation.popToTop());
  expect(navigation.getCurrent()).toMatchObject({ name: "landingPage" });
  act(() => void dispatch(commonActions.displayLoadingModal("modal.loading.reading")));
  expect(screen.getAllByText("Reading data")).toHaveLength(1);
  await go(() => navigation.openHostPage("webviewPage", { tab: "2" }));
  expect(navigation.getCurrent()).toMatchObject({ name: "webviewPage", params: { tab: "2" } });
  // The module stays mounted below the host's page, but must not show its messages there.
  expect(screen.queryByText("Reading data")).toBeNull();
});

test("lost tools of one name are told apart by their serial numbers", async () => {
  const { dispatch } = connectivityStore;
  await openModule();
  act(() => {
    dispatch(commonActions.bleAdapterStateChanged("PoweredOn"));
    for (const [id, toolName] of [
      ["631000019", "Hammer"],
      ["631000020", "Hammer"],
      ["412000007", "Grinder"],
    ] as const) {
      dispatch(
        scanActions.scanDevicesFoundDevice({
          id,
          ptId: id,
          serialNumber: id,
          toolName,
          eloNumber: eloNumbers.selvane,
          category: "DEMOLITION_HAMMER",
          coinLow: false,
          capabilities: {},
        }),
      );
      dispatch(deviceActions.linkLost({ id })());
    }
  });
  expect(screen.getByText("Hammer (631000019), Hammer (631000020), Grinder")).toBeTruthy();
  fireEvent.click(screen.getByText("OK"));
});

test("the host's page stands in for one that can't be drawn, and messages and other pages go on", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  host.options = {
    I18n: { locale: "en", translations: {} },
    failedPage: () => <Text>failed</Text>,
  };
  await openModule();
  await go(() => navigation.navigate("helpCenterPage"));
  expect(screen.getByText("failed")).toBeTruthy();
  const { displayMessageModal } = commonActions;
  act(() => void connectivityStore.dispatch(displayMessageModal({ title: "No network" }, true)));
  fireEvent.click(screen.getByText("OK"));
  await go(() => navigation.goBack());
  expect(screen.queryByText("failed")).toBeNull();
  expect(navigation.getCurrent()).toMatchObject({ name: "landingPage" });
});
