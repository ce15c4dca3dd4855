import { PTBleSdkError } from "../../vocabulary/errors";
import { PTMonthCode } from "../../vocabulary/toolIdentity";

export class InvalidSerialNumber extends PTBleSdkError {
  override name = "InvalidSerialNumber";
}

/**
 * Three digits of a month code, then a running number. A month code that ends in 0, such as October's, stands for "no
 * date".
 */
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
    // These digits are not a month, but the serial number is still valid.
    return { serialNumber };
  }
}
