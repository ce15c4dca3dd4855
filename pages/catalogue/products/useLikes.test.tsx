// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";

import { type ReviewItem, reviewApi } from "#/foundation/api/reviews";
import { memberSession } from "#/foundation/session/memberSession";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { useLikes } from "./useLikes";

test("a like that is given once more is not that of whoever has logged in meanwhile", async () => {
  vi.spyOn(console, "log").mockReturnValue();
  vi.useFakeTimers();
  const logIn = (id: number) => {
    memberSession.begin({ accessToken: "access", refreshToken: "refresh" }, id);
    mainStore.dispatch(appActions.setConsumerInfo({ id, country: "MY" } as ConsumerInfo));
  };
  logIn(1);
  const send = vi.spyOn(reviewApi, "addPraiseNumAndHistory").mockRejectedValue(new Error("lost"));
  const entry = { id: 5, isPraise: false } as ReviewItem;
  const reload = vi.fn<() => Promise<ReviewItem>>(async () => {
    logIn(2);
    return entry;
  });
  const { result } = renderHook(() => useLikes({ reload, onChange: () => undefined }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={mainStore}>{children}</Provider>
    ),
  });
  for (const _press of [1, 2]) {
    await act(async () => result.current(entry));
    // Sooner, a press would count as the second tap of a double tap.
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect(reload).toHaveBeenCalledOnce();
  expect(send).toHaveBeenCalledOnce();
});
