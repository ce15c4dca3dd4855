import { expect, test } from "vitest";

import type { Central } from "#/platform/bluetooth/contract";

import { Peripheral } from "./peripheral";
import { SerialQueue } from "./serialQueue";

test("packets are as long as the phone allows once it knows the tool's services", async () => {
  const tool = { id: "1", name: null, rssi: null, manufacturerData: null, serviceUUIDs: null };
  const central: Partial<Central> = {
    connectToDevice: () => Promise.resolve({ ...tool, mtu: 23 }),
    discoverAllServicesAndCharacteristicsForDevice: () => Promise.resolve({ ...tool, mtu: 185 }),
    characteristicsForDevice: () =>
      Promise.resolve([
        { uuid: "2", isWritableWithResponse: true, isWritableWithoutResponse: false },
      ]),
  };
  const peripheral = new Peripheral(central as Central, tool, new SerialQueue());
  await peripheral.connect({ requestMTU: 258 });
  await peripheral.discoverAllServicesAndCharacteristics();
  const [characteristic] = await peripheral.characteristicsOf("3");
  expect(characteristic?.packetLength).toBe(182);
});
