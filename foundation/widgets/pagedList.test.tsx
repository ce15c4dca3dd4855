// @vitest-environment happy-dom
import { fireEvent, render } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";

import { PagedList } from "./pagedList";

const nothing = () => undefined;
const pages = {
  rows: [],
  isLoading: false,
  underWay: undefined,
  isKnown: true,
  failure: undefined,
  tryAgain: nothing,
  isAtEnd: false,
  refresh: nothing,
  loadNext: nothing,
};

test("that a list is empty is written where screen readers have been listening", () => {
  const draw = (isKnown: boolean, data: string[] = []) => (
    <PagedList data={data} renderItem={() => null} pages={{ ...pages, isKnown }} />
  );
  const { container, rerender } = render(draw(false));
  const region = container.querySelector("[aria-live=polite]");
  expect(region?.textContent).toBe("");
  rerender(draw(true));
  expect(region?.textContent).toBe("No results");
  rerender(draw(true, ["found"]));
  expect(region?.textContent).toBe("");
  rerender(draw(true));
  expect(container.querySelector("[aria-live=polite]")).toBe(region);
  expect(region?.textContent).toBe("No results");
});

test("the next page is asked for when somebody scrolls down to the end, and not again on the spot", () => {
  const loadNext = vi.fn<() => void>();
  const draw = (length: number) => {
    const rows = Array.from({ length }, (_, id) => ({ id }));
    return (
      <PagedList
        testID="list"
        data={rows}
        renderItem={({ item }) => <Text>{item.id}</Text>}
        pages={{ ...pages, rows, loadNext }}
      />
    );
  };
  const { getByTestId, rerender } = render(draw(20));
  const list = getByTestId("list");
  Object.defineProperties(list, {
    offsetHeight: { value: 600 },
    scrollHeight: { value: 2000 },
  });
  // The list hears of a movement every 16 ms at most.
  vi.useFakeTimers();
  const asksAt = (scrollTop: number) => {
    loadNext.mockClear();
    vi.advanceTimersByTime(1000);
    list.scrollTop = scrollTop;
    fireEvent.scroll(list);
    vi.advanceTimersByTime(1000);
    return loadNext.mock.calls.length;
  };

  expect(asksAt(500)).toBe(0);
  expect(asksAt(1200)).toBe(1);
  // Nothing new has come, whether it failed or there was nothing.
  expect(asksAt(1390)).toBe(0);
  expect(asksAt(1300)).toBe(0);
  expect(asksAt(1390)).toBe(1);
  rerender(draw(21));
  expect(asksAt(1391)).toBe(1);
  // Pulled beyond its end, it comes back by itself.
  expect([1450, 1410, 1430].map(asksAt)).toEqual([0, 0, 0]);
});
