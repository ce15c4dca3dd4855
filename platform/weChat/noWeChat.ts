import { type WeChat, WeChatError } from "./contract";

const absent = () => Promise.reject(new WeChatError("This app has no way to WeChat"));

export const noWeChat: WeChat = {
  isReachable: false,
  register: absent,
  authorize: absent,
  shareImage: absent,
  openMiniProgram: absent,
};
