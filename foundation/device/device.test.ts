import { beforeEach, expect, test, vi } from "vitest";

import { permissions } from "../../platform/permissions";
import { permissionNames } from "../../platform/permissions/contract";
import { mainStore } from "../store/mainStore";
import { compareAppVersion } from "./appVersion";
import { getAndroidPermission } from "./permission";

test.each([
  ["1.9.9", "1.10.0", true],
  ["1.10.0", "1.9.9", false],
  ["1.2", "1.2.1", true],
  ["1.2.1", "1.2", false],
  ["1.2", "1.2", false],
  ["1.2", "1.x.1", false],
  ["", "1.2", false],
  ["1.2", undefined, false],
])("to an app of version %j, %j is newer: %j", (installed, offered, newer) => {
  expect(compareAppVersion(installed, offered)).toBe(newer);
});

const { camera, contacts } = permissionNames;
const common = () => mainStore.getState().common;

beforeEach(() => {
  mainStore.dispatch({ type: "USER_LOGOUT" });
  vi.spyOn(permissions, "check").mockResolvedValue(false);
  vi.spyOn(console, "warn").mockImplementation(() => {});
});

test.each<[string, () => Promise<("granted" | "denied")[]>, string]>([
  ["grants", async () => ["granted", "denied"], "granted"],
  ["refuses", async () => ["denied", "granted"], "refused"],
  ["fails to ask for", () => Promise.reject(new Error("no window")), "refused"],
])(
  "the reason shows while the phone %s a permission, and no longer",
  async (_name, answer, end) => {
    vi.spyOn(permissions, "request").mockImplementation(() => {
      expect(common().permissionReasonPopup.current).toBe(camera);
      expect(mainStore.getState().commonWithoutCache.permissionReasonPopupInitialized).toBe(true);
      return answer();
    });
    const ends: string[] = [];
    await getAndroidPermission(
      [camera, contacts],
      () => ends.push("granted"),
      () => ends.push("refused"),
    );
    expect(ends).toEqual([end]);
    expect(common().permissionReasonPopup).toEqual({ current: "", neverAskAgain: [camera] });
  },
);
