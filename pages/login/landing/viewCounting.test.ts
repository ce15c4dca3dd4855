import { expect, test, vi } from "vitest";

import { onTrackView } from "#/foundation/analytics/tealium";
import { appState } from "#/platform/appState";
import type { AppStateName } from "#/platform/appState/contract";
import { tracking } from "#/platform/tracking";

import { countViews } from "./viewCounting";

vi.mock("#/foundation/analytics/tealium", () => ({ onTrackView: vi.fn<() => void>() }));

test("a return to the login page counts as soon as its visitor allows it, even if they take their time", () => {
  let become = (_state: AppStateName) => {};
  vi.spyOn(appState, "watch").mockImplementation((changed) => {
    become = changed;
    return () => {};
  });
  const questions: { answer: (isAllowed: boolean) => void; isOpen: boolean }[] = [];
  vi.spyOn(tracking, "ask").mockImplementation((answer) => {
    const question = { answer, isOpen: true };
    questions.push(question);
    return () => void (question.isOpen = false);
  });
  const views = () => vi.mocked(onTrackView).mock.calls.length;

  const end = countViews();
  questions.at(-1)?.answer(true);
  expect(views()).toBe(0);
  become("background");
  expect(views()).toBe(1);
  become("active");
  expect(views()).toBe(1);
  questions.at(-1)?.answer(true);
  expect(views()).toBe(2);
  become("active");
  questions.at(-1)?.answer(false);
  expect(views()).toBe(2);
  end();
  expect(questions.map(({ isOpen }) => isOpen)).toEqual([false, false, false]);
});
