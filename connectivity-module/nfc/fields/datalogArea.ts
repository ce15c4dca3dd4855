import { oneOf, type ParserPrinter } from "../kit/codec";
import { type DatalogCounts, DatalogId, pps } from "./datalogs";
import { areaOf, byName, type Entry, entryOf, reversed } from "./entries";
import { type Failure, failureMemory, FailureMemoryId } from "./failureMemory";

// Memory area 3: what the tool has logged.

export const ReversedDatalogId = reversed(DatalogId);
export const ReversedFailureMemoryId = reversed(FailureMemoryId);
export const AllDatalogId = { ...DatalogId, ...FailureMemoryId };

export type DataLogTypes = keyof typeof AllDatalogId;

export type DatalogValues = DatalogCounts & {
  [Name in keyof typeof FailureMemoryId]?: Failure[];
};

const named = byName<DatalogValues>(AllDatalogId, "datalog:");

export const Datalog = { from: named.fromEntries, to: named.toEntries };

export const datalog = entryOf(DatalogId, pps, { called: "datalog" });

const isFailureMemory = (entry: Entry): entry is Entry => ReversedFailureMemoryId.has(entry[0]);

export const logEntry = oneOf(failureMemory, datalog, isFailureMemory);

export const area3: ParserPrinter<DatalogValues> = areaOf(logEntry, named);
