import { PTBleSdkError } from "../../vocabulary/errors";

/** A failure in the transfer of a firmware file to a module. */
export class FotaError extends PTBleSdkError {
  override name = "FotaError";
}

export class FotaFileDecodeError extends FotaError {
  override name = "FotaFileDecodeError";
}

export class FotaResponseDecodeError extends FotaError {
  override name = "FotaResponseDecodeError";
}

export class FotaDataBlockRequestDecodeError extends FotaError {
  override name = "FotaDataBlockRequestDecodeError";
}

export class FotaUpdateProcessError extends FotaError {
  override name = "FotaUpdateProcessError";
}
