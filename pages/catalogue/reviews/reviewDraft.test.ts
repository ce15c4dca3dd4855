import { beforeEach, expect, test, vi } from "vitest";

import { ApiFailure } from "#/foundation/api/http";
import { LoginEndedFailure, memberSession } from "#/foundation/session/memberSession";

import { emptyDraft, lacksComment, reviewSender } from "./reviewDraft";

const called = vi.hoisted(() => vi.fn<(call: string, body: unknown) => Promise<unknown>>());
vi.mock("#/foundation/api/reviews", () => ({
  reviewApi: new Proxy({}, { get: (_, call: string) => (body: unknown) => called(call, body) }),
}));

const reply = (data: unknown) => ({ data: { data } });
const failure = (status: number) => new ApiFailure({ status, headers: new Headers(), data: {} });
const lost = new Error("No answer.");
const saved = reply({ list: [{ pointReward: 10 }, {}, { pointReward: 20 }] });
const reviews = (count: number) => reply({ productRatingDtoList: Array(count).fill({}) });

const [first, second] = ["saveRating", "saveSupplementRating"];
const look = "getCommentDetail";

let answers: unknown[];
beforeEach(() => {
  called.mockReset().mockImplementation(async () => {
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
});

/** Each press until the review is saved, and once more. */
test.each<[string, { rId?: number }, unknown[], string[], (number | "failed")[]]>([
  ["saved at once", {}, [saved], [first], [30, 30]],
  ["saved without points", {}, [reply(null)], [first], [0, 0]],
  [
    "refused, and sent again",
    {},
    [failure(400), reviews(0), saved],
    [first, look, first],
    ["failed", 30],
  ],
  ["written at an earlier visit", {}, [failure(409), reviews(1)], [first, look], ["failed", 0]],
  ["saved, but the reply lost", {}, [lost, reviews(1)], [first, look], ["failed", 0, 0]],
  ["lost itself", {}, [lost, reviews(0), saved], [first, look, first], ["failed", 30]],
  ["unknown there", {}, [failure(504), failure(404), saved], [first, look, first], ["failed", 30]],
  [
    "still unknown at the next press",
    {},
    [lost, lost, reviews(1)],
    [first, look, look],
    ["failed", "failed", 0],
  ],
  [
    "a second one",
    { rId: 7 },
    [lost, reviews(1), reply(null)],
    [second, look, second],
    ["failed", 0],
  ],
  ["a second one, saved", { rId: 7 }, [lost, reviews(2)], [second, look], ["failed", 0]],
])("a review %s", async (_case, more, replies, calls, results) => {
  answers = [...replies];
  const send = reviewSender({ productId: 5, ...more });
  const heard = [];
  for (const _ of results) heard.push(await send(emptyDraft, []).catch(() => "failed"));
  expect(heard).toEqual(results);
  expect(called.mock.calls.map(([call]) => call)).toEqual(calls);
});

test("a review that is sent again is not written by whoever has logged in meanwhile", async () => {
  const send = reviewSender({ productId: 5 });
  answers = [lost];
  await expect(send(emptyDraft, [])).rejects.toBe(lost);
  called.mockImplementationOnce(async () => {
    memberSession.end("loggedOut");
    return reviews(0);
  });
  await expect(send(emptyDraft, [])).rejects.toThrow(LoginEndedFailure);
  expect(called.mock.calls.map(([call]) => call)).toEqual([first, look]);
});

test.each([
  [5, "", false],
  [4, "", true],
  [4, " ", false],
  [1, "x", false],
])("%i stars with the comment “%s”", (stars, comment, lacks) => {
  expect(lacksComment({ ...emptyDraft, stars, comment })).toBe(lacks);
});
