import { PTBleSdkError } from "../../vocabulary/errors";
import { PTMonthCode } from "../../vocabulary/toolIdentity";

export class InvalidSerialNumber extends PTBleSdkError {
  override name = "InvalidSerialNumber";
}

/** Three digits of a month code, then a running number. October has no code of its own and so gives no date. */
export function readSerialNumber(payload: Uint8Array): {
  serialNumber: string;
  manufacturingDate?: Date;
} {
  const number = payload.subarray(1, 5).reduce((sum, byte) => sum * 256 + byte, 0);
  if (number > 999_999_999) throw new InvalidSerialNumber("Invalid serial number range.");
  const serialNumber = String(number).padStart(9, "0");
  const [year, decade, month] = Array.from(serialNumber.slice(0, 3), Number);
  if (month === 0) return { serialNumber };
  try {
    return { serialNumber, manufacturingDate: new PTMonthCode(year!, decade!, month!).date };
  } catch {
    // Digits that name no month: the number itself is still good.
    return { serialNumber };
  }
}
