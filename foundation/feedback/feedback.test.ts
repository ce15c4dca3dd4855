import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { I18n } from "../text/I18n";
import { preventDoubleClick } from "./clickGuard";
import { dynamicToastInfo } from "./toast";

const showToast = vi.hoisted(() => vi.fn<() => void>());
vi.mock("#/common/overlays/toast", () => ({ Toast: { info: showToast } }));

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ["en", "Coming  Soon!", 2],
  ["pt", "one two three four five six seven eight nine ten", 3.5],
  ["zh", "敬请期待", 0.5],
])("a toast in %s stays long enough to read %j", (locale, text, seconds) => {
  I18n.locale = locale;
  dynamicToastInfo(text, 0.5);
  expect(showToast).toHaveBeenLastCalledWith(text, expect.objectContaining({ seconds }));
});

test("a second press is ignored for 600 ms, wherever it is", () => {
  const press = (name: string) => preventDoubleClick(() => name);
  expect(press("first")).toBe("first");
  vi.advanceTimersByTime(300);
  expect(press("elsewhere")).toBeUndefined();
  vi.advanceTimersByTime(300);
  expect(press("later")).toBe("later");
});
