// Illustrations by file name: width and height in points of the design, and pixels for a point.
import { brand, wordmark } from "../brand.mjs";
import { box, cut, disc, join, line, star, toSvg } from "../paper.mjs";
import { tools } from "../tools/index.mjs";
import { afterSales } from "./afterSales.mjs";
import { features } from "./features.mjs";
import { lists } from "./lists.mjs";
import { papers } from "./papers.mjs";
import {
  at,
  clip,
  coin,
  confetti,
  corners,
  dataMatrix,
  fade,
  fill,
  fitter,
  marker,
  parcel,
  phone,
  plate,
  qrCode,
  shadow,
  sparkle,
  stroke,
  text,
  weave,
} from "./stock.mjs";
import { toolData } from "./toolData.mjs";
import { toolMessages } from "./toolMessages.mjs";
import { toolSettings } from "./toolSettings.mjs";

const ground = (width, height, r, colours = ["#0a7cbd", brand.blue, brand.deepBlue]) =>
  clip(
    box(0, 0, width, height, r),
    fade(box(0, 0, width, height), colours, { x2: 0.6 }) + weave(width, height, "#fff", 0.045),
  );

const wrench = cut(
  join(disc(16.3, 7.7, 5.1), line("M14 10L5.9 18.1", 4.4)),
  line("M16.9 7.1L23 1", 4),
);

/** A drill as a sign in two colours, 76 by 66, for small sizes. */
const drillTrigger = "M34 28H43C41 32 41 37 42 42H31Z";
const drillSign = join(
  "M9 0H38A5 5 0 0 1 43 5V21A5 5 0 0 1 38 26H33L27.6 47H10.6L15 26H9A9 9 0 0 1 0 17V9A9 9 0 0 1 9 0Z",
  box(5, 50, 31, 16, 4),
  "M46 3H52L60 8V18L52 23H46Z",
  box(62.5, 10.8, 13.5, 4.4, 2.2),
);
const drill = fill(drillTrigger, brand.red) + fill(drillSign, "#fff");

export const appGround =
  fade(box(0, 0, 100, 100), ["#18a0e0", "#0073b6", brand.blue], { x2: 0.7 }) +
  weave(100, 100, "#fff", 0.06, 20);
export const appMark = corners(15, 15, 70, 70, 15, "#fff", 5) + at(drill, 25.5, 27.5, 0.7);

const tick = (x, y, r, colour = "#00884A") =>
  fade(disc(x, y, r), [colour === "#00884A" ? "#19b06b" : colour, colour]) +
  stroke(
    `M${x - r * 0.45} ${y + r * 0.04}L${x - r * 0.1} ${y + r * 0.4}L${x + r * 0.5} ${y - r * 0.34}`,
    "#fff",
    r * 0.2,
  );

/** A bright ground, so that blue tools stand out on blue. */
const spotlight = (x, y, r) =>
  fill(disc(x, y, r * 1.22), "#fff", 'fill-opacity=".12"') +
  fade(disc(x, y, r), ["#ffffff", "#cfe4f1"]);

const discount =
  shadow(fade(star(0, 0, 44, 14, 0.84), ["#ff3b45", brand.red, "#b80010"]), 5, 0.35) +
  text("%", 0, 17, 48, "#fff", { anchor: "middle", weight: "black" });

/** An opened envelope, 92 wide, with a sheet that looks out of it. */
const letter = shadow(
  fill("M-46 -8L0 -36L46 -8V38H-46Z", "#8fb6cf") +
    fill(box(-36, -40, 72, 70, 3), "#fff") +
    fill(wordmark(-26, -31, 0.67), brand.blue) +
    fill(box(-26, -12, 52, 4, 2), "#9fb4c3") +
    fill(box(-26, -4, 38, 4, 2), "#d5dee4") +
    fade("M-46 -8L0 20L46 -8V36A4 4 0 0 1 42 40H-42A4 4 0 0 1 -46 36Z", ["#ffffff", "#cfe4f1"]) +
    stroke("M-44 38L-10 14M44 38L10 14", "#a9c6d8", 1.6),
  5,
  0.35,
);

const success = (free) =>
  ground(320, 176, 12) +
  `<g opacity=".9">${Array.from({ length: 12 }, (_, ray) => at(fill("M-7 -30L7 -30L24 -230L-24 -230Z", "#fff", 'fill-opacity=".06"'), 160, free ? 74 : 96, 1, ray * 30)).join("")}</g>` +
  confetti(320, free ? 120 : 170, 11, 44) +
  (free
    ? spotlight(160, 62, 52) + at(shadow(tools["numbra4/cmb18v90c"], 10, 0.4), 80, -2, 0.25)
    : spotlight(160, 88, 70) +
      at(shadow(tools["numbra4/cmb18v90c"], 10, 0.4), 51, -1, 0.34) +
      tick(216, 134, 20));

const rewardCard = (height, drawing) => ground(335, height, 12, ["#0a7cbd", brand.blue]) + drawing;

const grinderCard =
  ground(320, 120, 10) + at(shadow(tools["gravlo/anx18v15c"], 8, 0.4), 10, 12, 0.35);

const row = ["numbra4/drv18v90c", "gravlo/anx18v15c", "dalmet/rth18v24c", "ombrel/qta18v125t"];

export const pictures = {
  ...afterSales,
  ...features,
  ...lists,
  ...toolMessages,
  ...toolSettings,
  ...toolData,
  banner: [
    375,
    16,
    3,
    fill(box(0, 0, 375, 16), brand.deepBlue) +
      fill("M120 0H262L246 16H104Z", brand.blue) +
      fill("M262 0H322L306 16H246Z", brand.lightBlue) +
      fill("M322 0H346L330 16H306Z", "#fff") +
      fill("M346 0H375V16H330Z", brand.red),
  ],
  logo: [
    215,
    90,
    3,
    fill(box(0, 0, 215, 90, 14), "#fff") +
      fill(wordmark(21.9, 18, 2.2), brand.blue) +
      fill(box(22, 70, 31, 6), brand.red) +
      fill(box(57, 70, 136, 6), brand.blue),
  ],
  maintenance_error: [
    54,
    54,
    4,
    fill(disc(27, 27, 26), brand.paleBlue) +
      at(fill(wrench, brand.blue), 6, 8, 1.55) +
      fade("M37.4 29.4A3 3 0 0 1 42.6 29.4L51 44.6A3 3 0 0 1 48.4 49H31.6A3 3 0 0 1 29 44.6Z", [
        "#ff3b45",
        brand.red,
      ]) +
      stroke("M40 35.4V40.6M40 44.6V44.7", "#fff", 2.8),
  ],
  web_main_user: [
    110,
    220,
    3,
    fitter(
      at(
        fill(wrench, "#dfe6eb") + fill(cut(wrench, "M0 0H24V12L0 36Z"), "#b4bfc7"),
        62,
        84,
        2.1,
        0,
      ),
    ),
  ],
  login_scan: [85, 85, 4, at(clip(box(0, 0, 100, 100, 22), appGround + appMark), 0, 0, 0.85)],
  imageplaceholder: [
    375,
    336,
    3,
    fade(box(0, 0, 375, 336), ["#0a7cbd", brand.blue, brand.deepBlue]) +
      weave(375, 336, "#fff", 0.05, 34) +
      spotlight(188, 142, 108) +
      at(shadow(tools["dalmet/rth18v24c"], 14, 0.4), 10, 32, 0.48) +
      fill(wordmark(188 - 39 * 1.5, 276, 1.5), "#fff") +
      fill(box(188 - 56, 318, 24, 4, 1), brand.red),
  ],
  Info_outline_mobile: [
    16,
    16,
    4,
    stroke(disc(8, 8, 6.8), "#3b3000", 1.3) +
      stroke("M8 7.4V11.4", "#3b3000", 1.7) +
      fill(disc(8, 4.8, 1.05), "#3b3000"),
  ],

  scanHelpQRCode: [
    320,
    240,
    3,
    fill(box(0, 0, 320, 240, 10), "#EAF3F9") +
      clip(box(0, 0, 320, 240, 10), at(tools["numbra4/drv18v90c"], -78, -50, 0.78)) +
      at(shadow(fill(box(0, 0, 52, 52, 4), "#fff"), 2) + at(qrCode(42), 5, 5), 84, 32) +
      at(
        phone(
          108,
          196,
          fill(box(0, 0, 108, 196), "#24425a") +
            at(shadow(fill(box(0, 0, 56, 56, 4), "#fff"), 2) + at(qrCode(46), 5, 5), 26, 62) +
            corners(18, 54, 72, 72, 14, "#fff", 3.4) +
            fill(box(14, 89, 80, 2.6, 1), brand.red) +
            fill(box(24, 158, 60, 12, 6), brand.lightBlue),
        ),
        192,
        26,
      ) +
      stroke("M146 62C162 62 176 72 186 90M186 79L186.6 91L176 86.6", brand.red, 3),
  ],
  scanHelpOCR: [
    320,
    240,
    3,
    fill(box(0, 0, 320, 240, 10), "#EAF3F9") +
      at(
        plate(
          176,
          118,
          [
            ["No.", "3 601 J45 200", true],
            ["SN", "204000123", true],
            ["Year", "04/2026", false],
          ],
          { size: 12 },
        ),
        16,
        60,
        1,
        0,
      ) +
      at(
        phone(
          108,
          196,
          fill(box(0, 0, 108, 196), "#24425a") +
            at(
              plate(
                176,
                118,
                [
                  ["No.", "3 601 J45 200", true],
                  ["SN", "204000123", true],
                  ["Year", "04/2026", false],
                ],
                { size: 12 },
              ),
              11,
              66,
              0.49,
            ) +
            corners(10, 56, 88, 78, 14, "#fff", 3.4) +
            fill(box(24, 158, 60, 12, 6), brand.lightBlue),
        ),
        200,
        24,
      ),
  ],
  tesaQR: [
    292,
    132,
    3,
    shadow(fade(box(4, 4, 284, 122, 10), ["#ffffff", "#e6eaed"]), 3, 0.22) +
      at(qrCode(92), 18, 19) +
      fill(wordmark(128, 22, 1.02), brand.blue) +
      text("3 601 J45 200", 128, 72, 18.5, brand.deepBlue) +
      stroke("M128 80H262", brand.red, 2.4) +
      text("SN 204000123", 128, 104, 14, brand.grey, { weight: "medium" }),
  ],
  "scanHelp/productNumber3": [
    292,
    150,
    3,
    at(
      plate(
        284,
        140,
        [
          ["No.", "3 601 J45 200", true],
          ["SN", "204000123", false],
          ["Year", "04/2026", false],
        ],
        { size: 16, code: at(dataMatrix(54), 216, 64) },
      ),
      4,
      4,
    ),
  ],
  "scanHelp/serialNumber1": [
    292,
    150,
    3,
    at(
      plate(
        284,
        140,
        [
          ["No.", "3 601 J45 200", false],
          ["SN", "204000123", true],
          ["Year", "04/2026", false],
        ],
        { size: 16, code: at(dataMatrix(54), 216, 64) },
      ),
      4,
      4,
    ),
  ],
  "scanHelp/battery": [
    290,
    260,
    3,
    fill(box(0, 0, 290, 260, 10), "#EAF3F9") +
      shadow(
        fade(
          "M46 40H244A12 12 0 0 1 256 52L264 214A14 14 0 0 1 250 228H40A14 14 0 0 1 26 214L34 52A12 12 0 0 1 46 40Z",
          ["#4a5157", "#23282c"],
        ),
        7,
        0.35,
      ) +
      fill("M62 40H228L222 66H68Z", "#15191c") +
      [84, 112, 140, 168, 196].map((x) => fill(box(x, 46, 10, 14, 2), "#c9a44c")).join("") +
      fade(box(228, 76, 24, 30, 5), ["#ff3b45", "#c40012"]) +
      at(
        fade(box(0, 0, 196, 106, 6), ["#fbfcfd", "#e2e7ea"]) +
          fill(wordmark(12, 11, 0.8), brand.blue) +
          text("18 V", 184, 27, 15, brand.deepBlue, { anchor: "end" }) +
          text("Li-Ion 4.0 Ah", 12, 50, 11, brand.grey, { weight: "regular" }) +
          fill(box(8, 62, 134, 30, 4), "#FFEFD1") +
          stroke(box(8, 62, 134, 30, 4), brand.red, 2) +
          text("AB1-123456789", 15, 82.7, 16.4) +
          at(dataMatrix(38), 148, 58),
        34,
        94,
      ),
  ],
  "scanHelp/chargerSN": [
    292,
    155,
    3,
    at(
      shadow(fade(box(0, 0, 284, 145, 7), ["#fbfcfd", "#dfe4e8"]), 3, 0.22) +
        stroke(box(3, 3, 278, 139, 5), "#aab3ba", 0.8) +
        fill(wordmark(14, 13, 0.8), brand.blue) +
        text("220-240 V  50-60 Hz", 270, 28, 10.5, brand.grey, {
          anchor: "end",
          weight: "regular",
        }) +
        stroke("M14 38H270", "#b8c0c6", 0.8) +
        [
          ["124K", 30, 68, "1"],
          ["000001", 142, 104, "2"],
        ]
          .map(
            ([part, x, width, number]) =>
              fill(box(x, 64, width, 34, 4), "#FFEFD1") +
              stroke(box(x, 64, width, 34, 4), brand.red, 2) +
              text(part, x + width / 2, 88, 21, brand.deepBlue, { anchor: "middle" }) +
              marker(number, x + width / 2, 117, 10),
          )
          .join("") +
        stroke("M109 81H131", "#98a2a9", 2),
      4,
      4,
    ),
  ],
  qrAndDmcCode: [
    318,
    90,
    3,
    fill(box(0, 0, 318, 90, 6), "#fff") +
      stroke(box(1, 1, 316, 88, 5), "#cfd6db", 1.2) +
      at(dataMatrix(58), 66, 16) +
      marker("1", 46, 45, 11) +
      stroke("M159 14V76", "#dfe4e8", 1.4) +
      at(qrCode(62), 216, 14) +
      marker("2", 196, 45, 11),
  ],
  scanButton: [48, 48, 4, corners(5, 5, 38, 38, 10, "#fff", 3.4) + at(drill, 10.6, 12.4, 0.36)],
  dataMatrix: [
    40,
    40,
    4,
    fill(box(0, 0, 40, 40, 5), "#fff") + at(dataMatrix(30, brand.deepBlue), 5, 5),
  ],

  cash_zero: [
    320,
    160,
    3,
    ground(320, 160, 12) +
      confetti(320, 150, 23, 26) +
      shadow(
        fade(
          "M160 132C108 100 92 76 96 52C100 30 134 20 160 50C186 20 220 30 224 52C228 76 212 100 160 132Z",
          ["#ff4a54", brand.red, "#b80010"],
        ),
        7,
        0.35,
      ) +
      stroke("M112 58C114 46 124 42 132 45", "#fff", 5, 'opacity=".55"') +
      at(fill(wrench, "#fff"), 134, 48, 2.2),
  ],
  ambril_reward: [
    320,
    176,
    3,
    ground(320, 176, 12) +
      confetti(320, 170, 31, 36) +
      shadow(
        fade("M112 58H208L238 92L160 156L82 92Z", ["#bfe6ff", "#45b0ea", "#0a7cbd"]) +
          fill("M112 58L132 92H82ZM208 58L188 92H238Z", "#fff", 'fill-opacity=".28"') +
          fill("M132 92H188L160 156Z", "#fff", 'fill-opacity=".22"') +
          fill("M112 58H208L188 92H132Z", "#fff", 'fill-opacity=".5"'),
        8,
        0.4,
      ) +
      sparkle(92, 48, 13) +
      sparkle(236, 64, 9) +
      sparkle(206, 140, 7),
  ],
  point_bg: [375, 250, 3, ground(375, 250, 0) + confetti(375, 240, 17, 34)],
  giftStar: [
    96,
    96,
    4,
    shadow(at(coin(40), 48, 46), 4, 0.35) +
      fade(star(48, 46, 27, 5, 0.48), ["#ffffff", "#ffe9a3"]) +
      sparkle(84, 16, 8) +
      sparkle(13, 24, 5),
  ],
  ambril: [
    44,
    42,
    4,
    fade("M12 8H32L40 17L22 34L4 17Z", ["#45b0ea", "#0a7cbd"]) +
      fill("M12 8L17 17H4ZM32 8L27 17H40Z", "#fff", 'fill-opacity=".4"') +
      fill("M17 17H27L22 34Z", "#fff", 'fill-opacity=".25"'),
  ],
  giftAndRedeemBack: [
    375,
    150,
    3,
    fade(box(0, 0, 375, 150), [brand.paleBlue, "#ffffff"], { x2: 1 }) +
      weave(375, 150, brand.lightBlue, 0.08) +
      at(confetti(180, 140, 11, 14), 0, 0),
  ],
  active_success: [320, 176, 3, success(false)],
  active_success_empty: [320, 176, 3, success(true)],
  version_update: [
    70,
    70,
    4,
    fill(disc(35, 35, 34), brand.paleBlue) +
      fade(box(21, 10, 28, 50, 5), ["#1b7fbd", brand.deepBlue]) +
      fill(box(24, 16, 22, 36, 1.5), "#fff") +
      stroke("M35 44V25M28.4 31.4L35 24.8L41.6 31.4", brand.red, 3.6) +
      fill(box(31, 54.6, 8, 2, 1), "#fff"),
  ],
  wallet_success: [
    120,
    120,
    3,
    fill(disc(60, 60, 58), "#E2F5EA") +
      tick(60, 60, 40) +
      sparkle(22, 26, 7, "#19b06b") +
      sparkle(102, 32, 5, "#FFCF00") +
      sparkle(96, 100, 7, brand.lightBlue),
  ],
  /** The sign of the payment network: its name, and money that goes over. */
  icon_upi: [
    66,
    28,
    4,
    text("UPI", 0, 23, 25, brand.deepBlue, { weight: "black" }) +
      fill("M48 4L57 14L48 24Z", brand.lightBlue) +
      fill("M56 4L65 14L56 24Z", brand.red),
  ],
  allAAbortFrame: [
    120,
    120,
    3,
    fill(disc(60, 60, 58), "#FFEBE9") +
      fade(disc(60, 60, 40), ["#ff4a54", brand.red, "#c40012"]) +
      stroke("M45 45L75 75M75 45L45 75", "#fff", 8) +
      // Where the picture of a success has its sparkles.
      stroke(
        "M19 25L26 32M26 25L19 32M99 29L105 35M105 29L99 35M93 96L101 104M101 96L93 104",
        "#ff8f94",
        2.8,
      ),
  ],
  allUUserRemove: [
    70,
    70,
    4,
    fill(disc(35, 35, 34), brand.paleBlue) +
      fade(disc(32, 25, 10), ["#1b7fbd", brand.deepBlue]) +
      fade("M12 56C12 44 20 39 32 39S52 44 52 56Z", ["#1b7fbd", brand.deepBlue]) +
      fill(disc(52, 50, 14), "#fff") +
      fade(disc(52, 50, 11.5), ["#ff3b45", brand.red]) +
      stroke("M52 43.5V50.5L56.5 53.5", "#fff", 2.6),
  ],
  /** A loupe that has found one. */
  toolsForYouRightTools: [
    106,
    102,
    4,
    fill(disc(48, 48, 46), brand.paleBlue) +
      stroke("M76 76L96 94", "#2b3035", 11) +
      stroke("M74 74L82 81", "#7D8389", 7) +
      shadow(fill(disc(48, 48, 36), "#fff"), 3, 0.3) +
      at(tools["numbra4/cmb18v90c"], 15, 19, 0.125) +
      stroke(disc(48, 48, 36), brand.blue, 6) +
      tick(82, 24, 13),
  ],
  surveyPopup: [
    300,
    150,
    3,
    ground(300, 150, 0) +
      at(
        shadow(fill(box(0, 0, 92, 118, 7), "#fff"), 6, 0.35) +
          fade(box(28, -8, 36, 16, 5), ["#ff3b45", brand.red]) +
          [28, 56, 84]
            .map(
              (y, line) =>
                (line < 2 ? tick(18, y + 2, 8) : stroke(disc(18, y + 2, 7), "#b8c0c6", 2)) +
                fill(box(34, y - 4, 46, 5, 2.5), "#9fb4c3") +
                fill(box(34, y + 4, 30, 4, 2), "#d5dee4"),
            )
            .join(""),
        104,
        20,
      ) +
      at(coin(17), 232, 104) +
      at(coin(12), 262, 78) +
      [0, 1, 2, 3, 4]
        .map((n) =>
          fill(star(36 + (n % 2) * 30, 34 + n * 21, 7, 5, 0.46), n < 4 ? "#FFCF00" : "#7fb3d3"),
        )
        .join(""),
  ],
  hotDealHeader: [
    375,
    130,
    3,
    ground(375, 130, 0) +
      at(shadow(tools["gravlo/anx18v15c"], 8, 0.4), 225, 38, 0.26) +
      at(discount, 338, 36, 0.62),
  ],
  pointCatalogue: [
    375,
    71,
    3,
    ground(375, 71, 0) +
      at(shadow(tools["gravlo/anx18v15c"], 8, 0.4), 14, 8, 0.2) +
      at(discount, 176, 36, 0.55),
  ],
  deal: [320, 120, 3, grinderCard + at(letter, 262, 62, 1, -6)],
  offerForAll: [320, 120, 3, grinderCard + at(discount, 262, 60, 1, -10)],

  myreferral1: [
    335,
    140,
    3,
    rewardCard(
      140,
      at(shadow(parcel(1), 6, 0.35), 66, 82) +
        at(coin(13), 112, 110) +
        at(coin(9), 24, 36) +
        confetti(130, 60, 3, 12),
    ),
  ],
  myreferral2: [
    335,
    112,
    3,
    rewardCard(
      112,
      at(shadow(parcel(0.78), 6, 0.35), 54, 66) + at(coin(11), 92, 88) + at(coin(8), 18, 28),
    ),
  ],
  myreferral3: [
    335,
    140,
    3,
    rewardCard(
      140,
      at(shadow(tools["ombrel/qtb18v125t"], 8, 0.4), -16, 8, 0.29) +
        at(coin(13), 104, 112) +
        at(coin(9), 118, 88),
    ),
  ],
  myreffer: [
    300,
    180,
    3,
    fill(disc(150, 96, 82), brand.paleBlue) +
      at(fitter(""), 52, 14, 0.76) +
      `<g transform="translate(248 14) scale(-.76 .76)">${fitter("")}</g>` +
      at(shadow(parcel(0.62), 4, 0.3), 150, 118) +
      sparkle(150, 40, 9, "#FFCF00") +
      sparkle(126, 58, 5, brand.lightBlue) +
      sparkle(176, 56, 5, brand.red),
  ],
  couponbg: [
    132,
    88,
    3,
    fade(
      "M8 0H124A8 8 0 0 1 132 8V80A8 8 0 0 1 124 88H8A8 8 0 0 1 0 80V78A6 6 0 0 0 0 66V61A6 6 0 0 0 0 49V39A6 6 0 0 0 0 27V22A6 6 0 0 0 0 10V8A8 8 0 0 1 8 0Z",
      ["#ff3b45", brand.red, "#c40012"],
      { x2: 0.6 },
    ) + at(fill(star(0, 0, 34, 5, 0.46), "#fff", 'fill-opacity=".1"'), 112, 70, 1, 14),
  ],
  backGround: [
    375,
    84,
    3,
    fade("M0 20C90 -8 190 36 375 8V84H0Z", [brand.paleBlue, "#ffffff"]) +
      // The grinder lies, the others stand.
      row.map((name, step) => at(tools[name], 10 + step * 90, step === 1 ? 22 : 8, 0.15)).join(""),
  ],
  poster_bigger: [
    500,
    728,
    2,
    fade(box(0, 0, 500, 728), ["#0a7cbd", brand.blue, brand.nightBlue]) +
      weave(500, 728, "#fff", 0.045, 40) +
      fill(wordmark(40, 44, 2), "#fff") +
      fill(box(40, 96, 46, 6, 1), brand.red) +
      spotlight(250, 336, 176) +
      at(confetti(500, 420, 9, 40), 0, 120) +
      at(shadow(tools["halvek4/cmb18v150c"], 14, 0.4), -38, 132, 0.8) +
      at(shadow(parcel(0.9), 6, 0.4), 84, 520) +
      at(coin(20), 146, 540) +
      at(coin(14), 176, 552) +
      text("Tradeloom", 40, 662, 38, "#fff", { weight: "black" }) +
      stroke("M40 682H236", brand.lightBlue, 4),
  ],
  "buddy/background": [
    375,
    170,
    3,
    at(shadow(tools["fennic/rth18v36c"], 10, 0.4), 74, 26, 0.34) +
      [
        [
          52,
          46,
          1,
          brand.red,
          "M-9 -1C-9 -9 0 -9 0 -3C0 -9 9 -9 9 -1C9 5 3 8 0 11C-3 8 -9 5 -9 -1Z",
        ],
        [324, 40, 1.1, "#fff", toSvg(star(0, 0, 11, 5, 0.46))],
        [330, 128, 0.85, brand.lightBlue, toSvg(line("M-8 1L-2 7L9 -6", 4))],
      ]
        .map(([x, y, size, colour, sign]) =>
          at(
            fill(
              "M-20 -18H20A6 6 0 0 1 26 -12V12A6 6 0 0 1 20 18H4L-8 28V18H-20A6 6 0 0 1 -26 12V-12A6 6 0 0 1 -20 -18Z",
              colour,
            ) + fill(sign, colour === "#fff" ? "#FFB800" : "#fff"),
            x,
            y,
            size,
          ),
        )
        .join(""),
  ],
  ...papers,
};
