import { afterEach, expect, test, vi } from "vitest";

import { moduleActions } from "./module";
import { rootReducer } from "./rootReducer";
import { needCheckTermsAndConditions, termsActions } from "./termsAndConditions";

afterEach(() => void vi.useRealTimers());

test.each([
  ["never agreed to", undefined, "2026-01-31T12:00:00", true],
  ["just agreed to", "v1.0.2", "2026-01-31T12:00:01", false],
  ["of another version", "v1.0.1", "2026-01-31T12:00:01", true],
  ["agreed to almost three months ago", "v1.0.2", "2026-04-30T11:59:59", false],
  ["agreed to three months ago", "v1.0.2", "2026-04-30T12:00:00", true],
])("terms that were %s", (_case, version, now, isDue) => {
  vi.useFakeTimers({ now: new Date("2026-01-31T12:00:00") });
  const first = rootReducer(undefined, moduleActions.hostInitialized());
  const state = version
    ? rootReducer(first, termsActions.agreeToTermsAndConditions(version))
    : first;
  vi.setSystemTime(new Date(now));
  expect(needCheckTermsAndConditions(state)).toBe(isDue);
});
