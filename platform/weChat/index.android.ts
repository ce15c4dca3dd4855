import { DeviceEventEmitter, type EmitterSubscription, NativeModules } from "react-native";

import { type WeChat, WeChatError } from "./contract";

type Answer = (failure: string | null, result?: boolean) => void;

/** The native half of react-native-wechat-lib. Its JavaScript half asks for it by a name that phones no longer know. */
interface Kit {
  registerApp(appId: string, universalLink: string, answer: Answer): void;
  isWXAppInstalled(answer: Answer): void;
  sendAuthRequest(scope: string, state: string, answer: Answer): void;
  shareLocalImage(image: { imageUrl: string; scene: number }, answer: Answer): void;
  /** Calls back only when it has failed. */
  launchMiniProgram(
    program: { userName: string; path: string; miniProgramType: number },
    answer: Answer,
  ): void;
}

/** WeChat's answer once the member has decided there. */
interface Decision {
  type: string;
  errCode: number;
  code?: string;
  state?: string;
}

const scenes = { chat: 0, moments: 1 };
const versions = { released: 0, preview: 2 };

function ask(call: (kit: Kit, answer: Answer) => void): Promise<boolean> {
  const kit = NativeModules["RCTWeChat"] as Kit | null | undefined;
  return new Promise((resolve, reject) => {
    if (!kit) throw new WeChatError("This build has no WeChat kit");
    call(kit, (failure, result = false) => {
      if (failure) reject(new WeChatError(failure));
      else resolve(result);
    });
  });
}

async function request(call: (kit: Kit, answer: Answer) => void): Promise<void> {
  if (!(await ask(call))) throw new WeChatError("WeChat did not take the request");
}

/** Rejects before the registration. */
const isInstalled = () =>
  ask((kit, answer) => {
    kit.isWXAppInstalled(answer);
  });

let decision: EmitterSubscription | undefined;

export const weChat: WeChat = {
  isReachable: true,
  async register(appId, universalLink) {
    // When WeChat is missing, this resolves with false, as when WeChat refuses the registration.
    await ask((kit, answer) => {
      kit.registerApp(appId, universalLink, answer);
    });
    return isInstalled();
  },
  authorize: (scope, state) =>
    new Promise((resolve, reject) => {
      // Each code is valid once, so only the newest request gets it.
      decision?.remove();
      const mine = DeviceEventEmitter.addListener("WeChat_Resp", (made: Decision) => {
        if (made.type !== "SendAuth.Resp") return;
        mine.remove();
        // Any app could send such an answer, but only WeChat knows the `state` of the request.
        if (made.errCode === 0 && made.code && made.state === state) resolve({ code: made.code });
        else reject(new WeChatError(`No grant, for reason ${made.errCode}`));
      });
      decision = mine;
      request((kit, answer) => {
        kit.sendAuthRequest(scope, state, answer);
      }).catch((failure: unknown) => {
        mine.remove();
        reject(failure);
      });
    }),
  async shareImage(uri, scene) {
    // Sharing before the registration would crash the app in the kit.
    await isInstalled();
    await request((kit, answer) => {
      kit.shareLocalImage({ imageUrl: uri, scene: scenes[scene] }, answer);
    });
  },
  async openMiniProgram(id, version) {
    const program = { userName: id, path: "", miniProgramType: versions[version] };
    const failed = ask((kit, answer) => {
      kit.launchMiniProgram(program, answer);
    });
    // The kit answers in order, so once it has answered this question, the launch has not failed.
    await Promise.race([failed, isInstalled()]);
  },
};
