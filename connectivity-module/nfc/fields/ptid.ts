import { PTBleSdkError } from "../../vocabulary/errors";
import { PTID } from "../../vocabulary/toolIdentity";
import { map, type ParserPrinter, ParsingError, PrintingError } from "../kit/codec";
import { hexToBytes, numberOfBytes } from "../kit/fields";

/** The identity of an NFC tool. Either `ptid` alone or `baretool` and `serial` together are enough to write it. */
export interface NfcIdentity {
  /** The ten bytes in hex. */
  ptid: string;
  /** The ELO number when `isElo`, else the bare-tool number. */
  baretool: string;
  serial: string;
  /** Last digit of the year, then the month plus 20 for each decade after the 2010s: 123 is March 2021. */
  monthCode: string;
  isElo: boolean;
}

function converted<Value>(convert: () => Value, Failure: typeof ParsingError): Value {
  try {
    return convert();
  } catch (error) {
    throw error instanceof PTBleSdkError ? new Failure(error.message) : error;
  }
}

/** Placeholders for numbers that a tool was never given, or lost in a repair. */
const noNumber = "0000000000";
const noSerial = "000000000";

export const ptid: ParserPrinter<Partial<NfcIdentity>> = map(numberOfBytes(10), {
  apply(bytes) {
    const identity = converted(() => PTID.decode(bytes), ParsingError);
    return {
      ptid: identity.text,
      baretool: identity.eloPartNumber ?? identity.bareToolNumber ?? noNumber,
      serial: identity.serialNumber ?? noSerial,
      monthCode: identity.text.slice(12, 15),
      isElo: identity.eloPartNumber !== undefined,
    };
  },
  unapply({ ptid: text, baretool, serial }) {
    if (baretool && serial)
      return converted(
        () => PTID.encode({ bareToolNumber: baretool, serialNumber: serial }),
        PrintingError,
      );
    if (text) return hexToBytes(text);
    throw new PrintingError("either baretool&serial or ptid is required");
  },
});
