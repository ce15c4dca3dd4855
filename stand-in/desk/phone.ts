import { connectivityPages } from "#/connectivity-module";
import { pressBack } from "#/platform/back";
import { plugInCentral } from "#/platform/bluetooth";
import { plugInNfc } from "#/platform/nfc";
import { permissionNames, type PermissionName } from "#/platform/permissions/contract";
import type { PushMessage } from "#/platform/push/contract";
import type { ShareContent, ShareResult } from "#/platform/share/contract";
import { phone, phoneSignals } from "#/platform/standIn";
import { WeChatError } from "#/platform/weChat/contract";

import type { BluetoothTools, NfcTools } from "../tools";
import { nfcToolsAtRest, toolsAtRest } from "../tools/toolsAtRest";
import type { HeldCode } from "./codePictures";
import { cookies } from "./cookies";
import { lateCentral } from "./lateCentral";
import { lateReader } from "./lateReader";
import { type Answer, type PermissionGroup, phoneSettings, visitSettings } from "./phoneSettings";
import { loadedTools, loadTools } from "./toolsNearby";

/** Simulates a phone and its owner in a browser. People and tests use it as `desk` of the page. */

/** The phone shows one permission dialog for each group. */
const groupOf: Record<PermissionName, PermissionGroup> = {
  [permissionNames.camera]: "camera",
  [permissionNames.fineLocation]: "location",
  [permissionNames.coarseLocation]: "location",
  [permissionNames.bluetoothScan]: "bluetooth",
  [permissionNames.bluetoothConnect]: "bluetooth",
  [permissionNames.contacts]: "contacts",
  [permissionNames.notifications]: "notifications",
};

/** Somebody has to read the dialog, and the app may explain it meanwhile. */
const answerDelayMs = 300;

type ShareEnd = "completed" | "dismissed" | "failed";
const sharedContents: (ShareContent & { target?: string })[] = [];
let nextShare: ShareEnd = "completed";

function share(content: ShareContent, target?: string): Promise<ShareResult> {
  sharedContents.push({ ...content, ...(target && { target }) });
  const end = nextShare;
  nextShare = "completed";
  return end === "failed"
    ? Promise.reject(new Error("Nothing could be shared"))
    : Promise.resolve(end);
}

Object.assign(phone, {
  heldPermission(permission) {
    const answer = phoneSettings.permission(groupOf[permission]);
    if (answer === "never") return "never_ask_again";
    return answer === "asked" ? "granted" : "ask";
  },
  async askPermission(permission) {
    const group = groupOf[permission];
    await new Promise((resolve) => setTimeout(resolve, answerDelayMs));
    if (phoneSettings.permission(group) === "denied") return "denied";
    phoneSettings.answered(group);
    return "granted";
  },
  locationEnabled: () => phoneSettings.isOn("location"),
  openSettings: (page) => phoneSettings.open(page),
  position: () => ({ latitude: 31.2304, longitude: 121.4737, accuracy: 10, time: Date.now() }),
  contacts: () =>
    Promise.resolve([
      {
        displayName: "Ana Costa",
        givenName: "Ana",
        familyName: "Costa",
        phoneNumbers: ["+55 11 91234-5678"],
      },
      {
        displayName: "",
        givenName: "Ben",
        familyName: "Miller",
        phoneNumbers: ["0171 2345678", "030 123456"],
      },
      { displayName: "李伟", givenName: "伟", familyName: "李", phoneNumbers: ["138 0013 8000"] },
      { displayName: "Workshop", givenName: "", familyName: "", phoneNumbers: [] },
      { displayName: "张敏", givenName: "敏", familyName: "张", phoneNumbers: ["139 0013 9000"] },
    ]),
  cookies,
  followTopic: (topic, isJoined) => phoneSettings.followTopic(topic, isJoined),
  share,
  weChat: {
    isReachable: true,
    register: () => Promise.resolve(phoneSettings.isOn("weChat")),
    authorize: () =>
      nextShare === "completed"
        ? Promise.resolve({ code: "desk-grant" })
        : Promise.reject(new WeChatError("The member refused")),
    async shareImage(uri, scene) {
      await share({ url: uri, type: "image/png" }, `wechat ${scene}`);
    },
    async openMiniProgram(id, version) {
      await share({ title: id }, `wechat mini program, ${version}`);
    },
  },
} satisfies Partial<typeof phone>);

// The code that reads and draws barcodes is large, so it loads with the first use of the camera.
const scene = () => import("./scene");

let cameraClosings = 0;
if (typeof navigator.mediaDevices === "object") {
  navigator.mediaDevices.getUserMedia = async () =>
    (await scene()).openCamera(() => {
      cameraClosings++;
    });
}

const bluetoothTools = async () => (await loadTools()).bluetooth;
const nfcTools = async () => (await loadTools()).nfc;
const isNfcTool = (id: string) => nfcToolsAtRest.some((tool) => tool.id === id);
const toolsWith = (id: string) => (isNfcTool(id) ? nfcTools() : bluetoothTools());
plugInCentral(lateCentral(async () => (await bluetoothTools()).central));
plugInNfc(lateReader(async () => (await nfcTools()).reader));

/** The pattern of the Data Matrix codes on tools and boxes; any other text becomes a QR code. */
const matrixText = /8010\W*\w{10}\W*8011|^\W*01\W*\d{14}/;

function heldCode(code: string | (Partial<HeldCode> & { text: string })): HeldCode | undefined {
  const { text, kind, inverted } = typeof code === "string" ? { text: code } : code;
  if (text === "") return undefined;
  return { text, inverted, kind: kind ?? (matrixText.test(text) ? "dataMatrix" : "qr") };
}

export const desk = {
  back: () => pressBack(),
  /** The phone's settings, and the page of them that the app has opened. */
  settings: () => phoneSettings.all(),
  permission(group: PermissionGroup, answer: Answer) {
    visitSettings(() => {
      phoneSettings.choose(group, answer);
      loadedTools()?.bluetooth.allow(!phoneSettings.isRefused("bluetooth"));
    });
  },
  async radio(radio: "bluetooth" | "nfc" | "location", on: boolean) {
    if (radio === "nfc") {
      const { reader } = await nfcTools();
      visitSettings(() => {
        phoneSettings.turn(radio, on);
        reader.switch(on);
      });
      return;
    }
    if (radio === "bluetooth") (await bluetoothTools()).radio(on);
    const isChange = on !== phoneSettings.isOn(radio);
    phoneSettings.turn(radio, on);
    if (radio === "location" && isChange) phoneSignals.locationSwitched.tell(on);
  },
  /** Sets whether WeChat is installed. */
  weChat(installed: boolean) {
    phoneSettings.turn("weChat", installed);
  },
  async show(code: Parameters<typeof heldCode>[0]) {
    await (await scene()).holdBeforeCamera(heldCode(code));
  },
  /** How often the app has closed the camera. */
  cameraClosings: () => cameraClosings,
  /** Sends a push message. `opened`: it arrived while the app was in the background, and the member taps it. */
  push({ opened = false, ...message }: Partial<PushMessage> & { opened?: boolean }) {
    const arrived = { ...message, data: message.data ?? {} };
    (opened ? phoneSignals.pushOpened : phoneSignals.pushReceived).tell(arrived);
  },
  shared: () => sharedContents,
  answerShare(end: ShareEnd) {
    nextShare = end;
  },

  tools: () => {
    const { bluetooth, nfc } = loadedTools() ?? {};
    return [...(bluetooth?.tools() ?? toolsAtRest), ...(nfc?.tools() ?? nfcToolsAtRest)];
  },
  wake: async (id: string) => {
    (await toolsWith(id)).wake(id);
  },
  /** Holds an NFC tool to the phone, replacing any other. */
  hold: async (id: string) => {
    (await nfcTools()).hold(id);
  },
  takeAway: async () => {
    (await nfcTools()).takeAway();
  },
  press: async (id: string) => {
    (await bluetoothTools()).press(id);
  },
  drop: async (id: string) => {
    (await toolsWith(id)).drop(id);
  },
  send: async (...event: Parameters<BluetoothTools["send"]> | Parameters<NfcTools["send"]>) => {
    if (isNfcTool(event[0])) (await nfcTools()).send(...(event as Parameters<NfcTools["send"]>));
    else (await bluetoothTools()).send(...(event as Parameters<BluetoothTools["send"]>));
  },
  fail: async (...fault: Parameters<BluetoothTools["fail"]> | Parameters<NfcTools["fail"]>) => {
    if (isNfcTool(fault[0])) (await nfcTools()).fail(...(fault as Parameters<NfcTools["fail"]>));
    else (await bluetoothTools()).fail(...(fault as Parameters<BluetoothTools["fail"]>));
  },
  /** Makes the current scan for Bluetooth tools fail, or else the next one. */
  failScan: async () => {
    (await bluetoothTools()).failScan();
  },
  /** Adds so many Bluetooth tools, all of which advertise ten times a second until the app restarts. */
  crowd: async (count: number) => {
    (await bluetoothTools()).crowd(count);
  },
  /** Every frame between phone and tools in hex, with an explanation, oldest first. */
  wire: () => loadedTools()?.bluetooth.wire.entries ?? [],
  /** The library that the app uses for Bluetooth tools, for trying it without a page. */
  toolsSdk: async () => (await import("../tools")).ptBleManager(),
  /** The library that the app uses to read and set NFC tools. */
  async nfcSdk() {
    // First the app has to set its region, which decides the supported tools.
    await connectivityPages();
    return (await import("#/connectivity-module/shell/nfcManager")).nfcManager;
  },
  /**
   * Everything that the tools' part of the app depends on: its calls to the tools' cloud, the phone's functions, the
   * texts.
   */
  async toolsEnvironment() {
    // First the app has to pass its settings to that part.
    await connectivityPages();
    return (await import("#/connectivity-module/shell/environment")).environment;
  },
  /** The Redux store of that part. */
  async toolsStore() {
    await connectivityPages();
    return (await import("#/connectivity-module/shell/store")).connectivityStore;
  },
};

Object.assign(window, { desk });
