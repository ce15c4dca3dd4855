// What members in China read about the security label and about repairs under warranty.
import { brand, wordmark } from "../brand.mjs";
import { box, disc } from "../paper.mjs";
import { tools } from "../tools/index.mjs";
import { at, clip, fade, fill, marker, qrCode, shadow, stroke, text, weave } from "./stock.mjs";

const ink = "#24343f";
const green = "#00884A";
const pale = "#EAF3F9";
const middle = { anchor: "middle" };

const sheet = (height, title) =>
  fill(box(0, 0, 343, height, 10), pale) +
  clip(
    box(0, 0, 343, height, 10),
    fade(box(0, 0, 343, 44), ["#0a7cbd", brand.blue], { x2: 1, y2: 0 }) +
      weave(343, 44, "#fff", 0.06),
  ) +
  text(title, 16, 28, 16, "#fff");

/** The security label, 300 by 120. `isOpen`: the coating over its codes is scratched off. */
const label = (isOpen) =>
  shadow(fade(box(0, 0, 300, 120, 8), ["#ffffff", "#e3e9ee"]), 3, 0.25) +
  stroke(box(4, 4, 292, 112, 6), brand.blue, 1.4) +
  fill(wordmark(16, 16, 0.9), brand.blue) +
  text("正品防伪标签", 98, 31, 14, brand.deepBlue) +
  at(qrCode(62), 222, 44) +
  text("防伪码", 16, 62, 11, ink) +
  text("验证码", 16, 92, 11, ink) +
  (isOpen
    ? text("2048 3107 5526 9134", 56, 62, 13, ink) + text("7K4Q", 56, 92, 13, ink)
    : fade(box(56, 46, 150, 56, 4), ["#c3cad0", "#8f99a1"], { x2: 1 }) +
      stroke(
        "M64 96L114 52M88 98L140 52M114 98L166 52M140 98L190 54",
        "#fff",
        1.2,
        'opacity=".5"',
      ) +
      text("刮开涂层", 131, 80, 15, "#fff", middle));

const note = (number, line, y) => marker(number, 26, y - 5, 9) + text(line, 44, y, 13, ink);

const labelClosed = [
  343,
  246,
  3,
  sheet(246, "标签贴在机身或包装盒上") +
    at(label(false), 21, 62) +
    marker(1, 62, 66) +
    marker(2, 152, 166) +
    note(1, "品牌标志印刷清晰，边缘没有毛刺", 206) +
    note(2, "灰色涂层完整，没有刮过", 230),
];

const labelOpen = [
  343,
  372,
  3,
  sheet(372, "刮开涂层后") +
    at(label(true), 21, 62) +
    marker(1, 223, 119) +
    marker(2, 128, 149) +
    marker(3, 318, 104) +
    note(1, "16位防伪码，每件产品各不相同", 212) +
    note(2, "4位验证码，查询时一同输入", 238) +
    note(3, "也可以扫描二维码查询", 264) +
    fill(box(16, 284, 311, 72, 8), "#fff") +
    at(tools["numbra4/cmb18v90c"], 14, 286, 0.165) +
    text("首次查询显示“正品”。", 122, 315, 13, green) +
    text("如提示已被多次查询，请谨慎购买。", 122, 338, 12, ink),
];

const handset =
  "M-9 -9C-11 -3 -3 8 5 10C8 10 10 8 10 5L5 1L2 4C-1 3 -3 0 -4 -3L-1 -5L-4 -10C-6 -11 -8 -11 -9 -9Z";
const parcelSign = "M-10 -5L0 -10L10 -5V6L0 11L-10 6ZM-10 -5L0 0L10 -5M0 0V11";
const lens = "M-3 -3m-7 0a7 7 0 1 0 14 0a7 7 0 1 0 -14 0M2 2L10 10";
const spanner = "M-9 9L2 -2M2 -2C-1 -8 4 -12 8 -10L4 -6L6 -4L10 -8C12 -4 8 1 2 -2";
const home = "M-10 0L0 -9L10 0M-7 -2V9H7V-2M-2 9V3H2V9";

const steps = [
  [handset, "联系我们", "拨打热线，说明型号和故障。"],
  [parcelSign, "寄送工具", "附上发票和保修卡，不要寄电池。"],
  [lens, "检测", "收到后两个工作日内告知结果。"],
  [spanner, "维修", "保修范围内免费，其他先报价。"],
  [home, "寄回", "修好的工具寄到您填写的地址。"],
];

const repairSteps = [
  343,
  416,
  3,
  sheet(416, "五步完成保修") +
    stroke("M44 84V372", brand.skyBlue, 3, 'stroke-dasharray="1 8"') +
    steps
      .map(([sign, name, line], step) => {
        const y = 84 + step * 72;
        return (
          fill(box(84, y - 28, 243, 56, 8), "#fff") +
          fade(disc(44, y, 23), [brand.lightBlue, brand.blue]) +
          at(stroke(sign, "#fff", 2.2), 44, y) +
          text(`${step + 1}. ${name}`, 98, y - 5, 15, brand.deepBlue) +
          text(line, 98, y + 16, 12, ink)
        );
      })
      .join(""),
];

const gear =
  "M-5 0a5 5 0 1 0 10 0a5 5 0 1 0 -10 0M0 -10V-7M0 7V10M-10 0H-7M7 0H10M-7 -7L-5 -5M5 5L7 7M7 -7L5 -5M-5 5L-7 7";
const coil = "M-10 6V-4C-10 -10 -4 -10 -4 -4V4C-4 10 2 10 2 4V-4C2 -10 8 -10 8 -4V6";
const toggle = "M-10 4H10M-6 4V9M6 4V9M0 4L7 -8";
const crack = "M-9 -9H9V9H-9ZM-2 -9L2 -3L-2 1L3 9";
const drop = "M0 -10C5 -3 7 0 7 4A7 7 0 0 1 -7 4C-7 0 -5 -3 0 -10Z";
const brush = "M-6 -10H6V2H-6ZM-6 6H6M0 2V10";
const blankPlate = "M-10 -7H10V7H-10ZM-6 -2H-1M3 -2H6M-6 3L6 3";

const covered = [
  [coil, "电机烧坏", "材料或绕线有缺陷，外观完好"],
  [gear, "齿轮断裂", "装配不良，正常使用中发生"],
  [toggle, "开关失灵", "没有进水，也没有拆过"],
];
const notCovered = [
  [crack, "机壳摔裂", "跌落、重压或运输中损坏"],
  [drop, "进水生锈", "在雨中使用或存放潮湿"],
  [brush, "碳刷、夹头磨损", "正常使用中的易损件"],
  [spanner, "自行拆机", "改装过，或使用了其他厂家的零件"],
  [blankPlate, "铭牌缺失", "序列号看不清，无法确认产品"],
];

const judged = (rows, top, colour, verdict) =>
  fill(box(16, top, 311, 30, 6), colour) +
  text(verdict, 28, top + 20, 14, "#fff") +
  rows
    .map(([sign, name, line], row) => {
      const y = top + 62 + row * 56;
      return (
        fill(box(16, y - 26, 311, 50, 6), "#fff") +
        at(stroke(sign, colour, 2), 44, y - 1) +
        text(name, 74, y - 4, 14, brand.deepBlue) +
        text(line, 74, y + 15, 12, ink)
      );
    })
    .join("");

const standard = [
  343,
  594,
  3,
  sheet(594, "保修判定参考标准（2023年版）") +
    judged(covered, 58, green, "免费保修") +
    judged(notCovered, 268, brand.red, "不在保修范围内"),
];

export const afterSales = {
  authenticate1: labelClosed,
  authenticate2: labelOpen,
  need_guarantee: repairSteps,
  warranty_standard_2023: standard,
};
