import { phone } from "../standIn";
import { type WeChat, WeChatError } from "./contract";

const absent = () => Promise.reject(new WeChatError("There is no WeChat in a browser"));

const noWeChat: WeChat = {
  register: absent,
  authorize: absent,
  shareImage: absent,
  openMiniProgram: absent,
};

/** Asked anew at each call: the stand-in may be plugged in later than this file is loaded. */
const current = () => phone.weChat ?? noWeChat;

export const weChat: WeChat = {
  register: (...registration) => current().register(...registration),
  authorize: (...question) => current().authorize(...question),
  shareImage: (...image) => current().shareImage(...image),
  openMiniProgram: (...program) => current().openMiniProgram(...program),
};
