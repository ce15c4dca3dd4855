import { expect, jest, test } from "@jest/globals";
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render } from "@testing-library/react-native";
import type { ComponentType, ContextType } from "react";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";

import { ToolGallery } from "#/connectivity-module/screens/gallery";
import { NewTools } from "#/connectivity-module/screens/overview/add/newTools";
import { ToolRow } from "#/connectivity-module/screens/overview/landing/toolRow";
import { selectConfirmRemoveDevice } from "#/connectivity-module/state/common/selectors";
import { pageActions } from "#/connectivity-module/state/pages";
import { rootReducer } from "#/connectivity-module/state/rootReducer";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { TavikSlider } from "#/connectivity-module/ui/tavikSlider";

test("a phone renders every widget of the tools' pages", () => {
  expect(render(<ToolGallery />).getByText("Digits")).toBeTruthy();
});

test("the phone's slider tells where it is let go, and each step of a screen reader", () => {
  const onValueChange = jest.fn();
  const scale = { value: 2, minimumValue: 0, maximumValue: 4, step: 1 };
  const screen = render(
    <TavikSlider {...scale} minimumText="Low" maximumText="High" onValueChange={onValueChange} />,
  );
  const slider = screen.UNSAFE_getByType("RNCSlider" as unknown as ComponentType);
  const tell = (event: string, value: number) =>
    fireEvent(slider, `onRNCSlider${event}`, { nativeEvent: { value } });

  tell("SlidingStart", 2);
  tell("ValueChange", 4);
  expect(onValueChange).not.toHaveBeenCalled();
  tell("SlidingComplete", 4);
  tell("SlidingStart", 4);
  tell("SlidingComplete", 4);
  tell("ValueChange", 3);
  expect(onValueChange.mock.calls).toEqual([[4], [4], [3]]);
});

test("a phone's screen reader, which takes all swipes, offers to remove a tool", () => {
  const store = createStore(rootReducer);
  const tool = { id: "a", ptId: "a", toolName: "Fennic", eloNumber: "", capabilities: {} };
  const screen = render(
    <NavigationContext value={{} as ContextType<typeof NavigationContext>}>
      <Provider store={store}>
        <ToolRow tool={tool} isNear={false} isOpen={false} onTurn={() => {}} />
      </Provider>
    </NavigationContext>,
  );
  const row = screen.getByRole("button", { name: /^Fennic/ });
  expect(row.props).toHaveProperty("accessibilityActions", [{ name: "remove", label: "Remove" }]);
  fireEvent(row, "accessibilityAction", { nativeEvent: { actionName: "remove" } });
  expect(selectConfirmRemoveDevice(store.getState())).toBe("a");
});

test("a press goes to the new tool on which the finger came down, also if the list was sorted anew since", () => {
  const store = createStore(rootReducer);
  const dispatch = jest.spyOn(store, "dispatch");
  const [drill, saw] = ["Drill", "Saw"].map((toolName) => ({
    id: toolName,
    ptId: toolName,
    toolName,
    eloNumber: "",
    capabilities: {},
  }));
  const sort = (...tools: DeviceRecord[]) =>
    act(() => void store.dispatch(pageActions.sortedScannedDevices(tools)));
  sort(drill!, saw!);
  const screen = render(
    <Provider store={store}>
      <NewTools />
    </Provider>,
  );
  const names = () => screen.getAllByText(/^(Drill|Saw)$/).map(({ props }) => props.children);
  const row = screen.getByRole("button", { name: /^Drill/ });
  const touch = {
    persist() {},
    dispatchConfig: {},
    currentTarget: { measure() {} },
    nativeEvent: {},
  };
  fireEvent(row, "responderGrant", touch);
  sort(saw!, drill!);
  expect(names()).toEqual(["Saw", "Drill"]);
  fireEvent(row, "responderRelease", touch);
  expect(dispatch).toHaveBeenLastCalledWith(expect.objectContaining({ id: "Drill" }));
});
