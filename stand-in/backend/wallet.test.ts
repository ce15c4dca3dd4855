import { afterAll, beforeAll, expect, test } from "vitest";

import { type Backend, startBackend } from "./server";
import { issueTokens } from "./tokens";

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

async function ask(method: string, path: string, body?: object) {
  const priya = backend.world.members.find(({ key }) => key === "priya")!;
  const reply = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: { authorization: `Bearer ${issueTokens(backend.world, priya).accessToken}` },
    body: JSON.stringify(body),
  });
  return ((await reply.json()) as { data: unknown }).data;
}

const statistics = () =>
  ask("POST", "/report-service/campaignReport/participated/cashes/byUser", {});
const order = (amount: number, otp: string | undefined) =>
  ask("POST", "/campaign-service/cashback/order/create", {
    amount,
    otp,
    payWay: "UPI",
    virtualAddress: "priya@okaxis",
  });
const newCode = async () => {
  await ask("POST", "/campaign-service/pay/paytm/sendOTP/UPI", { country: "IN" });
  return /\d{6}/.exec(backend.world.sms.at(-1)?.text ?? "")?.[0];
};

test("cash goes out once for each code, up to the limit of the day", async () => {
  await ask("POST", "/campaign-service/pay/payment/status");
  const before = { balanceAmount: 1678.25, processingAmount: 0, consumedAmount: 2300 };
  expect(await statistics()).toMatchObject(before);

  const code = await newCode();
  expect(await order(400, "none")).toMatchObject({ exception: { errorCode: "COE0204" } });
  expect(await order(400, code)).toEqual({ failed: false });
  expect(await order(400, code)).toMatchObject({ exception: { errorCode: "COE0204" } });
  expect(await order(601, await newCode())).toMatchObject({ exception: { errorCode: "COE0106" } });
  const after = { balanceAmount: 1278.25, processingAmount: 400, consumedAmount: 2300 };
  expect(await statistics()).toMatchObject(after);

  await ask("POST", "/campaign-service/pay/payment/status");
  expect(await statistics()).toMatchObject({ processingAmount: 0, consumedAmount: 2700 });
});
