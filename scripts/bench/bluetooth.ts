import "./browserHalves";
import { queryObjects } from "node:v8";

import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { CommandAccessToken } from "#/connectivity-module/messages/commands";
import { CoMo2DataCoder } from "#/connectivity-module/messages/como2DataCoder";
import { decodeFrame } from "#/connectivity-module/messages/frame";
import { FeatureImpactControlALeft } from "#/connectivity-module/messages/settings/impactControl";
import { FeatureWorkLightBrightness } from "#/connectivity-module/messages/settings/lights";
import { recordTypes } from "#/connectivity-module/messages/wire";
import { makePtBleManager } from "#/connectivity-module/sdk/bluetoothTools";
import { decodeCoMo2ManufacturerData } from "#/connectivity-module/sdk/discovery/manufacturerData";
import { CommandType, MessageType } from "#/connectivity-module/vocabulary/messageKinds";
import { fromBase64, toBase64 } from "#/platform/base64";
import { BluetoothTools } from "#/stand-in/tools";
import { toolPlans } from "#/stand-in/tools/toolPlans";
import { VirtualTool } from "#/stand-in/tools/virtualTool";
import { WireLog } from "#/stand-in/tools/wireLog";

import { type Figure, rate, timesAsLong } from "./figures";

function advertisementsDecoded(): number {
  const seen = toolPlans.flatMap((plan) => {
    const advertised = new VirtualTool(plan, new WireLog()).advertise();
    return advertised ? [toBase64(advertised.manufacturerData)] : [];
  });
  let next = 0;
  return rate(() => decodeCoMo2ManufacturerData(fromBase64(seen[next++ % seen.length]!), "id"));
}

/**
 * Requests out and their answers in, through the whole message layer and through the schema library alone. An answer is
 * decoded into the message of its request, so neither side creates new contents.
 */
function messagesCoded(): { perSecond: number; againstSchema: number } {
  const samples = [
    new FeatureWorkLightBrightness({ IsWorklightEnabled: true, BrightnessPercentage: 70 }),
    new FeatureImpactControlALeft({
      ImpactDetectionSensitivity: 3,
      MaxSpindleSpeedInReaction: 230,
      ReactionDuration: 5,
    }),
    new CommandAccessToken({ AccessToken: 4_503_599_627_370_497 }),
  ].map((message) => ({
    message,
    content: message.value,
    record: recordTypes[message.messageId],
  }));
  const throughAll = () => {
    for (const { message } of samples) {
      const frame = CoMo2DataCoder.shared.encode(MessageType.Request, CommandType.Write, message);
      message.decode(decodeFrame(frame).payload);
    }
  };
  const throughSchema = () => {
    for (const { record, content } of samples) record.decode(record.encode(content).finish());
  };
  return {
    perSecond: rate(throughAll) * samples.length,
    againstSchema: timesAsLong(throughAll, throughSchema),
  };
}

/** The number of objects that are left after a thousand connections. */
async function keptAfterConnections(): Promise<number> {
  setLogLevel(LogLevel.Off);
  const tools = new BluetoothTools();
  const manager = makePtBleManager(() => tools.central);
  for (const { id } of toolPlans) tools.wake(id);
  const connectAll = async (times: number) => {
    await Promise.all(
      toolPlans.map(async (tool) => {
        for (let time = 0; time < times; time++) {
          await manager.connect(tool);
          await manager.disconnect(tool);
        }
      }),
    );
    tools.wire.entries.length = 0;
    // Objects that a timer still holds are not leaked.
    await new Promise((resolve) => setTimeout(resolve, 200));
    // Unlike the size of the heap, the number of objects does not depend on what the engine has compiled.
    return queryObjects(Object, { format: "count" });
  };
  const before = await connectAll(5);
  return (await connectAll(Math.ceil(1000 / toolPlans.length))) - before;
}

export async function measure(): Promise<Figure[]> {
  const { perSecond, againstSchema } = messagesCoded();
  return [
    {
      name: "200,000 advertisements decoded",
      value: 200_000_000 / advertisementsDecoded(),
      unit: "ms",
      goal: 1000,
    },
    {
      name: "100,000 tool messages encoded and decoded",
      value: 100_000_000 / perSecond,
      unit: "ms",
    },
    {
      name: "Their time against that of the schema library alone",
      value: againstSchema,
      unit: "times",
      goal: 2,
    },
    {
      name: "Objects kept after 1,000 connections",
      value: await keptAfterConnections(),
      unit: "objects",
      goal: 100,
    },
  ];
}
