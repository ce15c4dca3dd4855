import { chinaAfterSales } from "#/foundation/settings/appSettings";
import { links } from "#/platform/links";

// Only members in China read these pages, so they are in Chinese whatever the app's language.

export interface Link {
  words: string;
  open: () => void;
  isNumber?: boolean;
}

const number = (digits: string): Link => ({
  words: digits,
  open: () => void links.dial(digits),
  isNumber: true,
});

const page = (words: string, address: string): Link => ({
  words,
  open: () => void links.openPage(address),
});

const { fakeCheckHotline, fakeCheckPhone, fakeCheckPage, chatPage } = chinaAfterSales;

export const fakeCheck: {
  heading: string;
  steps: readonly (readonly (string | Link)[])[];
  labels: string;
} = {
  heading: "查询真伪方法",
  steps: [
    ["1.拨打", number(fakeCheckHotline), "或", number(fakeCheckPhone), "（选2）查询真伪；"],
    [
      "2.点击",
      page("我要查询真伪", fakeCheckPage),
      "，进入链接后输入16位有效防伪码和验证码，点击查询。",
    ],
    [
      "3.点击",
      page("在线查询真伪", chatPage),
      "，客服在线的时间为周一到周五：9:00-21:00 ，周六到周日：9:00-18:00 。",
    ],
  ],
  labels: "防伪标签的印刷说明：",
};

export const repairs = {
  hotline: "热线电话：",
  email: "邮箱：",
  address: "地址",
  process: "保修流程：",
  more: "如需了解更详细的信息，请阅读 ",
  standard: "产品保修评判参考标准",
};
