import { NFCSDKErrorBase, NFCSDKErrorMsg } from "../errors";
import type { BasicInfo } from "../tags/basicInfo";
import { type BasicInfoExtent, readBasicInfo } from "../tags/basicInfoRecords";
import type { NxpNTag } from "./nxpNTag";

/**
 * Returns undefined for a blank tag, a tag with other content, and a tag with the signature of another one. Other
 * errors are passed on: if a tag that was taken away too early counted as blank, it could be overwritten.
 */
export async function readOwnInfo(
  nTag: NxpNTag,
  extent?: BasicInfoExtent,
): Promise<Partial<BasicInfo> | undefined> {
  try {
    return await readBasicInfo(nTag, extent);
  } catch (error) {
    if (error instanceof NFCSDKErrorBase && error.message === NFCSDKErrorMsg.UnsupportedTag)
      return undefined;
    throw error;
  }
}
