import { afterEach, expect, test, vi } from "vitest";

import { FotaFailure } from "#/connectivity-module/vocabulary/errors";
import { toBase64 } from "#/platform/base64";

import { desk } from "./desk";

afterEach(() => void vi.unstubAllGlobals());

const tool = { id: "quorlen" };

test("new firmware is found, downloaded and transferred to the module", async () => {
  const { tools, manager, during } = desk();
  await during(manager.connect(tool));
  // The characteristics for the module's firmware become available after the connection.
  await vi.advanceTimersByTimeAsync(50);
  await expect(manager.writeCapability(tool, "TOOL_COMO_FOTA_CHECK", true)).rejects.toThrow(
    FotaFailure,
  );

  const file = Uint8Array.from({ length: 1000 }, (_, at) => at % 251);
  const files = { readme: "https://files.test/a.txt", image: "https://files.test/b.ota" };
  vi.stubGlobal("fetch", async (url: string) =>
    url.endsWith(".ota") ? new Response(file) : Response.json({ updateAvailable: true, files }),
  );
  manager.configure("token");

  const steps = { TOOL_COMO_FOTA_CHECK: true, TOOL_COMO_FOTA_DOWNLOAD: true };
  const fetched = await during(manager.writeCapabilities(tool, steps));
  expect(steps).toEqual({});
  expect(fetched.capabilities.get("TOOL_COMO_FW_URL")?.value).toBe(files.image);
  const image = fetched.capabilities.get("TOOL_COMO_FOTA_DOWNLOAD")?.value;
  expect(image).toEqual(file);

  await during(manager.writeCapability(tool, "TOOL_COMO_FOTA_START", toBase64(file)));
  await vi.advanceTimersByTimeAsync(500);
  expect(tools.firmwareOf("quorlen")).toEqual([...file]);
});

test("an interrupted transfer is reported", async () => {
  const { tools, manager, during } = desk();
  const failures: unknown[] = [];
  manager.eventEmitter.on("FOTA_FAILURE", (error) => failures.push(error));
  await during(manager.connect(tool));
  await vi.advanceTimersByTimeAsync(50);
  await during(
    manager.writeCapability(tool, "TOOL_COMO_FOTA_START", toBase64(new Uint8Array(5000))),
  );
  tools.drop("quorlen");
  await vi.advanceTimersByTimeAsync(50);
  expect(failures).toHaveLength(1);
});
