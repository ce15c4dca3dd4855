import { expect, test } from "vitest";

import { app } from "./app";

const id = "halvek4";
const light = "WORKLIGHT_BRIGHTNESS";

test("what a tool is and has counted stays known when it does not answer", async () => {
  const { tools, tool, connect, pass } = await app();
  await connect(id);
  await pass(1000);
  const known = () => {
    const { TOOL_IDENTITY_UUID, TOOL_SW_VERSION, MOTOR_TOTAL_RUNTIME } = tool(id).capabilities;
    return [TOOL_IDENTITY_UUID?.value, TOOL_SW_VERSION?.value, MOTOR_TOTAL_RUNTIME?.value];
  };
  const before = known();
  expect(before).not.toContain(undefined);
  tools.fail(id, "off");
  await pass(1000);
  tools.wake(id);
  tools.fail(id, "silent", light);
  await pass(40_000);
  expect(tool(id).capabilities.TOOL_WORKLIGHT_ON?.value).toBeUndefined();
  expect(known()).toEqual(before);
});
