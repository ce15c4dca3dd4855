// @vitest-environment happy-dom
import { NavigationContext } from "@react-navigation/native";
import { fireEvent, render, screen } from "@testing-library/react";
import { type ComponentProps, createElement } from "react";
import { expect, test, vi } from "vitest";

import { ProductInfo } from "./productInfo";

const item = {
  id: 7,
  segmentName: "Combi drill",
  productName: "CMB 18V-90 C",
  serialNum: "123456789",
  manufacturingDate: "05/2026",
  registerBy: "Mei",
  registerDate: "03/06/2026",
};
const names = ["Combi drill", "CMB 18V-90 C", "SN:123456789"];
const made = "Manufacturing Date:05/2026";

test.each<[string, Omit<ComponentProps<typeof ProductInfo>, "item">, string[]]>([
  ["the product alone", {}, [...names, made]],
  ["no date where a list leaves it out", { showManufacturingDate: false }, names],
  ["who registered it", { register: true }, [...names, made, "Registered By: Mei | 03/06/2026"]],
  ["no way to a review without that line", { review: true }, [...names, made]],
  ["when", { registerDate: true }, [...names, made, "Registration Date : 03/06/2026"]],
])("the card shows %s", (_case, props, lines) => {
  const { container } = render(<ProductInfo item={item} {...props} />);
  const texts = [...container.querySelectorAll("*")].filter(
    (node) => node.children.length === 0 && node.textContent,
  );
  expect(texts.map((node) => node.textContent)).toEqual(lines);
});

test("its button leads to the first review of this product", () => {
  const navigate = vi.fn<(route: string, params: object) => void>();
  const card = <ProductInfo item={item} register review />;
  render(
    createElement(
      NavigationContext.Provider,
      { value: { navigate, isFocused: () => true } as never },
      card,
    ),
  );
  fireEvent.click(screen.getByText("Review"));
  expect(navigate.mock.calls).toEqual([["submitReview", { productId: 7 }]]);
});
