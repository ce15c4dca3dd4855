import { expect, test } from "vitest";

import type { ModuleAction } from "../rootState";
import { deviceActions } from "../tool/deviceActions";
import { commonActions } from "./common";
import { commonReducer } from "./commonReducer";

const after = (...actions: ModuleAction[]) =>
  actions.reduce(commonReducer, commonReducer(undefined, commonActions.leaveConnectivity()));

const {
  clickDeviceMenu,
  displayMessageModal,
  processModalMessage,
  clearMessageModal,
  displayMessageBanner,
  setRoute,
} = commonActions;

test("of the dialogs that wait the last one shows next, and a pressing one covers the first", () => {
  const [a, b, c, pressing] = ["A", "B", "C", "!"].map((title) => ({ title }));
  const queued = [a, b, c].map((modal) => displayMessageModal(modal!));
  const next = [clearMessageModal(), processModalMessage()];
  const shown = (...more: ModuleAction[]) =>
    after(...queued, processModalMessage(), ...more).messageModal;
  expect(shown(processModalMessage())).toBe(c);
  expect(shown(...next)).toBe(b);
  expect(shown(displayMessageModal(pressing!, true))).toBe(pressing);
  expect(shown(displayMessageModal(pressing!, true), ...next)).toBe(c);
  expect(shown(...next, ...next, ...next)).toBeUndefined();
});

test("a menu closes at a second press, with its tool's link, and on another page with the banner", () => {
  const banner = displayMessageBanner({ message: "Saved", type: "success" });
  expect(after(clickDeviceMenu("a"), clickDeviceMenu("b")).openedMenuDeviceId).toBe("b");
  expect(after(clickDeviceMenu("a"), clickDeviceMenu("a")).openedMenuDeviceId).toBeUndefined();
  const lost = (id: string) => deviceActions.disconnectedFromDevice({ id })("AUTO");
  expect(after(clickDeviceMenu("a"), lost("b")).openedMenuDeviceId).toBe("a");
  expect(after(clickDeviceMenu("a"), lost("a")).openedMenuDeviceId).toBeUndefined();
  expect(after(clickDeviceMenu("a"), banner, setRoute("toolDetailsPage", false))).toMatchObject({
    openedMenuDeviceId: "a",
    messageBanner: { message: "Saved" },
  });
  expect(after(clickDeviceMenu("a"), banner, setRoute("addToolsPage", true))).toMatchObject({
    openedMenuDeviceId: undefined,
    messageBanner: undefined,
    lastRoute: "addToolsPage",
  });
});

test("who comes from the login page counts as a visitor until they leave", () => {
  const { enterConnectivity, leaveConnectivity } = commonActions;
  expect(after(enterConnectivity(true)).allowLogin).toBe(true);
  expect(after(enterConnectivity(true), leaveConnectivity()).allowLogin).toBeUndefined();
});

test.each([
  ["PoweredOn", true],
  ["Unauthorized", true],
  ["Resetting", false],
  ["Unknown", false],
  ["PoweredOff", false],
] as const)("Bluetooth that is %s", (state, isOn) => {
  const before = commonActions.checkBluetoothAvailabilityResult(!isOn);
  expect(after(before, commonActions.bleAdapterStateChanged(state)).isBLEAdapterOn).toBe(isOn);
});
