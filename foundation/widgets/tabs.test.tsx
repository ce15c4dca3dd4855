// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { Text, TextInput } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";
import { pressBack } from "#/platform/back";

import { DrawerTabs } from "./drawerTabs";
import { TabPages } from "./topTabs";

beforeEach(() => {
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
});

const tabs = [
  { name: "drills", text: "Drills" },
  { name: "saws", text: "Saws" },
];
const tab = (name: string) => screen.getByRole("tab", { name });

test("a tab's page is first drawn when it is chosen, and keeps what was typed", () => {
  render(
    <TabPages tabs={tabs}>
      {(name, isShown) => (
        <>
          <TextInput accessibilityLabel={name} />
          <Text>{`${name} ${isShown ? "shown" : "hidden"}`}</Text>
        </>
      )}
    </TabPages>,
  );
  expect(screen.queryByLabelText("saws")).toBeNull();
  fireEvent.change(screen.getByLabelText("drills"), { target: { value: "cordless" } });
  fireEvent.click(tab("Saws"));
  expect(tab("Saws").getAttribute("aria-selected")).toBe("true");
  expect(screen.getByText("drills hidden")).toBeTruthy();
  fireEvent.click(tab("Drills"));
  expect(screen.getByLabelText<HTMLInputElement>("drills").value).toBe("cordless");
  expect(screen.getByText("saws hidden")).toBeTruthy();
});

test("the bar tells of another kind only, the drawer of each that is pressed", () => {
  const onChoose = vi.fn<(name: string) => void>();
  function Page() {
    const [searched, setSearched] = useState("");
    const search = searched ? { text: searched, onClear: () => setSearched("") } : undefined;
    return (
      <>
        <DrawerTabs tabs={tabs} chosen="drills" onChoose={onChoose} search={search} />
        <Text onPress={() => setSearched("angle")}>find</Text>
        <OverlayHost />
      </>
    );
  }
  render(<Page />);
  const openDrawer = () => fireEvent.click(screen.getByRole("button", { name: "More" }));
  fireEvent.click(tab("Drills"));
  fireEvent.click(tab("Saws"));
  openDrawer();
  fireEvent.click(screen.getByRole("radio", { name: "Drills" }));
  expect(onChoose.mock.calls).toEqual([["saws"], ["drills"]]);
  expect(screen.queryByRole("radio")).toBeNull();

  openDrawer();
  act(() => void pressBack());
  expect(screen.queryByRole("radio")).toBeNull();

  fireEvent.click(screen.getByText("find"));
  expect(screen.getAllByRole("tab").map(({ textContent }) => textContent)).toEqual(["angle"]);
  fireEvent.click(screen.getByRole("button", { name: "Cancel" }));
  expect(screen.getAllByRole("tab")).toHaveLength(2);
});
