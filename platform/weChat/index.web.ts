import { phone } from "../standIn";
import type { WeChat } from "./contract";
import { noWeChat } from "./noWeChat";

/** Looked up at each call: the stand-in may be plugged in after this file has loaded. */
const current = () => phone.weChat ?? noWeChat;

export const weChat: WeChat = {
  get isReachable() {
    return current().isReachable;
  },
  register: (...registration) => current().register(...registration),
  authorize: (...question) => current().authorize(...question),
  shareImage: (...image) => current().shareImage(...image),
  openMiniProgram: (...program) => current().openMiniProgram(...program),
};
