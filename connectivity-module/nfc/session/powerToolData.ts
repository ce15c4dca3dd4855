import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import {
  type Capability,
  type CapabilityRights,
  executable,
  readable,
  writeable,
} from "../capabilities";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { ModuleType } from "../tags/basicInfo";
import type { ToolValues } from "../tags/toolValues";

type CapabilityValues = { [Name in keyof ToolValues]: Capability<ToolValues[Name]> };

export interface ServiceRecord {
  maintenanceIndex: number;
  toolUsageCounter: number;
}

/** The data that the module stores for an NFC tool after reading it. */
export interface PowerToolData {
  /** The tool's identity: ten bytes in hex. */
  id: string;
  /** The tag's UID in hex. */
  uid: string;
  ptId: string;
  toolName: string;
  eloNumber: string;
  /** Absent for a tool that knows only the number of its electronics, as after a repair. */
  baretoolNumber?: string;
  serialNumber?: string;
  moduleVariant: number;
  nfcModuleName?: string;
  nfcProtocolVersion?: string;
  serviceRecords?: ServiceRecord[];
  capabilities: CapabilityValues;
}

/** The names printed on the NFC modules, by module type. */
export const nfcModuleNames = new Map<string, string>([
  [ModuleType.None, ""],
  [ModuleType.Standard, "NCM 10"],
  [ModuleType.Compact, "NCM 20"],
]);

/** One record for each service, with the tool's usage at that time. A counter of 0 is a free place. */
function serviceRecordsOf(counters: readonly number[] = []): ServiceRecord[] {
  return counters
    .filter((counter) => counter > 0)
    .map((toolUsageCounter, at) => ({ maintenanceIndex: at + 1, toolUsageCounter }));
}

function capabilitiesOf(values: ToolValues, rights: CapabilityRights): CapabilityValues {
  const timestamp = new Date();
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => {
      const name = key as CapabilityName;
      const granted = rights.get(name);
      const capability: Capability = {
        name,
        value,
        readable: readable(granted),
        writeable: writeable(granted),
        executable: executable(granted),
        timestamp,
      };
      return [name, capability];
    }),
  );
}

/** `values` must hold `BASIC_INFO`, `PTID` and `ELO`: without them the module could not tell tools apart. */
export function toPowerToolData(
  values: ToolValues,
  uid: string,
  rights: CapabilityRights,
): PowerToolData {
  const { BASIC_INFO, PTID, ELO, SERVICE_RECORDS } = values;
  if (!BASIC_INFO || !PTID?.ptid || !ELO)
    throw new PTNfcSDKError(NFCSDKErrorMsg.InvalidParameter, "the tool's identity was not read");
  const moduleType = BASIC_INFO.moduleType || ModuleType.None;
  const nfcModuleName = nfcModuleNames.get(moduleType);
  const serviceRecords = serviceRecordsOf(SERVICE_RECORDS);
  // The module merges this record into the one that it has stored, so unknown values are left out: they would overwrite
  // known ones.
  return {
    id: PTID.ptid,
    uid,
    ptId: PTID.ptid,
    toolName: BASIC_INFO.productName ?? "",
    eloNumber: ELO,
    ...(!PTID.isElo && { baretoolNumber: PTID.baretool }),
    serialNumber: PTID.serial?.toUpperCase(),
    // A module type that is not a hex number counts as 0, which is no module.
    moduleVariant: Number(`0x${moduleType}`) || 0,
    ...(nfcModuleName !== undefined && { nfcModuleName }),
    nfcProtocolVersion: BASIC_INFO.protocolVersion,
    ...(serviceRecords.length > 0 && { serviceRecords }),
    capabilities: capabilitiesOf(values, rights),
  };
}
