import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { createPopupQueue, type Popup } from "./popupQueue";

const popups = {
  appUpdate: { kind: "appUpdate", isForced: false },
  terms: { kind: "terms", terms: true, privacy: false },
  rewards: { kind: "rewards", outcomes: [] },
  nps: { kind: "nps", questionnaires: [] },
  rating: { kind: "rating" },
  emailReminder: { kind: "emailReminder" },
} satisfies Record<string, Popup>;
const fullService = (id: number): Popup => ({
  kind: "fullServiceTerms",
  terms: { acceptanceIds: [id], content: "" },
});
const survey = (surveyId: number): Popup => ({ kind: "survey", survey: { surveyId } });

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** A released queue, and every pop-up that it opens. */
function released(...offered: Popup[]) {
  const queue = createPopupQueue();
  for (const popup of offered) queue.offer(popup);
  const opened: Popup[] = [];
  queue.watch(() => {
    const popup = queue.open();
    if (popup) opened.push(popup);
  });
  queue.release();
  return { queue, opened };
}

function finishAll({ queue }: ReturnType<typeof released>) {
  while (queue.open()) {
    queue.finish();
    vi.advanceTimersByTime(500);
  }
}

test("an update and all terms go first, the others as they came", () => {
  const { appUpdate, terms, rewards, nps, emailReminder } = popups;
  const [one, other] = [fullService(1), fullService(2)];
  const home = released(emailReminder, one, nps, appUpdate, other, rewards, terms, one);
  finishAll(home);
  expect(home.opened).toEqual([appUpdate, terms, one, other, emailReminder, nps, rewards]);
});

test("nothing opens before the release, and then one at a time, half a second apart", () => {
  const queue = createPopupQueue();
  queue.offer(popups.nps);
  queue.offer(popups.rating);
  expect(queue.open()).toBeUndefined();
  queue.release();
  expect(queue.open()).toBe(popups.nps);
  queue.finish();
  // A second press while the pop-up fades out must not cost the next one its turn.
  queue.finish();
  vi.advanceTimersByTime(499);
  queue.finish();
  expect(queue.open()).toBeUndefined();
  vi.advanceTimersByTime(1);
  expect(queue.open()).toBe(popups.rating);
  vi.advanceTimersByTime(5000);
  expect(queue.open()).toBe(popups.rating);
});

test("the next pop-up waits until the member is back from the page that the last one opened", () => {
  const { queue } = released(popups.emailReminder, popups.rating);
  queue.comeBack();
  expect(queue.open()).toBe(popups.emailReminder);
  queue.leave();
  vi.advanceTimersByTime(60_000);
  expect(queue.open()).toBeUndefined();
  queue.comeBack();
  queue.comeBack();
  vi.advanceTimersByTime(500);
  expect(queue.open()).toBe(popups.rating);
});

test("a pop-up that is waiting or open isn't taken twice, but each survey has its turn", () => {
  const home = released(popups.nps, survey(1), survey(2), popups.nps, survey(2));
  home.queue.offer(popups.nps);
  finishAll(home);
  home.queue.offer(popups.nps);
  expect(home.opened).toEqual([popups.nps, survey(1), survey(2), popups.nps]);
});
