import { InvalidBatteryChargingState, UnknownBleModuleVariant } from "../../vocabulary/errors";
import { PTID, type DecodedIdentity } from "../../vocabulary/toolIdentity";
import { BusProtocol, CoinCellStatus, PowerSource } from "../../vocabulary/tools";

// The data in a tool's advertisement, available before any connection. Each family has its own byte layout.

/** Third byte of every record that begins with the company's number. */
export enum AdvertisedModuleVariant {
  CoMo11 = 0x01,
  CoMo2 = 0x02,
  Questra = 0x0e,
  Umbrin = 0x0f,
  Umbrin1_5 = 0x0d,
  CoMo2_IncompatibleMode = 0x12,
  Questra_IncompatibleMode = 0x1e,
  Umbrin_IncompatiblMode = 0x1f,
  Karvash = 0x40,
  RDB18V2 = 0x30,
  RDB18V5 = 0x31,
}

/** The two module kinds whose records carry no variant. */
export type BleModuleVariant = "CoMo1" | "Pellor";

export enum ToolIdType {
  ELO_PART_NUMBER = 0,
  BARE_TOOL_NUMBER = 1,
}

/** Model names of the modules. `toBleModuleVariant` looks the variant up by this name, so the names must not change. */
const moduleNames = new Map<AdvertisedModuleVariant | BleModuleVariant, string>([
  ["CoMo1", "CNM 30-4"],
  [AdvertisedModuleVariant.CoMo11, "CNM 42"],
  [AdvertisedModuleVariant.CoMo2, "CNM 42"],
  [AdvertisedModuleVariant.Umbrin, "CNM 300-42"],
  [AdvertisedModuleVariant.Umbrin1_5, "CNM 301-42"],
  ["Pellor", "CNM 50-7"],
  [AdvertisedModuleVariant.Karvash, "CNM 64-22"],
]);

/** The fields that every family advertises. */
export interface Advertised {
  busProtocol: BusProtocol;
  /** The tool's number; a second-generation tool may advertise none. */
  toolId?: string;
  toolIdType: ToolIdType;
  batteryLevel?: number;
  coinCellStatus?: CoinCellStatus;
}

export interface ManufacturerData extends Advertised {
  toolId: string;
  toolLockInfo?: boolean;
  isEloAwake?: boolean;
  isAppConnected?: boolean;
  bleModuleVariant?: AdvertisedModuleVariant | BleModuleVariant;
  /** Only floodlights advertise it. */
  macAddress?: string;
  eloPartNumber?: string;
  bareToolNumber?: string;
  bleModuleName?: string;
}

export interface CoMo2ManufacturerData extends Advertised {
  batteryLevel: number;
  ptId: DecodedIdentity;
  coinCellStatus: CoinCellStatus;
  powerSource: PowerSource;
  deviceState: {
    isEloAwake: boolean;
    isWakeUpAllowed: boolean;
    isLocked: boolean;
    isAppConnected: boolean;
  };
  moduleVariant: AdvertisedModuleVariant;
  bleModuleName?: string;
}

/** Returns `undefined` for a record of another family. */
export type ManufacturerDataDecoder<Data extends Advertised> = (
  bytes: Uint8Array,
  deviceId: string,
) => Data | undefined;

export const decodePTManufacturerData: ManufacturerDataDecoder<ManufacturerData> = (bytes) => {
  if (hasModuleVariant(bytes, AdvertisedModuleVariant.CoMo11)) {
    return complete({
      ...readToolBlock(bytes.slice(10)),
      ...readStateFlags(bytes[9]),
      bleModuleVariant: AdvertisedModuleVariant.CoMo11,
    });
  }
  if (hasCompanyIdentifier(bytes)) return undefined;
  if (bytes.length === 19) {
    return complete({
      ...readToolBlock(bytes.slice(7)),
      ...readStateFlags(bytes[6]),
      bleModuleVariant: "CoMo1",
    });
  }
  return bytes.length === 12 ? complete(readToolBlock(bytes)) : undefined;
};

export const decodeCoMo2ManufacturerData: ManufacturerDataDecoder<CoMo2ManufacturerData> = (
  bytes,
) => {
  if (
    !hasModuleVariant(
      bytes,
      AdvertisedModuleVariant.CoMo2,
      AdvertisedModuleVariant.Umbrin,
      AdvertisedModuleVariant.Umbrin1_5,
    )
  ) {
    return undefined;
  }
  const moduleVariant: AdvertisedModuleVariant = bytes[2]!;
  const power = bytes[3] ?? 0;
  const state = bytes[4] ?? 0;
  const ptId = PTID.decode(bytes.slice(5, 15));
  return {
    busProtocol: BusProtocol.STBUS,
    toolId: ptId.bareToolNumber ?? ptId.eloPartNumber,
    toolIdType: ptId.bareToolNumber ? ToolIdType.BARE_TOOL_NUMBER : ToolIdType.ELO_PART_NUMBER,
    batteryLevel: checkedBatteryLevel(power & 0x7f),
    ptId,
    coinCellStatus: power & 0x80 ? CoinCellStatus.Low : CoinCellStatus.NotLow,
    powerSource: state & 0x01 ? PowerSource.BatteryPowered : PowerSource.MainsPowered,
    deviceState: {
      isEloAwake: (state & 0x02) !== 0,
      isWakeUpAllowed: (state & 0x04) !== 0,
      isLocked: (state & 0x08) !== 0,
      isAppConnected: (state & 0x10) !== 0,
    },
    moduleVariant,
    bleModuleName: moduleNames.get(moduleVariant),
  };
};

/** These floodlights do not advertise their part number. Each model has a Bluetooth service of its own instead. */
export const pellorManufacturerDataDecoder =
  (bareToolNumber: string): ManufacturerDataDecoder<ManufacturerData> =>
  (bytes) => {
    if (bytes.length !== 7) return undefined;
    return complete({
      busProtocol: BusProtocol.GATT,
      toolId: bareToolNumber,
      toolIdType: ToolIdType.BARE_TOOL_NUMBER,
      coinCellStatus: bytes[6]! & 0x01 ? CoinCellStatus.Low : CoinCellStatus.NotLow,
      toolLockInfo: (bytes[6]! & 0x02) !== 0,
      bleModuleVariant: "Pellor",
      macAddress: macAddress(bytes.slice(0, 6)),
    });
  };

export const decodeKarvashManufacturerData: ManufacturerDataDecoder<ManufacturerData> = (
  bytes,
  deviceId,
) => {
  const common = {
    busProtocol: BusProtocol.GATT,
    toolIdType: ToolIdType.BARE_TOOL_NUMBER,
    bleModuleVariant: AdvertisedModuleVariant.Karvash,
  };
  if (hasModuleVariant(bytes, AdvertisedModuleVariant.Karvash)) {
    return complete({
      ...common,
      toolId: characters(bytes.slice(11, 21)),
      batteryLevel: bytes[21],
      ...readStateFlags(bytes[9]),
      macAddress: macAddress(bytes.slice(3, 9)),
    });
  }
  if (bytes.length !== 12 || hasCompanyIdentifier(bytes)) return undefined;
  return complete({
    ...common,
    toolId: characters(bytes.slice(1, 11)),
    batteryLevel: bytes[11],
    macAddress: deviceId,
  });
};

function hasCompanyIdentifier(bytes: Uint8Array): boolean {
  return bytes[0] === 0xa6 && bytes[1] === 0x02;
}

/** Throws if no family has the variant, and returns false if another family has it. */
function hasModuleVariant(bytes: Uint8Array, ...wanted: AdvertisedModuleVariant[]): boolean {
  if (!hasCompanyIdentifier(bytes)) return false;
  const variant = bytes[2];
  if (variant === undefined || !(variant in AdvertisedModuleVariant))
    throw new UnknownBleModuleVariant(variant);
  return wanted.includes(variant);
}

/** The twelve bytes at the end of every first-generation record. They hold the part number back to front. */
function readToolBlock(block: Uint8Array): ManufacturerData {
  return {
    busProtocol: BusProtocol.PTBUS,
    toolId: characters(block.slice(1, 11).reverse()),
    toolIdType: (block[0] ?? 0) & 0x01 ? ToolIdType.ELO_PART_NUMBER : ToolIdType.BARE_TOOL_NUMBER,
    batteryLevel: block[11],
  };
}

function readStateFlags(flags = 0) {
  return {
    coinCellStatus: flags & 0x01 ? CoinCellStatus.Low : CoinCellStatus.NotLow,
    toolLockInfo: (flags & 0x02) !== 0,
    isEloAwake: (flags & 0x04) !== 0,
    // This flag is inverted: it is set while no app is connected.
    isAppConnected: (flags & 0x08) === 0,
  };
}

function complete(data: ManufacturerData): ManufacturerData {
  checkedBatteryLevel(data.batteryLevel);
  data[data.toolIdType === ToolIdType.ELO_PART_NUMBER ? "eloPartNumber" : "bareToolNumber"] =
    data.toolId;
  if (data.bleModuleVariant) data.bleModuleName = moduleNames.get(data.bleModuleVariant);
  return data;
}

function checkedBatteryLevel<Level extends number | undefined>(level: Level): Level {
  if (level !== undefined && level > 100) throw new InvalidBatteryChargingState();
  return level;
}

function characters(bytes: Uint8Array): string {
  return String.fromCharCode(...bytes);
}

/** Modules send the bytes of the address in reverse order. */
function macAddress(bytes: Uint8Array): string {
  return Array.from(bytes, (byte) => byte.toString(16).toUpperCase().padStart(2, "0"))
    .reverse()
    .join(":");
}
