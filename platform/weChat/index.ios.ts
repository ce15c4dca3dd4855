import { noWeChat } from "./noWeChat";

/**
 * There is no usable kit for iPhones. One can't be linked; the other does not support simulators on Apple's chips, and
 * passes on no picture above 64 KB.
 */
export const weChat = noWeChat;
