import { expect, test } from "./app";

test("a tool that is held to the phone tells its record and takes a setting", async ({ app }) => {
  await app.goto("/app/");
  await app.waitForFunction(() => "desk" in window);
  const nfc = await app.evaluateHandle(() => window.desk.nfcSdk());
  const tap = async (id: string) => {
    const waiting = nfc.evaluateHandle((manager) => manager.startSession());
    await app.evaluate((held) => window.desk.hold(held), id);
    return waiting;
  };

  const lurit = await tap("lurit");
  expect(await lurit.evaluate((tool) => tool.read())).toMatchObject({
    BASIC_INFO: { productName: "QTA 18V-650 T Pro", serialNumber: "524000106" },
    HMI_LOCK: { isHmiLocked: 0 },
  });
  await lurit.evaluate((tool) => tool.write("HMI_LOCK", { isHmiLocked: 1 }));
  await nfc.evaluate((manager) => manager.endSession());
  await app.evaluate(() => window.desk.takeAway());
  const settings = await app.evaluate(
    () => window.desk.tools().find(({ id }) => id === "lurit")?.settings,
  );
  expect(settings).toMatchObject({ HMI_LOCK: { isHmiLocked: 1 } });
  const meanings = await app.evaluate(() => window.desk.wire().map(({ meaning }) => meaning));
  expect(meanings.join()).toContain('"HMI_LOCK":{"isHmiLocked":1}');

  const wistel = await tap("wistelP");
  const refusal = await wistel.evaluate((tool) =>
    tool.write("HMI_LOCK", { isHmiLocked: 1 }).then(
      () => undefined,
      (error: Error) => [error.message, error.cause],
    ),
  );
  expect(refusal).toEqual(["UnsupportedFeature", "cannot write HMI_LOCK"]);
});
