import { type ParserPrinter } from "../kit/codec";
import { ascii, uuid } from "../kit/fields";
import { areaOf, byName, entryOf, type Named, reversed } from "./entries";
import { ptid } from "./ptid";

// Memory area 2: who the tool is and which versions it runs.

export const GeneralDataId = {
  HARDWARE_VERSION: 2,
  SOFTWARE_VERSION: 3,
  PTID: 4,
  UUID: 5,
  EXTENDED_MCU_SOFTWARE_VERSION: 6,
} as const;

export const ReversedGeneralDataId = reversed(GeneralDataId);

const codecs = {
  HARDWARE_VERSION: ascii(20),
  SOFTWARE_VERSION: ascii(20),
  PTID: ptid,
  UUID: uuid,
  EXTENDED_MCU_SOFTWARE_VERSION: ascii(20),
};

export type GeneralDataValues = Named<typeof codecs>;

const named = byName<GeneralDataValues>(GeneralDataId, "generalData:");

export const GeneralData = { from: named.fromEntries, to: named.toEntries };

export const generalData = entryOf(GeneralDataId, codecs, { called: "generalData" });

export const area2: ParserPrinter<GeneralDataValues> = areaOf(generalData, named);
