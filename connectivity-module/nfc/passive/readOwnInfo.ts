import { NFCSDKErrorBase, NFCSDKErrorMsg } from "../errors";
import type { BasicInfo } from "../tags/basicInfo";
import { type BasicInfoExtent, readBasicInfo } from "../tags/basicInfoRecords";
import type { NxpNTag } from "./nxpNTag";

/**
 * Nothing for a blank tag, one of something else, or one whose signature is of another tag. A tag that was taken away too
 * early is none of these: it would be written over.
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
