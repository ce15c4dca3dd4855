import type { CapabilityName } from "../../vocabulary/capabilities";
import { PTBleSdkError } from "../../vocabulary/errors";
import type { CapabilityValue, ToolCapability } from "../../vocabulary/tools";
import {
  CommandNotDefinedForCapability,
  CommandNotDefinedForService,
  MissingDependentCapabilityValue,
} from "./errors";
import { ptBusCommands, ServiceID, type PTBusCommand, type Values } from "./ptBusCommands";

// A frame: service · control (length of the rest, read 0x20, write 0x40) · data object, two bytes · payload

const byCapability = new Map(
  ptBusCommands.flatMap((command) =>
    command.handles.map((capability) => [capability, command] as const),
  ),
);

export function encodeRead(capability: CapabilityName): Uint8Array {
  const { service, dataObject } = commandFor(capability);
  return Uint8Array.of(service, 0x20 | 2, ...dataObject);
}

/** Other capabilities in the same byte are written back with their last known value. */
export function encodeWrite(
  capability: CapabilityName,
  value: CapabilityValue,
  known: ReadonlyMap<CapabilityName, ToolCapability>,
): Uint8Array {
  const command = commandFor(capability);
  const values: Values = new Map();
  for (const companion of command.handles.filter((name) => name !== capability)) {
    const current = known.has(companion)
      ? known.get(companion)?.value
      : command.standIn?.(companion);
    if (current === undefined) throw new MissingDependentCapabilityValue(capability, companion);
    values.set(companion, current);
  }
  values.set(capability, value);
  return Uint8Array.of(command.service, 0x60 | 3, ...command.dataObject, command.encode(values));
}

export function decode(frame: Uint8Array): Values {
  const [service, , first, second] = frame;
  if (service === undefined || !(service in ServiceID))
    throw new CommandNotDefinedForService(service);
  const command = ptBusCommands.find(
    ({ service: own, dataObject }) =>
      own === service && dataObject[0] === first && dataObject[1] === second,
  );
  if (!command) throw new PTBleSdkError("command undefined");
  return command.decode(frame.subarray(4));
}

/** Whether an answer is about the data object that was requested. */
export function isSameObject(request: Uint8Array, answer: Uint8Array): boolean {
  return [0, 2, 3].every((at) => request[at] === answer[at]);
}

function commandFor(capability: CapabilityName): PTBusCommand {
  const command = byCapability.get(capability);
  if (!command) throw new CommandNotDefinedForCapability(capability);
  return command;
}
