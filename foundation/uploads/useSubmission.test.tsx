// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { useSubmission } from "./useSubmission";

test.each([
  ["ends the uploads", false],
  ["no longer ends what is being sent, however early it comes", true],
])("back %s", (_name, isSent) => {
  const { result } = renderHook(useSubmission);
  let given: AbortSignal | undefined;
  const leave = vi.fn<() => void>();
  let send = () => {};
  act(() =>
    result.current.submit(({ signal, beginSending }) => {
      given = signal;
      send = beginSending;
      return new Promise(() => undefined);
    }),
  );
  act(() => {
    if (isSent) send();
    result.current.goBack(leave);
  });
  expect(given?.aborted).toBe(!isSent);
  expect(leave).not.toHaveBeenCalled();
});
