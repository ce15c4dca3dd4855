// @vitest-environment happy-dom
import { act, render, screen } from "@testing-library/react";
import { Suspense } from "react";
import { expect, test, vi } from "vitest";

import { lazyPage, preloadWhenIdle } from "./lazyPage";

test("pages load ahead one after the other, and a page that is opened loads at once", async () => {
  vi.useFakeTimers();
  const asked: string[] = [];
  const answers = new Map<string, (page: Promise<() => string>) => void>();
  const page = (name: string) =>
    lazyPage(async () => {
      asked.push(name);
      return { default: await new Promise<() => string>((resolve) => answers.set(name, resolve)) };
    });
  const answer = (name: string, brought = Promise.resolve(() => name)) =>
    act(async () => {
      answers.get(name)?.(brought);
      await vi.runAllTimersAsync();
    });

  const Opened = page("opened");
  preloadWhenIdle([page("first"), page("broken"), Opened, page("last")]);
  await vi.runAllTimersAsync();
  expect(asked).toEqual(["first"]);
  render(
    <Suspense>
      <Opened />
    </Suspense>,
  );
  expect(asked).toEqual(["first", "opened"]);
  await answer("opened");
  expect(screen.getByText("opened")).toBeTruthy();

  await answer("first");
  expect(asked.at(-1)).toBe("broken");
  await answer("broken", Promise.reject(new Error("It does not load.")));
  expect(asked).toEqual(["first", "opened", "broken", "last"]);

  vi.useRealTimers();
});
