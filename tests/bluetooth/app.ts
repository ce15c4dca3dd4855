import type { SdkRx } from "#/connectivity-module/state/sdkRx";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { visitor } from "./visit";

/** A member on the page that scans for tools, and what they do with the tools. */
export async function app(answers?: Partial<SdkRx>) {
  const visit = visitor({ answers });
  const { dispatch, state, tools, sent, pass } = visit;
  await visit.enter();
  await pass(400);

  /** A tool of the desk as the store has it. */
  const find = (id: string): DeviceRecord | undefined => {
    const number = tools.tools().find((tool) => tool.id === id)?.serialNumber;
    return state().connectivity.devices.find(({ serialNumber }) => serialNumber === number);
  };
  const tool = (id: string): DeviceRecord => {
    const found = find(id);
    if (!found) throw new Error(`The store has no ${id}.`);
    return found;
  };
  /** A record in the tool's own memory. */
  const memory = (id: string, record: string) =>
    tools.tools().find((each) => each.id === id)?.settings[record];

  /** The titles of the messages since the last call, oldest first. */
  const messages = () =>
    sent.splice(0).flatMap((action) => {
      if (action.type === "DISPLAY_MESSAGE_BANNER") return action.messageBanner.message;
      if (action.type !== "DISPLAY_MESSAGE_MODAL") return [];
      return action.message.modalId ?? action.message.title ?? "";
    });

  // The member's actions, each with the time that it takes.
  const connect = async (id: string) => {
    tools.wake(id);
    await pass(500);
    dispatch(deviceActions.connectDevice(tool(id))());
    await pass(1000);
  };
  const write = async (id: string, values: BluetoothValues, timeout?: number) => {
    dispatch(deviceActions.writeCapabilitiesDataToDevice(tool(id))(values, timeout));
    await pass(100);
  };
  const confirm = (id: string) => {
    const request = tool(id)._status?.authorizingFor;
    dispatch(deviceActions.authorizeApp(tool(id))(request?.operationId));
    return pass(500);
  };
  const press = (id: string) => {
    tools.press(id);
    return pass(500);
  };
  return { ...visit, find, tool, memory, messages, connect, write, confirm, press };
}

/** Everything that a member is still waiting for with a tool. */
export const waitsOf = ({ _status = {} }: DeviceRecord) =>
  Object.fromEntries(
    (
      [
        "prepareForConnection",
        "connecting",
        "disconnecting",
        "readingCapabilities",
        "writingCapabilities",
        "writingCountdown",
        "authorizeConfirming",
        "authorizing",
        "validatingAuth",
        "resetting",
        "loadingModal",
      ] as const
    ).flatMap((name) => (_status[name] ? [[name, _status[name]]] : [])),
  );
