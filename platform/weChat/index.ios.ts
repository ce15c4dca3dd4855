import { noWeChat } from "./noWeChat";

/**
 * No kit for iPhones holds. One can't be linked; the other has no part for simulators on Apple's chips and hands over no
 * picture above 64 KB.
 */
export const weChat = noWeChat;
