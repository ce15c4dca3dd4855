import { once } from "node:events";
import { type IncomingMessage, request } from "node:http";

import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";

import { type Backend, PortTakenError, startBackend } from "./server";
import { issueTokens } from "./tokens";

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.reset());
afterAll(() => backend.close());

async function call(method: string, path: string, body?: unknown, key?: string) {
  const member = backend.world.members.find((known) => known.key === key);
  const reply = await fetch(backend.url + path, {
    method,
    ...(body === undefined ? {} : { body: JSON.stringify(body) }),
    headers: member
      ? { authorization: `Bearer ${issueTokens(backend.world, member).accessToken}` }
      : {},
  });
  const text = await reply.text();
  return { status: reply.status, body: text ? (JSON.parse(text) as unknown) : "" };
}

const code = (title: string) => backend.world.codes.find((known) => known.title === title)!.text;
const register = "/api/product-service/product/code/kitRegister";
const check = "/api/product-service/validate/qrCode";
const countries = "/api/masterdata-service/syspar/find/type/COUNTRY";

test("scripted replies answer as often as asked, any segment for a star", async () => {
  const reply = { method: "GET", path: "/api/masterdata-service/*/find/type/*", times: 2 };
  await call("POST", "/desk/replies", { ...reply, status: 503, body: { code: "X" } });
  expect(await call("GET", countries)).toEqual({ status: 503, body: { code: "X" } });
  // Another method, and a path with an additional segment.
  expect((await call("POST", "/api/masterdata-service/syspar/find", {})).status).toBe(200);
  expect((await call("GET", `${countries}/more`)).status).toBe(404);
  expect((await call("GET", countries)).status).toBe(503);
  expect((await call("GET", countries)).status).toBe(200);
});

test("a reply without a body keeps the normal one, and a failure leaves no traces", async () => {
  const tool = [{ qrCode: code("Combi drill") }];
  await call("POST", "/desk/replies", { method: "POST", path: register, status: 500 });
  expect(await call("POST", register, tool, "amir")).toMatchObject({
    status: 500,
    body: { data: [{ serialNum: "401000001" }] },
  });
  expect(await call("POST", register, tool, "amir")).toMatchObject({
    status: 200,
    body: { data: [{ serialNum: "401000001", id: expect.any(Number) as number }] },
  });
});

test("a call that began before a reset takes no reply that was scripted since", async () => {
  const headers = { expect: "100-continue" };
  const late = request(backend.url + check, { method: "POST", headers });
  late.flushHeaders();
  await once(late, "continue");
  backend.reset();
  await call("POST", "/desk/replies", { method: "POST", path: check, status: 500 });
  late.end("{}");
  const [answer] = (await once(late, "response")) as [IncomingMessage];
  answer.resume();
  expect(answer.statusCode).toBe(503);
  expect((await call("POST", check, {})).status).toBe(500);
});

test("the list of requests shows what was sent and how it was answered", async () => {
  await call("POST", `${check}?from=scan`, { code: "none" });
  const { body } = await call("GET", "/desk/requests");
  expect(body).toMatchObject([
    { method: "POST", path: check, query: { from: "scan" }, body: { code: "none" }, status: 400 },
  ]);
  await call("POST", "/desk/reset");
  expect((await call("GET", "/desk/requests")).body).toEqual([]);
});

test.each([
  ["free", "Combi drill", { hasOwner: false, isOwner: false }],
  ["the small code", "Rotary hammer", { hasOwner: false, isOwner: false }],
  ["somebody else's", "Angle grinder with an owner", { hasOwner: true, isOwner: false }],
])("a tool's code: %s", async (_case, title, owner) => {
  const reply = await call("POST", check, { code: code(title), country: "MY" }, "amir");
  expect(reply).toMatchObject({ status: 200, body: { data: owner } });
});

test.each([
  ["no tool's", "A code that is no tool's", "P10000"],
  ["withdrawn", "Jigsaw", "P10016"],
  ["of another country", "Laser measure", "P20002"],
])("a code that is refused: %s", async (_case, title, reason) => {
  const reply = await call("POST", check, { code: code(title), country: "MY" }, "amir");
  expect(reply).toMatchObject({ status: 400, body: { messageList: [{ content: reason }] } });
});

test("a registered tool has an owner, for everybody and with all that came in its box", async () => {
  const kit =
    "/api/product-service/product/info/manual?bareToolNumber=3601JK7100&serialNumber=401000001";
  const { body } = await call("GET", kit, undefined, "amir");
  const parts = (body as { data: { productsInKit: { dmc: string }[] } }).data.productsInKit;
  const box = [code("Combi drill"), ...parts.map(({ dmc }) => dmc)].map((qrCode) => ({ qrCode }));

  expect(await call("POST", register, box, "amir")).toMatchObject({
    body: {
      data: [
        { serialNum: "401000001" },
        { serialNum: "TBA1401000001" },
        { serialNum: "401K000001" },
      ],
    },
  });
  expect(await call("POST", register, box.slice(0, 1), "amir")).toMatchObject({
    body: { data: [{ errorCode: "P10014" }] },
  });
  expect(await call("POST", register, box.slice(1, 2), "grace")).toMatchObject({
    body: { data: [{ errorCode: "P10002" }] },
  });
  expect(await call("GET", kit, undefined, "amir")).toMatchObject({
    body: { data: { alreadyRegistered: true, productsInKit: [{ alreadyRegistered: true }, {}] } },
  });
});

test("gifts cost points, and nobody orders more than they can pay", async () => {
  const points = async () =>
    (
      await call(
        "POST",
        "/api/report-service/campaignReport/participated/points/byUser",
        {},
        "amir",
      )
    ).body;
  const order = (giftId: number, quantity: number) =>
    call("POST", "/api/campaign-service/gift/order/create", { giftId, quantity }, "amir");

  expect(await points()).toEqual({ data: { balanceAmount: 1250 } });
  expect((await order(403, 2)).body).toEqual({ data: { failed: false } });
  expect(await points()).toEqual({ data: { balanceAmount: 950 } });
  for (const [gift, quantity, errorCode] of [
    [404, 1, "GOE0201"],
    [404, 99, "GOE0203"],
    [403, 4, "GOE0204"],
    [403, -4, "GOE0202"],
  ] as const)
    expect((await order(gift, quantity)).body).toMatchObject({
      data: { failed: true, exception: { errorCode } },
    });
  expect(await points()).toEqual({ data: { balanceAmount: 950 } });
});

test("only a valid access token opens a member's record", async () => {
  const member = backend.world.members[0]!;
  const { accessToken, refreshToken } = issueTokens(backend.world, member);
  backend.world.tokens.accessSeconds = -1;
  const expired = issueTokens(backend.world, member).accessToken;
  const status = async (token: string) => {
    const headers = { authorization: `Bearer ${token}` };
    return (await fetch(`${backend.url}/api/user-service/consumer/detail`, { headers })).status;
  };
  expect(await status(accessToken)).toBe(200);
  expect(await status(`${accessToken.slice(0, -2)}xx`)).toBe(401);
  expect(await status(refreshToken)).toBe(401);
  expect(await status(expired)).toBe(401);
  expect(await status("")).toBe(401);
});

test("uploads come back as they were, and only pictures and documents are taken", async () => {
  const upload = (type: string) =>
    call("POST", "/api/product-service/blob/banner/base64File", {
      base64String: `data:${type};base64,aGVsbG8=`,
    });
  const { body } = await upload("image/png");
  const picture = await fetch((body as { data: { uri: string } }).data.uri);
  expect([picture.headers.get("content-type"), await picture.text()]).toEqual([
    "image/png",
    "hello",
  ]);
  expect((await upload("text/html")).status).toBe(400);
});

test("the error for a port in use names the port", async () => {
  await expect(startBackend({ port: backend.port })).rejects.toThrow(PortTakenError);
});
