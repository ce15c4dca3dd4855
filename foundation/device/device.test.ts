import { beforeEach, expect, onTestFinished, test, vi } from "vitest";

import { device } from "#/platform/device";
import { permissions } from "#/platform/permissions";
import { permissionNames } from "#/platform/permissions/contract";

import { mainStore } from "../store/mainStore";
import { compareAppVersion, getAppVersion } from "./appVersion";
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

/** The facts of another phone, for one test. */
function become<Facts extends object>(facility: Facts, facts: Partial<Facts>) {
  const usual = { ...facility };
  onTestFinished(() => void Object.assign(facility, usual));
  Object.assign(facility, facts);
}

test.each([
  ["androidStores", "Google", "IN", "Android_Consumer", "https://play.google.com/store/apps/"],
  ["androidStores", "Xiaomi", "CN", "Android_Consumer", "mimarket://details?id=com.tradeloom"],
  ["appStore", "Apple", "CN", "IOS_Consumer", "https://apps.apple.com/my/app/id0000000000"],
] as const)(
  "a phone with %s of %s finds the app's next version in %s",
  (store, brand, area, key, page) => {
    become(device, { store, brand });
    const [, platformKey, address] = getAppVersion(area);
    expect(platformKey).toBe(key);
    expect(address).toContain(page);
  },
);

const { camera, contacts } = permissionNames;
const common = () => mainStore.getState().common;

beforeEach(() => {
  mainStore.dispatch({ type: "USER_LOGOUT" });
  vi.spyOn(permissions, "check").mockResolvedValue("denied");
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

test("a phone that gives the reason itself gets no second one from the app", async () => {
  become(permissions, { dialogGivesReason: true });
  const before = common().permissionReasonPopup;
  vi.spyOn(permissions, "request").mockImplementation(async () => {
    expect(common().permissionReasonPopup).toBe(before);
    return ["granted"];
  });
  const granted = vi.fn<() => void>();
  await getAndroidPermission([camera], granted);
  expect(granted).toHaveBeenCalled();
  expect(common().permissionReasonPopup).toBe(before);
});
