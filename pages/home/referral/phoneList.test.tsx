// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import type { RouteParams } from "#/foundation/navigation/routeParams";

import { PhoneList } from "./phoneList";

const contacts = Array.from({ length: 12 }, (_, at) => ({
  displayName: `Friend ${String.fromCharCode(65 + at)}`,
  cellphone: `+60 ${100 + at}`,
}));
const showToast = vi.hoisted(() => vi.fn<(text: string) => void>());
const onClickSend = vi.fn<RouteParams["phoneList"]["onClickSend"]>();
const goBack = vi.fn<() => void>();

vi.mock("#/common/overlays/toast", () => ({ Toast: { info: showToast } }));
vi.mock("@react-navigation/native", async (original) => ({
  ...(await original<object>()),
  useRoute: () => ({ params: { contactArr: contacts, onClickSend } }),
  useNavigation: () => ({ goBack }),
}));

test("ten friends can be picked, each found by a search", async () => {
  render(<PhoneList />);
  await screen.findAllByRole("checkbox", undefined, { timeout: 30_000 });
  const search = screen.getByPlaceholderText("Search Contacts");
  const press = (at: number) => {
    fireEvent.change(search, { target: { value: String(100 + at) } });
    fireEvent.click(screen.getByRole("checkbox"));
    return screen.getByRole("checkbox").getAttribute("aria-checked");
  };

  for (let at = 0; at < 10; at++) expect(press(at)).toBe("true");
  expect(press(10)).toBe("false");
  expect(showToast.mock.lastCall?.[0]).toBe("You can only select 10 contacts at one time!");
  expect(press(3)).toBe("false");
  expect(press(11)).toBe("true");

  fireEvent.click(screen.getByRole("button", { name: "Complete" }));
  const picked = [0, 1, 2, 4, 5, 6, 7, 8, 9, 11].map((at) => contacts[at]);
  expect(onClickSend).toHaveBeenCalledExactlyOnceWith(picked);
  expect(goBack).toHaveBeenCalledOnce();
});
