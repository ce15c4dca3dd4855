import { connectivityPages } from "../../connectivity-module";
import { pressBack } from "../../platform/back";
import { plugInCentral } from "../../platform/bluetooth";
import { plugInNfc } from "../../platform/nfc";
import { permissionNames, type PermissionName } from "../../platform/permissions/contract";
import type { PushMessage } from "../../platform/push/contract";
import type { ShareContent, ShareResult } from "../../platform/share/contract";
import { phone, phoneSignals } from "../../platform/standIn";
import { WeChatError } from "../../platform/weChat/contract";
import type { BluetoothTools, NfcTools } from "../tools";
import { nfcToolsAtRest, toolsAtRest } from "../tools/toolsAtRest";
import type { HeldCode } from "./codePictures";
import { lateCentral } from "./lateCentral";
import { lateReader } from "./lateReader";

/** A phone and its owner, for a browser that is neither. The page's `desk` holds it, for people and for tests. */

type PermissionGroup =
  | "camera"
  | "location"
  | "bluetooth"
  | "contacts"
  | "photos"
  | "notifications";
type Answer = "granted" | "denied" | "never";

/** The phone asks one question for each group. */
const groupOf: Record<PermissionName, PermissionGroup> = {
  [permissionNames.camera]: "camera",
  [permissionNames.fineLocation]: "location",
  [permissionNames.coarseLocation]: "location",
  [permissionNames.bluetoothScan]: "bluetooth",
  [permissionNames.bluetoothConnect]: "bluetooth",
  [permissionNames.contacts]: "contacts",
  [permissionNames.photos]: "photos",
  [permissionNames.notifications]: "notifications",
};

/** "asked": granted, and the phone does not ask again. A phone keeps this while the app restarts. */
type Held = Partial<Record<PermissionGroup, Answer | "asked">>;
const memoryKey = "phonePermissions";
const held = JSON.parse(localStorage.getItem(memoryKey) ?? "{}") as Held;

function hold(group: PermissionGroup, answer: Answer | "asked"): void {
  held[group] = answer;
  localStorage.setItem(memoryKey, JSON.stringify(held));
}

/** Somebody has to read the question, and the app may explain it meanwhile. */
const answerDelayMs = 300;

let locationOn = true;
let hasWeChat = true;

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
    const answer = held[groupOf[permission]];
    if (answer === "never") return "never_ask_again";
    return answer === "asked" ? "granted" : "ask";
  },
  async askPermission(permission) {
    const group = groupOf[permission];
    await new Promise((resolve) => setTimeout(resolve, answerDelayMs));
    if (held[group] === "denied") return "denied";
    hold(group, "asked");
    return "granted";
  },
  locationEnabled: () => locationOn,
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
  share,
  weChat: {
    register: () => Promise.resolve(),
    isInstalled: () => Promise.resolve(hasWeChat),
    authorize: () =>
      nextShare === "completed"
        ? Promise.resolve({ code: "desk-grant" })
        : Promise.reject(new WeChatError("The member refused")),
    async shareImage(uri, scene) {
      await share({ file: { uri, mime: "image/png", name: "" } }, `wechat ${scene}`);
    },
    async openMiniProgram(id, version) {
      await share({ title: id }, `wechat mini program, ${version}`);
    },
  },
} satisfies Partial<typeof phone>);

// The reader and the drawing of codes are large: they come with the first look through the camera.
const scene = () => import("./scene");

let cameraClosings = 0;
if (typeof navigator.mediaDevices === "object") {
  navigator.mediaDevices.getUserMedia = async () =>
    (await scene()).openCamera(() => {
      cameraClosings++;
    });
}

// The tools answer in the app's own messages, which are large: they come when somebody first needs a tool.
let tools: BluetoothTools | undefined;
let nfcTools: NfcTools | undefined;
let loading: Promise<BluetoothTools> | undefined;
const loadTools = () =>
  (loading ??= import("../tools").then((loaded) => {
    tools = new loaded.BluetoothTools();
    tools.allow(mayUseBluetooth());
    nfcTools = new loaded.NfcTools(tools.wire);
    return tools;
  }));
async function loadNfcTools(): Promise<NfcTools> {
  await loadTools();
  if (!nfcTools) throw new Error("The NFC tools were not loaded.");
  return nfcTools;
}
const isNfcTool = (id: string) => nfcToolsAtRest.some((tool) => tool.id === id);
const mayUseBluetooth = () => held.bluetooth !== "denied" && held.bluetooth !== "never";
plugInCentral(lateCentral(async () => (await loadTools()).central));
plugInNfc(lateReader(async () => (await loadNfcTools()).reader));

/** How Data Matrix codes of tools and boxes look; any other text alone is a QR code. */
const matrixText = /8010\W*\w{10}\W*8011|^\W*01\W*\d{14}/;

function heldCode(code: string | (Partial<HeldCode> & { text: string })): HeldCode | undefined {
  const { text, kind, inverted } = typeof code === "string" ? { text: code } : code;
  if (text === "") return undefined;
  return { text, inverted, kind: kind ?? (matrixText.test(text) ? "dataMatrix" : "qr") };
}

export const desk = {
  back: () => pressBack(),
  permission(group: PermissionGroup, answer: Answer) {
    hold(group, answer);
    tools?.allow(mayUseBluetooth());
  },
  async radio(radio: "bluetooth" | "nfc" | "location", on: boolean) {
    if (radio === "bluetooth") {
      (await loadTools()).radio(on);
    } else if (radio === "nfc") {
      (await loadNfcTools()).reader.switch(on);
    } else if (radio === "location" && on !== locationOn) {
      locationOn = on;
      phoneSignals.locationSwitched.tell(on);
    }
  },
  /** Whether WeChat is installed. */
  weChat(installed: boolean) {
    hasWeChat = installed;
  },
  async show(code: Parameters<typeof heldCode>[0]) {
    await (await scene()).holdBeforeCamera(heldCode(code));
  },
  /** How often the app has looked through the camera and has finished. */
  cameraClosings: () => cameraClosings,
  /** `opened`: it arrived while the app was in the background, and the member taps it. */
  push({ opened = false, ...message }: Partial<PushMessage> & { opened?: boolean }) {
    const arrived = { ...message, data: message.data ?? {} };
    (opened ? phoneSignals.pushOpened : phoneSignals.pushReceived).tell(arrived);
  },
  shared: () => sharedContents,
  answerShare(end: ShareEnd) {
    nextShare = end;
  },

  tools: () => [...(tools?.tools() ?? toolsAtRest), ...(nfcTools?.tools() ?? nfcToolsAtRest)],
  wake: async (id: string) => {
    (isNfcTool(id) ? await loadNfcTools() : await loadTools()).wake(id);
  },
  /** Holds an NFC tool to the phone, in place of any other. */
  hold: async (id: string) => {
    (await loadNfcTools()).hold(id);
  },
  takeAway: async () => {
    (await loadNfcTools()).takeAway();
  },
  press: async (id: string) => {
    (await loadTools()).press(id);
  },
  drop: async (id: string) => {
    (isNfcTool(id) ? await loadNfcTools() : await loadTools()).drop(id);
  },
  send: async (...event: Parameters<BluetoothTools["send"]> | Parameters<NfcTools["send"]>) => {
    if (isNfcTool(event[0]))
      (await loadNfcTools()).send(...(event as Parameters<NfcTools["send"]>));
    else (await loadTools()).send(...(event as Parameters<BluetoothTools["send"]>));
  },
  fail: async (...fault: Parameters<BluetoothTools["fail"]> | Parameters<NfcTools["fail"]>) => {
    if (isNfcTool(fault[0]))
      (await loadNfcTools()).fail(...(fault as Parameters<NfcTools["fail"]>));
    else (await loadTools()).fail(...(fault as Parameters<BluetoothTools["fail"]>));
  },
  /** Every frame between phone and tools in hex, with its meaning, oldest first. */
  wire: () => tools?.wire.entries ?? [],
  /** The library by which the app speaks with tools, for trying it without a page. */
  toolsSdk: async () => (await import("../tools")).ptBleManager(),
  /** The library by which the app reads and sets tools that are held to the phone. */
  async nfcSdk() {
    // The app tells where it runs, and so which tools it takes.
    await connectivityPages();
    return (await import("../../connectivity-module/shell/nfcManager")).nfcManager;
  },
  /** All that the tools' part of the app works with: its calls to the tools' cloud, the phone's facilities, the texts. */
  async toolsEnvironment() {
    // They take over what the app has told that part.
    await connectivityPages();
    return (await import("../../connectivity-module/shell/environment")).environment;
  },
  /** What that part knows, and what changes it. */
  async toolsStore() {
    await connectivityPages();
    return (await import("../../connectivity-module/shell/store")).connectivityStore;
  },
};

Object.assign(window, { desk });
