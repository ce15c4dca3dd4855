import { expect, test } from "vitest";

import {
  FotaBackendService,
  InternalServerError,
  NetworkError,
  PtCcError,
  ServiceUnavailable,
  Unauthorized,
} from "./firmwareBackend";

const query = { blv: "0.0.1", hwv: "1.0.0", mod: "module", reg: "PRT", swv: "2.4.8" };

function backend(answer: () => Response | Promise<never>) {
  const asked: Array<[url: string, token: string | null]> = [];
  const service = new FotaBackendService(
    "PROD",
    "secret",
    async (url, init) => {
      asked.push([url, new Headers(init.headers).get("Authorization")]);
      return answer();
    },
    "https://firmware.test",
  );
  return { service, asked };
}

test("the token goes to the back end, and to nobody else that its replies name", async () => {
  const { service, asked } = backend(() => Response.json({ updateAvailable: false }));
  await expect(service.getFirmwareUpdate(query)).resolves.toEqual({ updateAvailable: false });
  await service.getFirmwareFile("https://files.test/a.ota");
  expect(asked).toEqual([
    [
      "https://firmware.test/zdm-fota/v1/firmware?blv=0.0.1&hwv=1.0.0&mod=module&reg=PRT&swv=2.4.8",
      "Bearer secret",
    ],
    ["https://files.test/a.ota", null],
  ]);
});

test("firmware is not fetched where anybody could change it on the way", async () => {
  const { service, asked } = backend(() => new Response());
  await expect(service.getFirmwareFile("http://files.test/a.ota")).rejects.toThrow(PtCcError);
  expect(asked).toEqual([]);
});

test("a reply of another form is none", async () => {
  const { service } = backend(() =>
    Response.json({ updateAvailable: true, files: { firmware: 5 } }),
  );
  await expect(service.getFirmwareUpdate(query)).resolves.toBeUndefined();
});

test.each([
  [401, {}, Unauthorized, undefined],
  [404, {}, NetworkError, undefined],
  [500, {}, InternalServerError, undefined],
  [503, { "retry-after": "120" }, ServiceUnavailable, 120],
])("status %i", async (status, headers, failure, retryAfter) => {
  const { service } = backend(() => new Response("", { status, headers }));
  const error: unknown = await service.post("/report", {}).catch((reason: unknown) => reason);
  expect(error).toBeInstanceOf(failure);
  expect((error as { retryAfter?: number }).retryAfter).toBe(retryAfter);
});

test("no answer at all, or half of one", async () => {
  const { service } = backend(() => Promise.reject(new TypeError("offline")));
  await expect(service.getFirmwareUpdate(query)).rejects.toThrow(NetworkError);

  const broken = () =>
    new ReadableStream({ start: (file) => file.error(new TypeError("offline")) });
  const { service: slow } = backend(() => new Response(broken()));
  await expect(slow.getFirmwareFile("https://files.test/a.ota")).rejects.toThrow(NetworkError);
});
