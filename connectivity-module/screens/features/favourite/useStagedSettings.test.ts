// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";

import { useStagedSettings } from "./useStagedSettings";

const speed = "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED";
const softStart = "POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME";

test("what the tool reports takes the place of one choice and leaves the others", () => {
  const { result, rerender } = renderHook(useStagedSettings, {
    initialProps: { [speed]: 100, [softStart]: 10 },
  });
  act(() => result.current.choose({ [speed]: 85 }));
  act(() => result.current.choose({ [softStart]: 50 }));
  expect(result.current.changes).toEqual({ [speed]: 85, [softStart]: 50 });

  rerender({ [speed]: 70, [softStart]: 10 });
  expect(result.current.settings).toEqual({ [speed]: 70, [softStart]: 50 });
  expect(result.current.changes).toEqual({ [softStart]: 50 });

  act(() => result.current.choose({ [softStart]: 10 }));
  expect(result.current.changes).toEqual({});
});
