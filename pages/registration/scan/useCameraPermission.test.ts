// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import type { PermissionAnswer } from "#/platform/permissions/contract";

import { useCameraPermission } from "./useCameraPermission";

const phone = vi.hoisted(() => ({ isAllowed: false }));
vi.mock("#/platform/permissions", () => ({
  permissions: {
    check: async (): Promise<PermissionAnswer> => (phone.isAllowed ? "granted" : "denied"),
    request: async (): Promise<PermissionAnswer[]> => ["denied"],
  },
}));

const comeBack = () => act(async () => document.dispatchEvent(new Event("visibilitychange")));

test("a camera that was refused opens once the phone's settings allow it", async () => {
  const { result } = renderHook(() => useCameraPermission());
  await vi.waitFor(() => expect(result.current).toBe("refused"), 30_000);
  await comeBack();
  expect(result.current).toBe("refused");
  phone.isAllowed = true;
  await comeBack();
  expect(result.current).toBe("granted");
});
