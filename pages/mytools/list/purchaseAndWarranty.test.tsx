// @vitest-environment happy-dom
import { render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";

import type { ConsumerTool } from "#/foundation/api/myTools";

import { PurchaseAndWarranty } from "./purchaseAndWarranty";

afterEach(() => {
  vi.useRealTimers();
});

const day = (text: string) => new Date(`${text}T12:00`).getTime();

const tool = {
  estimateWarrantyEnd: day("2027-01-11"),
  extendExpireDate: day("2028-01-01"),
} as ConsumerTool;
const fullService = [{ type: "FULL_SERVICE", warrantyDuration: 24 }];

test.each<[string, Partial<ConsumerTool>, string[]]>([
  ["a warranty", {}, ["01-01-2028", "365 day(s)"]],
  ["full service", { warranties: fullService }, ["11-01-2027", "10 day(s)"]],
  ["a warranty that nobody knows", { extendExpireDate: undefined }, []],
])("what is left of %s agrees with the date above it", (_case, change, expected) => {
  vi.useFakeTimers({ now: day("2027-01-01"), toFake: ["Date"] });
  render(
    <PurchaseAndWarranty tool={{ ...tool, ...change }} country="IN" onTerms={() => undefined} />,
  );
  expect(screen.queryAllByText(/purchased|until|remaining/i)).toHaveLength(3);
  const values = screen.queryAllByText(/^\d\d-\d\d-\d{4}$|^\d+ day|^Expired$/);
  expect(values.map(({ textContent }) => textContent)).toEqual(expected);
});
