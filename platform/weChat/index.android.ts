import { DeviceEventEmitter, type EmitterSubscription, NativeModules } from "react-native";

import { type WeChat, WeChatError } from "./contract";

type Answer = (failure: string | null, result?: boolean) => void;

/** The native half of react-native-wechat-lib. Its other half asks for it by a name that no phone knows any more. */
interface Kit {
  registerApp(appId: string, universalLink: string, answer: Answer): void;
  isWXAppInstalled(answer: Answer): void;
  sendAuthRequest(scope: string, state: string, answer: Answer): void;
  shareLocalImage(image: { imageUrl: string; scene: number }, answer: Answer): void;
  /** Answers only when it has failed. */
  launchMiniProgram(
    program: { userName: string; path: string; miniProgramType: number },
    answer: Answer,
  ): void;
}

/** What WeChat sends back when the member has decided there. */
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

/** Fails before the registration. */
const isInstalled = () =>
  ask((kit, answer) => {
    kit.isWXAppInstalled(answer);
  });

let decision: EmitterSubscription | undefined;

export const weChat: WeChat = {
  isReachable: true,
  async register(appId, universalLink) {
    // Where WeChat is missing, this resolves with false like a registration that WeChat refuses.
    await ask((kit, answer) => {
      kit.registerApp(appId, universalLink, answer);
    });
    return isInstalled();
  },
  authorize: (scope, state) =>
    new Promise((resolve, reject) => {
      // Each code serves once, so it goes to the newest question only.
      decision?.remove();
      const mine = DeviceEventEmitter.addListener("WeChat_Resp", (made: Decision) => {
        if (made.type !== "SendAuth.Resp") return;
        mine.remove();
        // Any app may send such an answer; only WeChat knows the question.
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
    // The kit would end the app if it were asked to share before the registration.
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
    // The kit answers in turn.
    await Promise.race([failed, isInstalled()]);
  },
};
