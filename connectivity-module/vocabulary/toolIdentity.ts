import { PTBleSdkError } from "./errors";

/**
 * Manufacturing month in three digits: last digit of the year, then the month plus 20 for each decade
 * after the 2010s. 123 is March 2021.
 */
export class PTMonthCode {
  /** First instant of the month, UTC. */
  readonly date: Date;

  constructor(yearDigit: number, decadeDigit: number, monthDigit: number) {
    const decade = Math.floor(decadeDigit / 2);
    const month = decadeDigit * 10 + monthDigit - 20 * decade;
    const digits = [yearDigit, decadeDigit, monthDigit];
    if (!digits.every((digit) => digit >= 0 && digit <= 9) || month < 1 || month > 12) {
      throw new PTBleSdkError(`${digits.join("")} is no month code`);
    }
    this.date = new Date(Date.UTC(2010 + 10 * decade + yearDigit, month - 1));
  }
}

/**
 * The identity of a second-generation tool. It has the bare tool number or, after a repair, only the number of the
 * electronics. It may also have neither.
 */
export interface ToolIdentity {
  bareToolNumber?: string;
  eloPartNumber?: string;
  /** Month code and running number: "123004567", or "FFF004567" after a repair. */
  serialNumber?: string;
}

export interface DecodedIdentity extends ToolIdentity {
  /** The ten bytes in hex: the name under which the app keeps the tool. */
  text: string;
  manufacturingDate?: Date;
}

/**
 * The ten identity bytes, read as 20 hex characters: 4 decimal digits and 6 characters in base 36 for the
 * part number, 3 for the month code, 5 for the running number. Part numbers that begin with 1 are ELO numbers.
 */
export const PTID = {
  decode(bytes: Uint8Array): DecodedIdentity {
    if (bytes.length < 10)
      throw new PTBleSdkError(`A tool identity has 10 bytes, not ${bytes.length}`);
    let text = "";
    for (let at = 0; at < 10; at++) text += hexPairs[bytes[at]!]!;

    const tail = parseInt(text.slice(4, 12), 16).toString(36).toUpperCase();
    const number = text.slice(0, 4) + tail.padStart(6, "0");
    if (!/^\d{4}.{6}$/.test(number)) throw new PTBleSdkError(`${text} holds no part number`);

    const identity: DecodedIdentity = { text };
    if (number !== noNumber)
      identity[number.startsWith("1") ? "eloPartNumber" : "bareToolNumber"] = number;

    const month = text.slice(12, 15);
    const running = parseInt(text.slice(15), 16);
    if (month !== "000" || running !== 0) {
      identity.serialNumber = month + String(running).padStart(6, "0");
      identity.manufacturingDate = manufacturingDate(month);
    }
    return identity;
  },

  encode({ bareToolNumber, eloPartNumber, serialNumber = "000000000" }: ToolIdentity): Uint8Array {
    const number = bareToolNumber ?? eloPartNumber ?? noNumber;
    const running = Number(serialNumber.slice(3));
    if (
      !/^\d{4}[0-9A-Z]{6}$/.test(number) ||
      !/^[\dA-F]{3}\d{6,7}$/.test(serialNumber) ||
      running > 0xfffff
    ) {
      throw new PTBleSdkError(`${number} ${serialNumber} is no tool identity`);
    }
    const text =
      number.slice(0, 4) +
      parseInt(number.slice(4), 36).toString(16).padStart(8, "0") +
      serialNumber.slice(0, 3) +
      running.toString(16).padStart(5, "0");
    return Uint8Array.from({ length: 10 }, (_, at) => parseInt(text.slice(2 * at, 2 * at + 2), 16));
  },
};

const noNumber = "0000000000";
const hexPairs = Array.from({ length: 256 }, (_, byte) =>
  byte.toString(16).toUpperCase().padStart(2, "0"),
);

function manufacturingDate(month: string): Date | undefined {
  // Repaired tools have letters in place of a month code.
  if (/\D/.test(month)) return undefined;
  try {
    const [year, decade, last] = Array.from(month, (digit) => parseInt(digit, 16));
    return new PTMonthCode(year!, decade!, last!).date;
  } catch {
    // These digits are not a month, but the rest of the identity is still valid.
    return undefined;
  }
}
