import type { ProductRegisterState } from "#/foundation/store/records";

type Way = Pick<ProductRegisterState, "isManualRegister" | "scanType">;

/** A manual registration may follow a scan, whose traces are still there. */
export const isFromNameplate = ({ isManualRegister, scanType }: Way): boolean =>
  scanType === "TEXT_REC" && !isManualRegister;

/** The tool goes out as its two numbers, not as the code that was scanned. */
export const isByNumbers = ({ isManualRegister, scanType }: Way): boolean =>
  isManualRegister || scanType === "TEXT_REC";
