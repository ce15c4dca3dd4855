// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";

import { Text } from "#/common/widgets/text";

import { I18n } from "./I18n";
import { Trans } from "./Trans";

beforeEach(() => {
  I18n.locale = "en";
});

test("a marked run takes the press handler of its element", () => {
  const dial = vi.fn<() => void>();
  render(
    <Trans
      i18nKey="globalWarning.account_blocked_message2"
      values={{ hotline: "800 1234" }}
      components={{ message: <Text />, strong: <Text onPress={dial} /> }}
    />,
  );
  fireEvent.click(screen.getByText("800 1234"));
  expect(dial).toHaveBeenCalledOnce();
  expect(document.body.textContent).toMatch(/hotline of Tavik: 800 1234$/);
});

test.each([
  ["marks without an element vanish", "en", {}, "Battery serial numbers have 12 or 13 characters."],
  [
    "Chinese has a full stop of its own",
    "zh",
    {},
    "Battery serial numbers have 12 or 13 characters。",
  ],
  [
    "without elements the marks stay",
    "en",
    undefined,
    "Battery serial numbers have <strong>12 or 13 characters</strong>.",
  ],
])("%s", (_name, locale, components, shown) => {
  I18n.locale = locale;
  render(<Trans i18nKey="fullService.battery.snText" components={components} />);
  expect(document.body.textContent).toBe(shown);
});
