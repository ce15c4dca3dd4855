import { expect, test, vi } from "vitest";

import { type ShippingAddress, shippingAddressApi } from "#/foundation/api/shippingAddresses";
import { LoginEndedFailure, memberSession } from "#/foundation/session/memberSession";

import { addressSaver } from "./storedAddresses";

test("an address that is saved once more is not stored for whoever has logged in meanwhile", async () => {
  const post = vi.spyOn(shippingAddressApi, "saveShippingAddress");
  vi.spyOn(shippingAddressApi, "getShippingAddress").mockImplementation(async () => {
    memberSession.end("loggedOut");
    return { data: { data: [] } } as never;
  });
  const save = addressSaver();
  const address: ShippingAddress = { shippingUserName: "Amir" };
  post.mockRejectedValueOnce(new Error("timeout"));
  await expect(save(address)).rejects.toThrow("timeout");
  await expect(save(address)).rejects.toThrow(LoginEndedFailure);
  expect(post).toHaveBeenCalledOnce();
});
