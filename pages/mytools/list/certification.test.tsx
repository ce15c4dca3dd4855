// @vitest-environment happy-dom
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test } from "vitest";

import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";

import { Certification } from "./certification";

const day = (text: string) => new Date(`${text}T12:00`).getTime();

const tool: RegisteredTool = {
  id: 1,
  name: "Drill",
  productName: "Drill",
  purchaseDate: day("2026-03-01"),
  standardExpireDate: day("2028-03-01"),
  standardWarrantyFinallyDate: day("2028-01-05"),
  extendExpireDate: day("2028-01-05"),
  estimateWarrantyEnd: day("2029-03-01"),
  manufacturingDateTime: day("2026-01-05"),
};
const fullService = [{ type: "FULL_SERVICE", warrantyDuration: 24 }];

test.each<[string, string, Partial<RegisteredTool>, string[]]>([
  [
    "granted without an invoice",
    "IN",
    {},
    ["Purchase Date 01-03-2026", "Standard Warranty 01-03-2028", "Warranty valid until 05-01-2028"],
  ],
  [
    "that an invoice has lengthened",
    "IN",
    { receiptImage: "a.png", extendExpireDate: day("2029-03-01") },
    [
      "Purchase Date 01-03-2026",
      "Standard Warranty 01-03-2028",
      "Warranty valid until 05-01-2028",
      "Extended Warranty 01-03-2029",
    ],
  ],
  [
    "elsewhere",
    "MY",
    {},
    ["Purchase Date 01-03-2026", "Standard Warranty 01-03-2028", "Extended Warranty 05-01-2028"],
  ],
  [
    "not extended",
    "MY",
    { extendExpireDate: tool.standardExpireDate },
    ["Purchase Date 01-03-2026", "Standard Warranty 01-03-2028"],
  ],
  [
    "of full service, for a new tool",
    "IN",
    { warranties: fullService, warrantySpecialRequestNewTool: true },
    [
      "Manufacturing Date 05-01-2026",
      "24M Full Service Valid Until : 01-03-2029",
      "Warranty valid until 05-01-2028",
    ],
  ],
])("the dates of a warranty %s", (_case, country, change, expected) => {
  mainStore.dispatch(appActions.setConsumerInfo({ id: 1, country } as ConsumerInfo));
  const route = { key: "1", name: "certification", params: { item: { ...tool, ...change } } };
  const navigation = { isFocused: () => true, addListener: () => () => undefined };
  render(
    <Provider store={mainStore}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={route}>
          <Certification />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  );
  const dates = screen.getAllByText(/^\d\d-\d\d-\d{4}$/);
  expect(
    dates.map((date) => `${date.previousElementSibling?.textContent} ${date.textContent}`),
  ).toEqual(expected);
});
