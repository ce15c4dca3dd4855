// @vitest-environment happy-dom
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { type ContextType, useState } from "react";
import { Text, TextInput } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";

import { back as phoneBack, pressBack } from "#/platform/back";

import { showActionSheet } from "./actionSheet";
import { showAlert } from "./alert";
import {
  closeLayers,
  isDialogOpen,
  OverlayHost,
  QueuedDialog,
  ScreenLayer,
  showLayer,
} from "./layers";
import { Toast } from "./toast";
import { showWheelPicker } from "./wheelPicker";

beforeEach(() => {
  // Without animations a closed layer disappears at once.
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
});
const nothing = () => undefined;

/** Runs a step and all effects and timers that follow from it. */
function done<Result>(step: () => Result): Result {
  const results: Result[] = [];
  act(() => {
    results.push(step());
  });
  return results[0] as Result;
}
const back = () => done(pressBack);

test("the back key goes to the topmost dialog, and skips toasts", () => {
  render(<OverlayHost />);
  const closes = ["first", "second"].map((name) =>
    done(() =>
      showLayer(
        () => <Text>{name}</Text>,
        (close) => close(),
      ),
    ),
  );
  const closeToast = done(() => showLayer(() => <Text>toast</Text>));

  expect(back()).toBe(true);
  expect(screen.queryByText("second")).toBeNull();
  expect(screen.getByText("first")).toBeTruthy();
  done(() => closes[1]?.());
  expect(back()).toBe(true);
  expect(back()).toBe(false);
  expect(screen.getByText("toast")).toBeTruthy();
  done(closeToast);
  expect(screen.queryByText("toast")).toBeNull();
});

test("toasts appear in a live region that was there before them", () => {
  render(<OverlayHost />);
  const region = screen.getByRole("status");
  const close = done(() => showLayer(() => <Text>Saved</Text>));
  expect(screen.getByRole("status")).toBe(region);
  expect(region.textContent).toBe("Saved");
  done(close);
  expect(region.textContent).toBe("");
});

test.each([
  ["its heading", "Cancel", "heading", "Alarm"],
  ["its first words", "\ue644", undefined, "Really delete?"],
] as const)("a dialog is named by %s", (_by, before, role, name) => {
  render(<OverlayHost />);
  const draw = () => (
    <>
      <Text>{before}</Text>
      <Text role={role}>{name}</Text>
    </>
  );
  const close = done(() => showLayer(draw, nothing));
  expect(screen.getByRole("dialog", { name })).toBeTruthy();
  done(close);
});

test("an urgent layer stays on top, and gets the back key before pages that come later", () => {
  render(<OverlayHost />);
  const pressed: string[] = [];
  const open = (name: string, rank?: "urgent") =>
    done(() =>
      showLayer(
        () => <Text>{name}</Text>,
        () => void pressed.push(name),
        rank,
      ),
    );
  const closes = {
    update: open("update", "urgent"),
    question: open("question"),
    maintenance: open("maintenance", "urgent"),
  };
  const removePage = phoneBack.add(() => pressed.push("page") > 0);
  expect(screen.getAllByText(/./).map(({ textContent }) => textContent)).toEqual([
    "question",
    "update",
    "maintenance",
  ]);
  for (const name of ["maintenance", "update", "question"] as const) {
    back();
    done(closes[name]);
  }
  back();
  expect(pressed).toEqual(["maintenance", "update", "question", "page"]);
  removePage();
});

test("a screen's layer is hidden while another screen covers it, and keeps what was typed", () => {
  let focused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => focused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const setFocused = (now: boolean) =>
    done(() => {
      focused = now;
      for (const listener of listeners) listener();
    });
  function Page() {
    const [text, setText] = useState("");
    return (
      <ScreenLayer>
        <TextInput aria-label="field" value={text} onChangeText={setText} />
      </ScreenLayer>
    );
  }
  const page = render(
    <>
      <NavigationContext value={navigation}>
        <Page />
      </NavigationContext>
      <OverlayHost />
    </>,
  );

  fireEvent.change(screen.getByLabelText("field"), { target: { value: "abc" } });
  setFocused(false);
  expect(screen.queryByLabelText("field")).toBeNull();
  expect(back()).toBe(false);
  setFocused(true);
  expect(screen.getByLabelText<HTMLInputElement>("field").value).toBe("abc");
  expect(back()).toBe(true);
  page.rerender(<OverlayHost />);
  expect(screen.queryByLabelText("field")).toBeNull();
});

test("the end of a login takes open questions and toasts along, but no message and nothing of a screen", () => {
  const host = (
    <OverlayHost>
      <ScreenLayer>
        <Text>of a screen</Text>
      </ScreenLayer>
    </OverlayHost>
  );
  render(host);
  const onPress = vi.fn<() => void>();
  const ask = (message: string, rank?: "message") =>
    showAlert({ message, rank, buttons: [{ text: "OK", onPress }] });
  const close = done(() => {
    ask("Delete this address?");
    Toast.info("Saved");
    return ask("Session expired", "message");
  });
  done(closeLayers);
  expect(screen.queryByText("Delete this address?")).toBeNull();
  expect(screen.queryByText("Saved")).toBeNull();
  expect(screen.getByText("Session expired")).toBeTruthy();
  expect(screen.getByText("of a screen")).toBeTruthy();
  expect(onPress).not.toHaveBeenCalled();
  done(close);
});

test("a loading overlay blocks the page at once, and becomes visible only if it lasts", () => {
  vi.useFakeTimers();
  const page = (isWaiting: boolean) => (
    <OverlayHost>
      <ScreenLayer rank="toolLoading" visible={isWaiting}>
        <Text>Writing data</Text>
      </ScreenLayer>
      <Text>page</Text>
    </OverlayHost>
  );
  const { rerender } = render(page(true));
  const covered = () => screen.getByText("page").closest("[inert], [aria-hidden=true]") !== null;
  const opacity = () => screen.getByText("Writing data").parentElement?.style.opacity;
  expect([covered(), opacity()]).toEqual([true, "0"]);
  rerender(page(false));
  expect([covered(), screen.queryByText("Writing data")]).toEqual([false, null]);
  rerender(page(true));
  done(() => vi.advanceTimersByTime(200));
  expect([covered(), opacity()]).toEqual([true, "1"]);
  vi.useRealTimers();
});

test('an action sheet returns the index of the pressed entry, and the back key chooses "cancel"', () => {
  render(<OverlayHost />);
  const onChoose = vi.fn<(index: number) => void>();
  const open = () =>
    done(() =>
      showActionSheet({ options: ["Camera", "Album", "Cancel"], cancelIndex: 2, onChoose }),
    );
  open();
  fireEvent.click(screen.getByText("Album"));
  open();
  back();
  expect(onChoose.mock.calls).toEqual([[1], [2]]);
  expect(screen.queryByText("Album")).toBeNull();
});

test("a tap above a sheet dismisses it, unless it belongs to the double tap that has opened it", () => {
  vi.useFakeTimers();
  render(<OverlayHost />);
  const onChoose = vi.fn<(index: number) => void>();
  done(() => showActionSheet({ options: ["Cancel"], cancelIndex: 0, onChoose }));
  const tapAbove = () =>
    fireEvent.click(screen.getByRole("dialog").querySelector("[aria-hidden=true]")!);
  done(() => vi.advanceTimersByTime(590));
  tapAbove();
  expect(onChoose).not.toHaveBeenCalled();
  done(() => vi.advanceTimersByTime(10));
  tapAbove();
  expect(onChoose).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test("wheels start on a row that exists, and a later column follows the earlier one", () => {
  render(<OverlayHost />);
  const onConfirm = vi.fn<(chosen: number[]) => void>();
  const days = [["Mon", "Tue", "Wed"], ["Sat"]];
  done(() =>
    showWheelPicker({
      title: "Days",
      confirmText: "Confirm",
      cancelText: "Cancel",
      columns: ([week = 0]) => [["Work", "Rest"], days[week] ?? []],
      chosen: [1, 2],
      onConfirm,
    }),
  );
  expect(screen.queryByText("Tue")).toBeNull();
  fireEvent.click(screen.getByText("Confirm"));
  expect(onConfirm).toHaveBeenCalledWith([1, 0]);
});

test("a dialog that fails to render blocks nothing, can be opened again, and lets the next one open", () => {
  vi.spyOn(console, "error").mockReturnValue();
  render(<OverlayHost />);
  let isBroken = true;
  function Content() {
    if (isBroken) throw new Error("broken");
    return <Text>sound</Text>;
  }
  done(() => showLayer(() => <Content />, nothing));
  expect(isDialogOpen()).toBe(false);

  const ended = vi.fn<() => void>();
  const draw = (visible: boolean) => (
    <QueuedDialog onFailure={ended}>
      <ScreenLayer visible={visible}>
        <Content />
      </ScreenLayer>
    </QueuedDialog>
  );
  const page = render(draw(true));
  page.rerender(draw(true));
  expect(isDialogOpen()).toBe(false);
  expect(ended).toHaveBeenCalledOnce();

  isBroken = false;
  page.rerender(draw(false));
  page.rerender(draw(true));
  expect(screen.getByText("sound")).toBeTruthy();
});
