import { expect, test } from "vitest";

import { CapabilityActions } from "../capabilities";
import type { ToolValues } from "../tags/toolValues";
import { toPowerToolData } from "./powerToolData";

const identity: ToolValues = {
  BASIC_INFO: { productName: "QTA 18V-650 T Pro", moduleType: "1", protocolVersion: "2.2.0" },
  PTID: { ptid: "0a", baretool: "3601NF0510", serial: "52fff0001", isElo: false },
  ELO: "1720NF0500",
};
const recordOf = (values: ToolValues) =>
  toPowerToolData({ ...identity, ...values }, "e002", new Map());

test("who the tool is", () => {
  expect(recordOf({})).toMatchObject({
    id: "0a",
    ptId: "0a",
    uid: "e002",
    toolName: "QTA 18V-650 T Pro",
    eloNumber: "1720NF0500",
    baretoolNumber: "3601NF0510",
    serialNumber: "52FFF0001",
    nfcProtocolVersion: "2.2.0",
  });
  const repaired = recordOf({ PTID: { ptid: "0a", baretool: "1720NF0500", isElo: true } });
  expect(repaired).not.toHaveProperty("baretoolNumber");
  expect(() => recordOf({ PTID: undefined })).toThrow("InvalidParameter");
});

test.each([
  ["1", 1, "NCM 10"],
  ["0", 0, ""],
  [undefined, 0, ""],
  ["1f", 31, undefined],
  ["constructor", 0, undefined],
])("module type %s", (moduleType, moduleVariant, nfcModuleName) => {
  const tool = recordOf({ BASIC_INFO: { moduleType } });
  expect([tool.moduleVariant, tool.nfcModuleName]).toEqual([moduleVariant, nfcModuleName]);
});

test("places without a service leave no gaps", () => {
  expect(recordOf({ SERVICE_RECORDS: [0, 5, 0, 7] }).serviceRecords).toEqual([
    { maintenanceIndex: 1, toolUsageCounter: 5 },
    { maintenanceIndex: 2, toolUsageCounter: 7 },
  ]);
  expect(recordOf({ SERVICE_RECORDS: [0, 0] })).not.toHaveProperty("serviceRecords");
});

test("each value comes with the tool's rights and its time", () => {
  const rights = new Map([["HMI_LOCK", CapabilityActions.ReadWrite]] as const);
  const values = { ...identity, HMI_LOCK: { isHmiLocked: 1 }, RUNTIME_MOTOR_COUNTER: 0 } as const;
  const { capabilities } = toPowerToolData(values, "e002", rights);
  const timestamp = expect.any(Date) as Date;
  expect(capabilities.HMI_LOCK).toEqual({
    name: "HMI_LOCK",
    value: { isHmiLocked: 1 },
    readable: true,
    writeable: true,
    executable: false,
    timestamp,
  });
  expect(capabilities.RUNTIME_MOTOR_COUNTER).toEqual({
    name: "RUNTIME_MOTOR_COUNTER",
    value: 0,
    readable: false,
    writeable: false,
    executable: false,
    timestamp,
  });
});
