import { type WeChat, WeChatError } from "./contract";

// Its native half is missing where a build leaves it out, and then already loading it fails.
const kit = () => import("react-native-wechat-lib");

async function withKit<T>(
  use: (kit: typeof import("react-native-wechat-lib")) => Promise<T>,
): Promise<T> {
  try {
    return await use(await kit());
  } catch (cause) {
    throw new WeChatError(cause instanceof Error ? cause.message : String(cause), { cause });
  }
}

const scenes = { chat: 0, moments: 1 };
const versions = { released: 0, preview: 2 };

export const weChat: WeChat = {
  register: (appId, universalLink) =>
    withKit(async ({ registerApp }) => {
      await registerApp(appId, universalLink);
    }),
  isInstalled: () => withKit(({ isWXAppInstalled }) => isWXAppInstalled()),
  authorize: (scope, state) =>
    withKit(async ({ sendAuthRequest }) => {
      const { code, state: answered } = await sendAuthRequest(scope, state);
      // Any app may send such an answer; only WeChat knows the question.
      if (!code || answered !== state)
        throw new Error("The answer belongs to no question of this app");
      return { code };
    }),
  shareImage: (uri, scene) =>
    withKit(async ({ shareLocalImage }) => {
      await shareLocalImage({ imageUrl: uri, scene: scenes[scene] });
    }),
  openMiniProgram: (id, version) =>
    withKit(async ({ launchMiniProgram }) => {
      await launchMiniProgram({ userName: id, miniProgramType: versions[version] });
    }),
};
