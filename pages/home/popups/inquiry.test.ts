import { expect, test, vi } from "vitest";

import { createInquiry } from "./inquiry";

/** Back-end calls whose answers the test gives when it wants. */
function calls<Answer>() {
  const answers: ((answer: Answer) => void)[] = [];
  const call = () => new Promise<Answer>((resolve) => answers.push(resolve));
  return { answers, call };
}

test("a question is not asked again by an answer from before the member's reply", async () => {
  const questions = calls<string>();
  const replies = calls<void>();
  const offer = vi.fn<(question: string) => void>();
  const inquiry = createInquiry(questions.call, offer);

  const early = inquiry.ask();
  await vi.waitFor(() => expect(questions.answers).toHaveLength(1));
  void inquiry.replyWith(replies.call());
  questions.answers[0]!("first");
  await early;
  expect(offer).not.toHaveBeenCalled();

  // The back end must know the reply before it is asked what comes next.
  const next = inquiry.ask();
  await Promise.resolve();
  expect(questions.answers).toHaveLength(1);
  replies.answers[0]!();
  await vi.waitFor(() => expect(questions.answers).toHaveLength(2));
  questions.answers[1]!("second");
  await next;
  expect(offer.mock.calls).toEqual([["second"]]);
});
