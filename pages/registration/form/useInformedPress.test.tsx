// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { useReply } from "#/foundation/api/useReply";

import { useInformedPress } from "./useInformedPress";

test("a press waits for a question that only another one's answer raises", async () => {
  const answers: ((answer: string) => void)[] = [];
  const ask = () => new Promise<string>((answer) => answers.push(answer));
  const register = vi.fn<() => void>();
  const { result } = renderHook(() => {
    const kind = useReply({ about: "3601JK7100", ask });
    const kit = useReply({ about: kind.reply ?? "none yet", ask });
    return useInformedPress([kind, kit], () => register());
  });
  const answer = (at: number, text: string) => act(async () => answers[at]!(text));

  await answer(1, "no kit");
  act(() => result.current.press());
  expect(result.current.awaited).toBeDefined();
  await answer(0, "battery");
  expect(register).not.toHaveBeenCalled();
  await answer(2, "a kit");
  expect(register).toHaveBeenCalledOnce();
  expect(result.current.awaited).toBeUndefined();
});
