import { expect, test } from "vitest";

import { app } from "./app";

test("what a tool has told stays known when it does not answer", async () => {
  const id = "halvek4";
  const { tools, tool, connect, pass } = await app();
  await connect(id);
  await pass(1000);
  const known = () => {
    const { TOOL_IDENTITY_UUID, TOOL_SW_VERSION, MOTOR_TOTAL_RUNTIME, TOOL_WORKLIGHT_ON } =
      tool(id).capabilities;
    return [TOOL_IDENTITY_UUID, TOOL_SW_VERSION, MOTOR_TOTAL_RUNTIME, TOOL_WORKLIGHT_ON].map(
      (capability) => capability?.value,
    );
  };
  const before = known();
  expect(before).not.toContain(undefined);
  tools.fail(id, "off");
  await pass(1000);
  tools.wake(id);
  tools.fail(id, "silent", "WORKLIGHT_BRIGHTNESS");
  await pass(40_000);
  expect(tool(id)).toMatchObject({ connected: true, _status: { readingCapabilities: false } });
  expect(known()).toEqual(before);
});
