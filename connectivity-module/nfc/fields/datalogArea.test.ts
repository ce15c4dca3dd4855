import { expect, test } from "vitest";

import { fromHex } from "../../link/hex";
import { CapabilityAreaMapping } from "../../vocabulary/nfcCapabilities";
import { noBytes, ParsingError, PrintingError } from "../kit/codec";
import { AllDatalogId, area3, type DatalogValues } from "./datalogArea";
import { allDatalogs, valueCodec } from "./datalogs";

const empty = { type: 0, time: 0 };

const areas: [name: string, value: DatalogValues, hex: string][] = [
  ["nothing", {}, ""],
  ["a counter without sign", { RUNTIME_MOTOR_COUNTER: 4_294_967_295 }, "0b ffffffff"],
  ["bins", { CUTOFF_HISTOGRAM: [1, 2, 3, 4, 5, 65_535] }, "18 0001 0002 0003 0004 0005 ffff"],
  [
    "bytes",
    { SERVICE_DONE_COUNTER: 255, EVENT_COUNTER_HISTOGRAM: [1, 2, 3, 4] },
    "45 ff 60 01020304",
  ],
  [
    "failures field by field",
    { FAILURE_MEMORY: [{ type: 7, time: 258 }, ...Array<typeof empty>(15).fill(empty)] },
    `23 07${"00".repeat(15)} 00000102${"00".repeat(60)}`,
  ],
  [
    "failures with a counter, beside a log",
    {
      FAILURE_MEMORY_V2: Array.from({ length: 8 }, (_, at) => ({ type: at, counter: 9, time: 1 })),
      SERVICE_DONE_COUNTER: 1,
    },
    `49 0001020304050607 ${"09".repeat(8)} ${"00000001".repeat(8)} 45 01`,
  ],
  [
    "failures slot by slot",
    { FAILURE_MEMORY_V3: Array.from({ length: 16 }, () => ({ type: 1, time: 2, counter: 3 })) },
    `4a ${"00000001 00000002 0003".repeat(16)}`,
  ],
];
test.each(areas)("%s", (_name, value, hex) => {
  expect(area3.parse(fromHex(hex))).toEqual([value, noBytes]);
  expect(area3.print(value, noBytes)).toEqual(fromHex(hex));
});

test("of two entries the later counts, in the place of the first", () => {
  const [values] = area3.parse(fromHex("45 01 15 0002 45 03"));
  expect(Object.entries(values)).toEqual([
    ["SERVICE_DONE_COUNTER", 3],
    ["KICKBACK_CONTROL_COUNTER", 2],
  ]);
});

test.each([
  ["45 01 00", "datalog: 0 not supported"],
  [`23 ${"00".repeat(79)}`, "datalog: 35 not supported"],
  ["0b 0000", "The data ends after 2 of 4 bytes"],
])("%s cannot be read", (hex, message) => {
  expect(() => area3.parse(fromHex(hex))).toThrow(new ParsingError(message));
});

test("only what tools log can be written", () => {
  const foreign = JSON.parse('{"constructor":1}') as DatalogValues;
  expect(() => area3.print(foreign, noBytes)).toThrow(ParsingError);
  expect(() => area3.print({ CUTOFF_HISTOGRAM: [1] }, noBytes)).toThrow(PrintingError);
});

test("the catalogue holds each log that tools can tell of", () => {
  const names = [...CapabilityAreaMapping].flatMap(([name, area]) => (area === 3 ? [name] : []));
  expect(Object.keys(AllDatalogId).toSorted()).toEqual(names.toSorted());
  expect(new Set(Object.values(AllDatalogId)).size).toBe(110);
  const widths = [4, 2, 1].map(
    (width) => allDatalogs.filter(({ size, bins }) => size / bins === width).length,
  );
  expect(widths).toEqual([71, 34, 2]);
  expect(() => valueCodec({ id: 9, size: 6, bins: 2 })).toThrow(
    "datalog: 9, size 6 and bins 2 do not match",
  );
});
