import { toHex } from "../../link/hex";
import { ptid } from "../fields/ptid";
import { noBytes } from "../kit/codec";
import { makerSettings } from "../makerSettings";
import { PassiveProtocolVersion } from "../protocolVersions";
import { type BasicInfo, ModuleType } from "../tags/basicInfo";
import { basicInfoRecords } from "../tags/basicInfoRecords";
import { hasRoomForLongSignature } from "../tags/basicInfoSize";
import type { NxpNTag } from "./nxpNTag";

function appLinkTo({ productNumber, serialNumber }: Partial<BasicInfo>): string {
  const identity = ptid.print({ baretool: productNumber, serial: serialNumber }, noBytes);
  return `${makerSettings.appLink}/${toHex(identity)}`;
}

/** Replaces the tag's message with `info` and its signature. Missing fields that readers need get a default. */
export async function writeBasicInfo(tag: NxpNTag, info: Partial<BasicInfo>): Promise<void> {
  const { V1_1_0, MAX } = PassiveProtocolVersion;
  const { capacity } = await tag.getNdefStatus();
  const complete = {
    ...info,
    appLinkUrl: info.appLinkUrl ?? appLinkTo(info),
    moduleType: info.moduleType ?? ModuleType.None,
    protocolVersion: info.protocolVersion ?? (hasRoomForLongSignature(capacity) ? MAX : V1_1_0),
  };
  await tag.writeNdef(basicInfoRecords(complete, tag.uidString));
}
