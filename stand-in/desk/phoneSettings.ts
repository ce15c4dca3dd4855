import type { Phone } from "#/platform/standIn";

export type Switch = "bluetooth" | "nfc" | "location" | "weChat";
export type PermissionGroup = "camera" | "location" | "bluetooth" | "contacts" | "notifications";
export type Answer = "granted" | "denied" | "never";
export type SettingsPage = Parameters<NonNullable<Phone["openSettings"]>>[0];

/** Survives a restart of the app, as on a phone. */
interface Held {
  off: readonly Switch[];
  /** "asked": granted, so the phone does not ask again. */
  permissions: Partial<Record<PermissionGroup, Answer | "asked">>;
  /** Those of the push service. The desk sends its messages to this phone only, so they change nothing. */
  topics?: readonly string[];
}

const key = "phoneSettings";
const nothingChosen: Held = { off: [], permissions: {} };
let held = JSON.parse(localStorage.getItem(key) ?? JSON.stringify(nothingChosen)) as Held;

/** The settings page that the app has opened, until something is changed. */
let opened: SettingsPage | undefined;

function hold(change: Partial<Held>): void {
  opened = undefined;
  held = { ...held, ...change };
  localStorage.setItem(key, JSON.stringify(held));
}

const tellWhoLooks = () => document.dispatchEvent(new Event("visibilitychange"));

/** The settings are another app: changing something there means leaving this one and coming back. */
export function visitSettings(change: () => void): void {
  Object.defineProperty(document, "visibilityState", { value: "hidden", configurable: true });
  tellWhoLooks();
  change();
  Reflect.deleteProperty(document, "visibilityState");
  tellWhoLooks();
}

export const phoneSettings = {
  isOn: (name: Switch) => !held.off.includes(name),
  turn(name: Switch, on: boolean) {
    const others = held.off.filter((each) => each !== name);
    hold({ off: on ? others : [...others, name] });
  },

  permission: (group: PermissionGroup) => held.permissions[group],
  isRefused: (group: PermissionGroup) =>
    held.permissions[group] === "denied" || held.permissions[group] === "never",
  /** Stores the member's answer to a permission dialog. */
  answered(group: PermissionGroup) {
    hold({ permissions: { ...held.permissions, [group]: "asked" } });
  },
  /** Sets the next answer. In the settings a permission that was denied before is granted without a dialog. */
  choose(group: PermissionGroup, answer: Answer) {
    const now = answer === "granted" && phoneSettings.isRefused(group) ? "asked" : answer;
    hold({ permissions: { ...held.permissions, [group]: now } });
  },

  followTopic(topic: string, isJoined: boolean) {
    const others = (held.topics ?? []).filter((each) => each !== topic);
    hold({ topics: isJoined ? [...others, topic] : others });
  },

  open(page: SettingsPage) {
    opened = page;
  },
  /** For showing them on the desk. */
  all: () => ({ ...held, opened }),
};
