// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { useSubmission } from "./useSubmission";

test.each([
  ["ends the uploads, and leaves only then", { isSent: false, isEnded: true, leaves: 1 }],
  ["does nothing once the record is being sent", { isSent: true, isEnded: false, leaves: 0 }],
])("back %s, however early it comes", (_name, { isSent, isEnded, leaves }) => {
  const { result } = renderHook(useSubmission);
  const leave = vi.fn<() => void>();
  let given: AbortSignal | undefined;
  // All before the next render.
  act(() => {
    result.current.submit(({ signal, beginSending }) => {
      given = signal;
      if (isSent) beginSending();
      return new Promise(() => undefined);
    });
    result.current.goBack(leave);
  });
  expect(given?.aborted).toBe(isEnded);
  expect(result.current.canCancel).toBe(!isSent);
  expect(leave).not.toHaveBeenCalled();
  act(() => result.current.goBack(leave));
  expect(leave).toHaveBeenCalledTimes(leaves);
});
