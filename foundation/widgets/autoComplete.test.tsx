// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { memberApi } from "../api/member";
import { AutoComplete } from "./autoComplete";

const register: Record<string, string[][]> = {
  ab: [["ABC Ltd", "Abacus"]],
  xy: [["Xylo"]],
  xylo: [["Xylophon"]],
};
const asked: string[] = [];
let held: (() => void)[] | undefined;

beforeEach(() => {
  vi.useFakeTimers();
  asked.length = 0;
  held = undefined;
  vi.spyOn(memberApi, "getCompanyInfo").mockImplementation(async (text, page) => {
    asked.push(`${text}:${page}`);
    if (held) await new Promise<void>((reply) => held?.push(reply));
    const items = (register[text]?.[page - 1] ?? []).map((name) => ({
      name,
      creditCode: `#${name}`,
    }));
    return { status: 200, headers: new Headers(), data: { data: { result: { items } } } };
  });
});
afterEach(() => {
  vi.useRealTimers();
});

function draw() {
  const calls = {
    setValue: vi.fn<(text: string) => void>(),
    setCompanyInfo: vi.fn<(name: string, creditCode?: string) => void>(),
    closeItem: vi.fn<(show: boolean) => void>(),
    scrollEnabled: vi.fn<(enabled: boolean) => void>(),
  };
  render(<AutoComplete datas={{ id: 1, title: "Company", value: "Old" }} {...calls} />);
  const field = screen.getByLabelText<HTMLTextAreaElement>("Company");
  const type = async (text: string, waitMs = 500) => {
    fireEvent.change(field, { target: { value: text } });
    await act(() => vi.advanceTimersByTimeAsync(waitMs));
  };
  return { ...calls, field, type };
}
const offered = () => screen.queryAllByRole("option").map(({ textContent }) => textContent);

test("a burst of typing asks once, and a chosen name brings its credit code", async () => {
  const { field, type, setCompanyInfo, closeItem, scrollEnabled } = draw();
  expect(field.value).toBe("Old");
  await type("a", 1000);
  await type("abx", 400);
  await type("ab");
  expect(asked).toEqual(["ab:1"]);
  expect(offered()).toEqual(["ABC Ltd", "Abacus"]);
  expect(scrollEnabled.mock.calls).toEqual([[false]]);

  await type("aBc");
  expect(asked).toHaveLength(1);
  fireEvent.click(screen.getByText("ABC Ltd"));
  expect(setCompanyInfo).toHaveBeenCalledWith("ABC Ltd", "#ABC Ltd");
  expect(closeItem).toHaveBeenCalledWith(true);
  expect(field.value).toBe("ABC Ltd");
  expect(offered()).toEqual([]);
  expect(scrollEnabled).toHaveBeenLastCalledWith(true);
});

test("a late reply for an older text does not replace what fits the newer one", async () => {
  const { type } = draw();
  held = [];
  await type("xy");
  await type("xylo");
  expect(asked).toEqual(["xy:1", "xylo:1"]);
  await act(async () => held?.[1]?.());
  expect(offered()).toEqual(["Xylophon"]);
  await act(async () => held?.[0]?.());
  expect(offered()).toEqual(["Xylophon"]);
});

test("an emptied field stays empty and offers nothing", async () => {
  const { field, type, setValue } = draw();
  await type("ab");
  await type("");
  expect(field.value).toBe("");
  expect(setValue).toHaveBeenLastCalledWith("");
  expect(offered()).toEqual([]);
});
