import { BusProtocol } from "../vocabulary/tools";
import { BleUUID } from "./bleUUID";

/** One generation of the Bluetooth modules in the tools: where its byte channel is and what is spoken there. */
export interface CoMoModuleEntry {
  serviceId: BleUUID;
  characteristicId: BleUUID;
  protocol: BusProtocol;
}

export const CoMoModule = {
  COMO1: {
    serviceId: new BleUUID("7c3f1000-5a0e-4d7b-9c61-2f8b7e4a1d10"),
    characteristicId: new BleUUID("7c3f1001-5a0e-4d7b-9c61-2f8b7e4a1d10"),
    protocol: BusProtocol.PTBUS,
  },
  COMO11: {
    serviceId: new BleUUID("7c3f1100-5a0e-4d7b-9c61-2f8b7e4a1d10"),
    characteristicId: new BleUUID("7c3f1101-5a0e-4d7b-9c61-2f8b7e4a1d10"),
    protocol: BusProtocol.PTBUS,
  },
  COMO2: {
    serviceId: new BleUUID("7c3f2000-5a0e-4d7b-9c61-2f8b7e4a1d10"),
    characteristicId: new BleUUID("7c3f2001-5a0e-4d7b-9c61-2f8b7e4a1d10"),
    protocol: BusProtocol.STBUS,
  },
} satisfies Record<string, CoMoModuleEntry>;
