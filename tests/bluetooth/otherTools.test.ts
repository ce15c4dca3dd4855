import { expect, test, vi } from "vitest";

import { ptBusToolCatalogue } from "#/connectivity-module/catalogue/tools/firstGeneration";
import { gattToolCatalogue } from "#/connectivity-module/catalogue/tools/floodlights";
import { CoMoModule } from "#/connectivity-module/link/coMoModule";
import { fromHex, toHex } from "#/connectivity-module/link/hex";
import { floodlightCharacteristic } from "#/connectivity-module/sdk/floodlights/gattPowerTool";
import { UnsupportedCapabilityError } from "#/connectivity-module/vocabulary/errors";
import type { VirtualDevice, VirtualLink } from "#/stand-in/tools/virtualRadio";

import { desk } from "./desk";

/** A device with scripted answers: hex in, hex out. */
function device(
  service: string,
  characteristic: string,
  manufacturerData: Uint8Array,
  answers: Record<string, string>,
) {
  let link: VirtualLink | undefined;
  const say = (hex: string) => link?.notify(characteristic, fromHex(hex));
  const heard: string[] = [];
  const itself: VirtualDevice = {
    id: "other",
    name: "other",
    rssi: -70,
    services: {
      [service]: [
        { uuid: characteristic, isWritableWithResponse: false, isWritableWithoutResponse: true },
      ],
    },
    advertise: () => ({ serviceUUIDs: [service], manufacturerData }),
    answersConnection: () => true,
    connected: (opened) => (link = opened),
    disconnected: () => (link = undefined),
    subscribed() {},
    written(_characteristic, packet) {
      heard.push(toHex(packet));
      const answer = answers[toHex(packet)];
      if (answer) say(answer);
    },
  };
  return { itself, say, heard };
}

const textBytes = (text: string) => Array.from(text, (letter) => letter.charCodeAt(0));

test("a first-generation drill tells its number and keeps its light apart", async () => {
  const { tools, manager, during, told } = desk();
  const drill = ptBusToolCatalogue.find(({ category }) => category === "DRILL")!;
  const number = drill.products[0]!.bareToolNumbers[0]!;
  const { COMO11 } = CoMoModule;
  const { itself, say, heard } = device(
    COMO11.serviceId.as128bit(),
    COMO11.characteristicId.as128bit(),
    Uint8Array.of(
      0xa6,
      0x02,
      0x01,
      0,
      0,
      0,
      0,
      0,
      0,
      0x08,
      0,
      ...textBytes(number).toReversed(),
      80,
    ),
    {
      "122200a4": "120700a400075bcd15",
      "13220012": "130300120a",
      "136300121e": "130300121e",
    },
  );
  tools.central.add(itself);

  const tool = await during(manager.connect({ id: "other" }));
  expect(tool).toMatchObject({
    bareToolNumber: number,
    additionalInfo: {
      batteryLevel: 80,
      serialNumber: "123456789",
      manufacturingDate: new Date("2021-03-01"),
    },
  });
  // The request for the status, which gets no answer, blocks the queue until it times out.
  const lit = await during(manager.writeCapability(tool, "TOOL_WORKLIGHT_AFTERGLOW_DURATION", 30));
  expect(lit.capabilities.get("TOOL_WORKLIGHT_AFTERGLOW_DURATION")?.value).toBe(30);
  expect(heard).toEqual(["122200a4", "12220028", "136300121e"]);

  told.length = 0;
  say("1204 0028 0801");
  say("1103 000b 01");
  await vi.advanceTimersByTimeAsync(50);
  expect(told).toEqual([
    ["updated", "other", ["POWERTRAIN_STATUS", "BATTERY_STATUS", "TOOL_STATUS"]],
  ]);
  await expect(manager.readCapability(tool, "TOOL_ACCESS_TOKEN_VALIDATION_STATUS")).rejects.toThrow(
    UnsupportedCapabilityError,
  );
});

test("a floodlight is known by its service, and dims", async () => {
  const { tools, manager, during } = desk();
  const { itself } = device(
    "30304c0d-511c-4e43-b701-09da37455430",
    floodlightCharacteristic.as128bit(),
    Uint8Array.of(0x11, 0x22, 0x33, 0x44, 0x55, 0x66, 0),
    // Write the eighth capability, "40", and the light's answer.
    { "01083430": "02083430" },
  );
  tools.central.add(itself);
  const light = await during(manager.connect({ id: "other" }));
  expect(light).toMatchObject({
    productName: gattToolCatalogue[1]!.products[0]!.name,
    category: "FLOODLIGHT",
    additionalInfo: { ptId: "66:55:44:33:22:11" },
  });
  const dimmed = await during(manager.writeCapability(light, "TOOL_WORKLIGHT_BRIGHTNESS", 40));
  expect(dimmed.capabilities.get("TOOL_WORKLIGHT_BRIGHTNESS")?.value).toBe(40);
});
