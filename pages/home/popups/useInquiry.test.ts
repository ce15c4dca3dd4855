// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { useInquiry } from "./useInquiry";

/** Back-end calls whose answers the test gives when it wants. */
function calls<Answer>() {
  const answers: ((answer: Answer) => void)[] = [];
  return {
    answers,
    call: () => new Promise<Answer>((resolve) => answers.push(resolve)),
    answer: (at: number, answer: Answer) => act(async () => answers[at]!(answer)),
  };
}

test("an answer from before the member's reply doesn't bring up the question again", async () => {
  const questions = calls<string>();
  const replies = calls<void>();
  const offer = vi.fn<(question: string) => void>();
  const { result } = renderHook(() => useInquiry(questions.call, offer));
  await vi.waitFor(() => expect(questions.answers).toHaveLength(1), 30_000);

  act(() => void result.current.replyWith(replies.call()));
  await questions.answer(0, "first");
  expect(offer).not.toHaveBeenCalled();

  // The back end must know the reply before it is asked what comes next.
  await act(async () => result.current.askAgain());
  expect(questions.answers).toHaveLength(1);
  await replies.answer(0, undefined);
  expect(questions.answers).toHaveLength(2);
  await questions.answer(1, "second");
  expect(offer.mock.calls).toEqual([["second", "member"]]);
});
