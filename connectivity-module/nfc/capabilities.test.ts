import { describe, expect, test } from "vitest";

import { CapabilityAreaMapping, CapabilityName, isCapability } from "../vocabulary/nfcCapabilities";
import {
  belongToCategory,
  Capability,
  CapabilityActions,
  CapabilityBasedTag,
  CapabilityCategories,
  getCapabilitiesByCategory,
  getSupportedCapabilitiesByCategory,
  getSupportedCapabilitiesByProvidedScope,
} from "./capabilities";

const { Read, ReadWrite, Execute } = CapabilityActions;

test("each name lies in one category, the status apart from the other features", () => {
  const categories = [0, 1, 2, 3, 4, 5, 6].map(
    (number) => getCapabilitiesByCategory(number).length,
  );
  expect(categories).toEqual([1, 4, 7, 110, 10, 1, 0]);
  expect(CapabilityAreaMapping.get("MCU_STATUS")).toBe(4);
  expect(getCapabilitiesByCategory(CapabilityCategories.Alert)).toEqual(["MCU_STATUS"]);
  expect(belongToCategory("MCU_STATUS", CapabilityCategories.Feature)).toBe(false);
});

test("names are told from other texts", () => {
  const texts = [CapabilityName.MCU_STATUS, "mcu_status", "constructor"];
  expect(texts.map(isCapability)).toEqual([true, false, false]);
  expect(belongToCategory("constructor", CapabilityCategories.Feature)).toBe(false);
});

describe("rights", () => {
  test("decide what a tag can do, in their own order", () => {
    const tag = new CapabilityBasedTag();
    expect(tag.readableCapabilities).toEqual([]);
    tag.capabilities = new Map([
      ["BASIC_INFO", ReadWrite],
      ["MODULE_TYPE_NAME", Read],
      ["LOCK_BASIC_INFO", Execute],
      ["ELO", 0],
      ["BASIC_INFO_STATUS", Read | Execute],
    ]);
    expect(tag.readableCapabilities).toEqual([
      "BASIC_INFO",
      "MODULE_TYPE_NAME",
      "BASIC_INFO_STATUS",
    ]);
    expect(tag.writeableCapabilities).toEqual(["BASIC_INFO"]);
    expect(tag.executableCapabilities).toEqual(["LOCK_BASIC_INFO", "BASIC_INFO_STATUS"]);
  });

  test("can be narrowed to a category or to what a caller asks for", () => {
    const rights = new Map([
      [CapabilityName.BUZZER_SOUND, ReadWrite],
      [CapabilityName.PTID, Read],
      [CapabilityName.HMI_LOCK, 0],
    ]);
    expect([...getSupportedCapabilitiesByCategory(rights, CapabilityCategories.Feature)]).toEqual([
      ["HMI_LOCK", 0],
      ["BUZZER_SOUND", ReadWrite],
    ]);
    expect(getSupportedCapabilitiesByProvidedScope(rights, ["HMI_LOCK", "ELO", "PTID"])).toEqual([
      "PTID",
      "HMI_LOCK",
    ]);
  });
});

test("a capability has a time once it has a value", () => {
  expect(Capability.create("HMI_LOCK")).toEqual({
    name: "HMI_LOCK",
    readable: true,
    writeable: false,
    executable: false,
  });
  expect(Capability.create("HMI_LOCK", ReadWrite, 0).timestamp).toBeUndefined();
  expect(Capability.create("HMI_LOCK", ReadWrite, 1).timestamp).toBeInstanceOf(Date);
});
