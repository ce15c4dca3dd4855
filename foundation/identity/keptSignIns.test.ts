import { beforeEach, expect, test, vi } from "vitest";

import { keyValue } from "#/platform/keyValue";
import { memoryStorage } from "#/platform/keyValue/memoryStorage";
import { secrets } from "#/platform/secrets";

import { forgetSignIns, keptCookies } from "./keptSignIns";

const { disk, storage, failNext } = memoryStorage();
vi.mock("#/platform/secrets", () => ({
  secrets: { seal: async (text: string) => btoa(text), open: async (text: string) => atob(text) },
}));

const signIn = (value: string) => ({ GOOGLE: { cookie: { KEY: { name: "KEY", value } } } });

beforeEach(() => {
  for (const method of ["get", "set", "remove"] as const)
    vi.spyOn(keyValue, method).mockImplementation(storage[method] as never);
});

test("sign-ins are kept during a login, and never lie in the open", async () => {
  await keptCookies.change(() => signIn("secret"));
  expect([...disk.values()].join()).not.toContain("secret");
  expect(await keptCookies.read()).toEqual(signIn("secret"));
});

test("the end of a login forgets its sign-ins, also one that is about to be stored, but not the next one's", async () => {
  let seal = () => {};
  const sealing = vi
    .spyOn(secrets, "seal")
    .mockReturnValueOnce(new Promise((resolve) => (seal = () => resolve(btoa("{}")))));
  const late = keptCookies.change(() => signIn("Amir"));
  forgetSignIns();
  const next = keptCookies.change((held) => ({ ...held, ...signIn("Ana") }));
  await vi.waitFor(() => expect(sealing).toHaveBeenCalledOnce());
  seal();
  await Promise.all([late, next]);
  expect(await keptCookies.read()).toEqual(signIn("Ana"));
});

test("a storage that fails once forgets them a moment later", async () => {
  await keptCookies.change(() => signIn("Amir"));
  failNext(1);
  await keptCookies.forget();
  expect(disk.size).toBe(0);
});
