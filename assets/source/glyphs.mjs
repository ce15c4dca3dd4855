// Every pictogram on a 24 by 24 sheet, drawn with one pen, at the code point under which screens ask for it.
import { box, cut, disc, join, line, move, size, star, turn } from "./paper.mjs";

const dot = (x, y, r = 1.15) => disc(x, y, r);
const bold = (shape) => line(shape, 2.6);
const ring = line(disc(12, 12, 9));
const tick = "M7.6 12.4L10.7 15.5L16.6 9";
const cross = "M8.8 8.8L15.2 15.2M15.2 8.8L8.8 15.2";
const letterI = join(line("M12 11.2V16.6", 2), dot(12, 7.8, 1.25));
const exclamation = join(line("M12 7.4V12.8", 2), dot(12, 16.2, 1.25));
const question = join(
  line("M9.4 9.6A2.65 2.65 0 1 1 13.3 11.9C12.4 12.5 12 12.9 12 13.8"),
  dot(12, 16.8),
);

const wrench = cut(
  join(disc(16.3, 7.7, 5.1), line("M14 10L5.9 18.1", 4.4)),
  line("M16.9 7.1L23 1", 4),
);
const screwdriver = join(line("M4.6 4.6L8 8", 3.6), line("M8 8L13 13", 1.8));
const shield = "M12 2.8L19.6 5.6V11.4C19.6 16 16.6 19.5 12 21.2C7.4 19.5 4.4 16 4.4 11.4V5.6Z";
const person = join(
  line(disc(9.4, 8, 3.6)),
  line("M2.8 20C3 16.2 5.6 14.2 9.4 14.2S15.8 16.2 16 20"),
);
const page = join(
  line(
    "M13.6 2.9H6.6A1.6 1.6 0 0 0 5 4.5V19.5A1.6 1.6 0 0 0 6.6 21.1H17.4A1.6 1.6 0 0 0 19 19.5V8.3Z",
  ),
  line("M13.4 3.2V8.4H18.6"),
);
const envelope = join(line(box(2.9, 4.9, 18.2, 14.2, 1.8)), line("M3.6 6.4L12 12.8L20.4 6.4"));
const bubble =
  "M4.6 3.9H19.4A1.7 1.7 0 0 1 21.1 5.6V15.4A1.7 1.7 0 0 1 19.4 17.1H12.4L7.6 21V17.1H4.6A1.7 1.7 0 0 1 2.9 15.4V5.6A1.7 1.7 0 0 1 4.6 3.9Z";
const drill = join(
  line(
    "M4.4 4.6H14.2A1.4 1.4 0 0 1 15.6 6V9.4A1.4 1.4 0 0 1 14.2 10.8H10.6L9.5 16.2H4.9L6 10.8H4.4A1.5 1.5 0 0 1 2.9 9.3V6.1A1.5 1.5 0 0 1 4.4 4.6Z",
  ),
  line(box(3.1, 16.2, 8, 4.2, 1)),
  line("M15.6 6.1H18.2V9.3H15.6M18.2 7.7H21.6"),
  line("M11 13.2H12.6", 1.5),
);
const calendarSheet = join(
  line(box(3.4, 4.9, 17.2, 16, 1.8)),
  line("M3.6 9.7H20.4M8 2.8V6.4M16 2.8V6.4"),
);
const ticket =
  "M4.5 5.4H19.5A1.6 1.6 0 0 1 21.1 7V9.6A2.4 2.4 0 0 0 21.1 14.4V17A1.6 1.6 0 0 1 19.5 18.6H4.5A1.6 1.6 0 0 1 2.9 17V14.4A2.4 2.4 0 0 0 2.9 9.6V7A1.6 1.6 0 0 1 4.5 5.4Z";
const percent = join(
  line("M9.4 15L14.6 9", 1.6),
  line(disc(9.3, 9.7, 1.1), 1.4),
  line(disc(14.7, 14.3, 1.1), 1.4),
);
const coin = join(ring, star(12, 12.2, 5.6, 5, 0.48));
const flame =
  "M12.6 2.8C13.2 6.4 18.6 8.6 18.6 14.2A6.6 6.6 0 0 1 5.4 14.2C5.4 11.6 6.8 9.8 8 8.4C8.2 10 8.9 10.8 9.8 11.2C9.6 7.6 10.8 4.6 12.6 2.8Z";
const lockBody = join(line(box(4.4, 10.4, 15.2, 10.6, 1.8)), line("M12 14.4V17", 2));
const handset =
  "M7.9 3.2L4.9 3.9C3.6 4.2 2.9 5.2 3 6.6C3.6 14.4 9.6 20.4 17.4 21C18.8 21.1 19.8 20.4 20.1 19.1L20.8 16.1L16.2 13.9L14.2 16.3C11.4 15 9 12.6 7.7 9.8L10.1 7.8Z";
const clockHands = "M12 7.2V12.2L15.4 14.2";
const refreshArc = "M19.9 9.6A8.4 8.4 0 0 0 4.9 7.4M4.1 14.4A8.4 8.4 0 0 0 19.1 16.6";
const chain = (gap) => {
  const half = "M10.6 7.2L12.9 4.9A4.4 4.4 0 0 1 19.1 11.1L16.8 13.4";
  const both = join(line(half), line(turn(half, 180)));
  return gap ? join(both, gap) : both;
};
const store = join(
  line(
    "M4.8 3.4H19.2L21.2 8.6A2.9 2.9 0 0 1 15.2 9.2A3.2 3.2 0 0 1 8.8 9.2A2.9 2.9 0 0 1 2.8 8.6Z",
  ),
  line("M4.6 12.6V20.6H19.4V12.6"),
  line("M9.6 20.4V15.4H14.4V20.4"),
);
const clipboard = join(
  line(
    "M8.4 4.6H6.2A1.6 1.6 0 0 0 4.6 6.2V19.5A1.6 1.6 0 0 0 6.2 21.1H17.8A1.6 1.6 0 0 0 19.4 19.5V6.2A1.6 1.6 0 0 0 17.8 4.6H15.6",
  ),
  line(box(8.4, 2.8, 7.2, 3.8, 1)),
);
const gift = join(
  line(box(2.9, 7.7, 18.2, 4.4, 1)),
  line("M4.6 12.2V19.6A1.5 1.5 0 0 0 6.1 21.1H17.9A1.5 1.5 0 0 0 19.4 19.6V12.2M12 7.8V21"),
  line(
    "M12 7.6C8.8 7.6 6.8 6.6 6.8 4.8C6.8 2.2 10.8 2 12 7.6C13.2 2 17.2 2.2 17.2 4.8C17.2 6.6 15.2 7.6 12 7.6Z",
  ),
);
const crate = join(
  line("M12 2.9L20.4 7.3V16.7L12 21.1L3.6 16.7V7.3Z"),
  line("M3.8 7.5L12 11.9L20.2 7.5M12 12V20.8M7.8 5.2L16.2 9.6"),
);
const bulb = join(
  line("M9 17.2C9 15 5.6 13.6 5.6 9.2A6.4 6.4 0 0 1 18.4 9.2C18.4 13.6 15 15 15 17.2Z"),
  line("M9.8 20.8H14.2"),
);
const camera = join(
  line(
    "M4.6 6.6H7.4L9 4.1H15L16.6 6.6H19.4A1.7 1.7 0 0 1 21.1 8.3V18A1.7 1.7 0 0 1 19.4 19.7H4.6A1.7 1.7 0 0 1 2.9 18V8.3A1.7 1.7 0 0 1 4.6 6.6Z",
  ),
  line(disc(12, 12.8, 3.9)),
);
const globe = join(ring, line("M3.2 12H20.8M12 3C7.4 7.6 7.4 16.4 12 21C16.6 16.4 16.6 7.6 12 3Z"));
const battery = join(
  line(
    "M8 5.4H5.4A1.7 1.7 0 0 0 3.7 7.1V16.9A1.7 1.7 0 0 0 5.4 18.6H8M14.6 5.4H17A1.7 1.7 0 0 1 18.7 7.1V16.9A1.7 1.7 0 0 1 17 18.6H13.4",
  ),
  line("M21.4 9.8V14.2", 2),
);
const stamp = (mark) => {
  const rim = cut(line(disc(12, 12, 9.2), 1.3), line("M-2 12H26", 7.4));
  const inner = cut(line(disc(12, 12, 6.9), 0.9), line("M-2 12H26", 7.4));
  return turn(join(rim, inner, line(box(1.6, 9, 20.8, 6, 0.8), 1.3), mark), -18);
};
const magnifier = join(line(disc(10.4, 10.4, 7.2)), line("M15.8 15.8L21 21", 2.2));
const facebook =
  "M13.4 21.5V13.1H16.3L16.8 9.6H13.4V7.5C13.4 6.4 13.9 5.7 15.2 5.7H16.9V2.7C16.5 2.6 15.6 2.5 14.7 2.5C11.7 2.5 9.9 4.2 9.9 7.1V9.6H7V13.1H9.9V21.5Z";
const wifiArcs =
  "M2.6 9.2A13.4 13.4 0 0 1 21.4 9.2M5.8 12.8A8.8 8.8 0 0 1 18.2 12.8M9 16.2A4.4 4.4 0 0 1 15 16.2";
const bars = (full) =>
  join(
    ...[0, 1, 2, 3].map((step) => {
      const bar = box(3 + step * 4.8, 16.4 - step * 4.2, 3.4, 4.2 + step * 4.2, 0.7);
      return step < full ? bar : line(size(bar, 0.78, 4.7 + step * 4.8, 18.5 - step * 2.1), 0.9);
    }),
  );
const chatPair = join(
  cut(
    join(
      "M9.4 3.4C5 3.4 1.7 6.3 1.7 9.9C1.7 11.9 2.8 13.7 4.5 14.9L3.8 17.3L6.6 15.9C7.5 16.2 8.4 16.3 9.4 16.3C13.8 16.3 17 13.5 17 9.9S13.8 3.4 9.4 3.4Z",
    ),
    dot(6.9, 8.3, 1),
    dot(11.8, 8.3, 1),
    line(
      "M15.8 8.9C11.9 8.9 9 11.4 9 14.6S11.9 20.2 15.8 20.2C16.7 20.2 17.5 20.1 18.2 19.8L20.6 21L20 19C21.5 18 22.5 16.4 22.5 14.6C22.5 11.4 19.7 8.9 15.8 8.9Z",
      1.6,
    ),
  ),
  cut(
    "M15.8 8.9C11.9 8.9 9 11.4 9 14.6S11.9 20.2 15.8 20.2C16.7 20.2 17.5 20.1 18.2 19.8L20.6 21L20 19C21.5 18 22.5 16.4 22.5 14.6C22.5 11.4 19.7 8.9 15.8 8.9Z",
    dot(13.7, 13.3, 0.85),
    dot(17.9, 13.3, 0.85),
  ),
);
const warningTriangle = "M12 3.4L21.4 19.6A0.9 0.9 0 0 1 20.6 20.9H3.4A0.9 0.9 0 0 1 2.6 19.6Z";
const warningMark = join(line("M12 9.4V14", 2), dot(12, 17.3, 1.2));
const octagon = turn(star(12, 12, 9.9, 4, 1), 22.5);
const letters = {
  // Capitals 3.2 high for the stamps.
  U: "M0 0V2.1A1.1 1.1 0 0 0 2.2 2.1V0",
  S: "M2.1 0.5C1.6 -0.2 0.1 -0.2 0.1 0.8C0.1 1.9 2.2 1.4 2.2 2.5C2.2 3.5 0.5 3.5 0 2.7",
  E: "M2 0H0V3.2H2M0 1.6H1.7",
  D: "M0 0V3.2H0.8A1.6 1.6 0 0 0 0.8 0Z",
  X: "M0 0L2.2 3.2M2.2 0L0 3.2",
  P: "M0 3.2V0H1.2A0.95 0.95 0 0 1 1.2 1.9H0",
  I: "M0 0V3.2",
  R: "M0 3.2V0H1.2A0.95 0.95 0 0 1 1.2 1.9H0M1.1 1.9L2.1 3.2",
};
const word = (text, spacing) => {
  const widths = { I: 0 };
  let x = 0;
  const drawn = [...text].map((letter) => {
    const placed = line(move(letters[letter], x, 0), 0.75);
    x += (widths[letter] ?? 2.2) + spacing;
    return placed;
  });
  return move(join(...drawn), 12 - (x - spacing) / 2, 10.4);
};

export const glyphs = {
  add: [0xe087, line("M12 4V20M4 12H20", 2)],
  analysis: [
    0xe08d,
    join(
      line("M3.4 3.4V19A1.6 1.6 0 0 0 5 20.6H20.8"),
      line("M7.4 15.6L11.2 10.8L14.4 13.6L19.8 6.8"),
    ),
  ],
  back: [0xe0a0, line("M15.4 4.6L8 12L15.4 19.4", 2)],
  batteryCharging: [0xe0ab, join(battery, "M12.2 4.4L7.2 12.8H10.6L9.8 19.6L14.9 11.1H11.4Z")],
  bluetooth: [0xe0b0, line("M6.4 7.4L17.2 16.6L12 21V3L17.2 7.4L6.4 16.6")],
  calendar: [
    0xe0c8,
    join(calendarSheet, dot(8, 13.4), dot(12, 13.4), dot(16, 13.4), dot(8, 17.2), dot(12, 17.2)),
  ],
  camera: [0xe0d1, camera],
  check: [0xe0e9, line("M4.4 12.8L9.6 18L19.8 6.6", 2.1)],
  close: [0xe0f0, line("M5.2 5.2L18.8 18.8M18.8 5.2L5.2 18.8", 2)],
  serviceCentre: [
    0xe102,
    join(
      line("M4 13.6V11.4A8 8 0 0 1 20 11.4V13.6"),
      line(box(2.9, 13, 4, 6.2, 1.4)),
      line(box(17.1, 13, 4, 6.2, 1.4)),
      line("M19.2 19.4C18.8 20.8 17.4 21.3 14.6 21.3"),
    ),
  ],
  delete: [
    0xe118,
    join(
      line("M3.8 6.4H20.2M8.8 6.2V3.4H15.2V6.2"),
      line(
        "M5.6 6.6L6.6 19.6A1.6 1.6 0 0 0 8.2 21.1H15.8A1.6 1.6 0 0 0 17.4 19.6L18.4 6.6M10 10.4V17.2M14 10.4V17.2",
      ),
    ),
  ],
  transactions: [
    0xe127,
    join(
      line(
        "M3.4 6.4A5.6 2.9 0 0 1 14.6 6.4A5.6 2.9 0 0 1 3.4 6.4V10.6C3.4 12 5.4 13.1 8 13.4M3.4 10.6V14.8C3.4 16 5 17 7.4 17.4M14.6 6.4V8.4",
      ),
      line(
        "M9.4 12.8A5.6 2.9 0 0 1 20.6 12.8A5.6 2.9 0 0 1 9.4 12.8V17.6C9.4 19.2 11.9 20.5 15 20.5S20.6 19.2 20.6 17.6V12.8",
      ),
    ),
  ],
  document: [0xe12b, join(page, line("M8.6 12.2H15.4M8.6 16.2H15.4"))],
  down: [0xe147, line("M4.6 8.6L12 16L19.4 8.6", 2)],
  edit: [
    0xe152,
    join(
      line("M4 20L5.2 15.2L16 4.4A1.9 1.9 0 0 1 18.7 4.4L19.6 5.3A1.9 1.9 0 0 1 19.6 8L8.8 18.8Z"),
      line("M13.8 6.6L17.4 10.2"),
    ),
  ],
  export: [
    0xe166,
    join(
      line(
        "M8 9.4H6A1.6 1.6 0 0 0 4.4 11V19.5A1.6 1.6 0 0 0 6 21.1H18A1.6 1.6 0 0 0 19.6 19.5V11A1.6 1.6 0 0 0 18 9.4H16",
      ),
      line("M12 15V3.2M8 6.8L12 2.9L16 6.8"),
    ),
  ],
  hot: [
    0xe171,
    cut(flame, "M12.2 12.4C12.8 14 15 14.6 15 16.8A3 3 0 0 1 9 16.8C9 14.8 11.4 14.2 12.2 12.4Z"),
  ],
  forward: [0xe181, line("M8.6 4.6L16 12L8.6 19.4", 2)],
  gift: [0xe18a, gift],
  website: [0xe18d, globe],
  history: [
    0xe19c,
    join(line("M4.4 7.4A8.8 8.8 0 1 1 3.2 12.4"), line("M4 3.4V7.8H8.4"), line(clockHands)),
  ],
  tip: [0xe1ac, join(ring, letterI)],
  interval: [
    0xe1ad,
    join(
      line("M3.2 5V19M20.8 5V19"),
      line("M6.8 12H17.2M9.4 9.2L6.6 12L9.4 14.8M14.6 9.2L17.4 12L14.6 14.8"),
    ),
  ],
  professionalPoints: [
    0xe1af,
    join(
      line("M7.2 3.9H16.8L21.2 9.4L12 20.6L2.8 9.4Z"),
      line("M3.2 9.4H20.8M12 20L8.4 9.4L12 4.4L15.6 9.4Z", 1.5),
    ),
  ],
  keyboard: [
    0xe1b0,
    join(
      line(box(2.4, 5.4, 19.2, 13.2, 1.8)),
      line("M8.4 15.2H15.6"),
      ...[6.4, 10.1, 13.9, 17.6].map((x) => dot(x, 9)),
      ...[6.4, 10.1, 13.9, 17.6].map((x) => dot(x, 12)),
    ),
  ],
  lightBulb: [0xe1bb, bulb],
  link: [0xe1be, chain(line("M9.2 14.8L14.8 9.2"))],
  linkBroken: [
    0xe1bf,
    chain(line("M4.2 8.4L6.8 9.1M8.4 4.2L9.1 6.8M19.8 15.6L17.2 14.9M15.6 19.8L14.9 17.2", 1.6)),
  ],
  list: [
    0xe1c0,
    join(
      line("M8.6 5.6H20.6M8.6 12H20.6M8.6 18.4H20.6"),
      dot(4.2, 5.6, 1.3),
      dot(4.2, 12, 1.3),
      dot(4.2, 18.4, 1.3),
    ),
  ],
  menu: [0xe1c1, line("M3.6 6H20.4M3.6 12H20.4M3.6 18H20.4", 2)],
  reply: [0xe1c2, line("M9.4 4.8L3.6 10.4L9.4 16M4 10.4H13.4A7 7 0 0 1 20.4 17.4V19.2")],
  lockClosed: [0xe1c8, join(lockBody, line("M7.6 10.2V7.2A4.4 4.4 0 0 1 16.4 7.2V10.2"))],
  lockOpen: [0xe1c9, join(lockBody, line("M7.6 10.2V7.2A4.4 4.4 0 0 1 15.9 5.2"))],
  login: [
    0xe1ca,
    line(
      "M10.4 3.4H18.2A1.7 1.7 0 0 1 19.9 5.1V18.9A1.7 1.7 0 0 1 18.2 20.6H10.4M3.4 12H14M10.2 7.8L14.4 12L10.2 16.2",
    ),
  ],
  mailUnread: [0xe1cf, envelope],
  mailRead: [
    0xe1d1,
    join(
      line("M3 9.6L12 3.2L21 9.6V19.2A1.7 1.7 0 0 1 19.3 20.9H4.7A1.7 1.7 0 0 1 3 19.2Z"),
      line("M3.6 10.4L12 15.8L20.4 10.4"),
    ),
  ],
  sms: [0xe1dc, join(line(bubble), dot(7.8, 10.5, 1.2), dot(12, 10.5, 1.2), dot(16.2, 10.5, 1.2))],
  product: [0xe1ee, crate],
  options: [0xe1fb, join(dot(12, 5, 1.7), dot(12, 12, 1.7), dot(12, 19, 1.7))],
  radar: [
    0xe218,
    join(
      line("M12 3A9 9 0 1 0 21 12M12 7.4A4.6 4.6 0 1 0 16.6 12M12 12L18.8 5.2"),
      dot(12, 12, 1.5),
    ),
  ],
  refresh: [0xe21e, join(line(refreshArc), line("M20.4 4.6V9.8H15.2M3.6 19.4V14.2H8.8"))],
  reset: [
    0xe222,
    join(line("M5.2 6.6A8.6 8.6 0 1 1 3.4 12.8"), line("M4.8 2.8V7.2H9.2"), dot(12, 12, 1.7)),
  ],
  search: [0xe235, magnifier],
  security: [0xe236, join(line(shield), line("M8.4 11.8L11.2 14.6L16 9.4"))],
  hotline: [0xe23d, line(handset)],
  share: [
    0xe242,
    join(
      line(disc(17.8, 5.4, 2.6)),
      line(disc(6.2, 12, 2.6)),
      line(disc(17.8, 18.6, 2.6)),
      line("M8.6 10.7L15.4 6.7M8.6 13.3L15.4 17.3"),
    ),
  ],
  signalFull: [0xe249, bars(4)],
  signalHalf: [0xe24a, bars(2)],
  summary: [0xe26f, join(clipboard, line("M8.6 17V14.2M12 17V10.4M15.4 17V12.4", 2))],
  review: [0xe27e, join(line(bubble), star(12, 10.9, 4.6, 5, 0.46))],
  userInterface: [
    0xe293,
    join(
      line(box(2.9, 3.9, 18.2, 16.2, 1.8)),
      line("M6.4 9H17.6M6.4 15H17.6", 1.5),
      disc(14.6, 9, 2.1),
      disc(9.4, 15, 2.1),
    ),
  ],
  up: [0xe296, line("M4.6 15.4L12 8L19.4 15.4", 2)],
  referral: [0xe2a5, join(person, line("M18.6 6.4V12.4M15.6 9.4H21.6"))],
  video: [0xe2a8, join(ring, line("M10 8.2L16 12L10 15.8Z", 1.6), "M10 8.2L16 12L10 15.8Z")],
  policy: [0xe2b9, join(page, line("M8.6 14.4L11 16.8L15.6 12"))],
  touch: [
    0xe34a,
    join(
      line(
        "M9.4 14.8V8.4A1.7 1.7 0 0 1 12.8 8.4V13.2L17.4 14.1A2.2 2.2 0 0 1 19.1 16.6L18.4 21.1H10.8L6.6 16.2A1.6 1.6 0 0 1 9.2 14.4",
      ),
      line("M6.4 10.4A5.2 5.2 0 1 1 15.8 10.4", 1.5),
    ),
  ],
  onlineRepair: [0xe351, join(line(wrench, 1.7), line("M4.2 4.2L6 6M9 2.8V5M2.8 9H5", 1.6))],
  diagonalOff: [
    0xe380,
    bold("M4.6 4.6L19.4 19.4M13.6 4.6H19.4V10.4M19 5L14.6 9.4M4.6 13.6V19.4H10.4M5 19L9.4 14.6"),
  ],
  molecule: [
    0xe471,
    join(
      line(disc(12, 12, 3)),
      line(disc(5, 5.6, 2)),
      line(disc(19, 7, 2)),
      line(disc(6.4, 19, 2)),
      line(disc(17.6, 18.4, 2)),
      line("M6.5 7L9.8 10M17.2 8.2L14.6 10.2M7.7 17.4L10 14.4M16.2 16.9L14 14.4"),
    ),
  ],
  mountaintop: [
    0xe4bd,
    join(
      line("M2.4 19.6L9.4 6L13.2 13.2L15.4 9.6L21.6 19.6Z"),
      line("M6.8 11.2L9.2 12.8L11.8 10.6"),
    ),
  ],
  tighteningTorque: [
    0xe53d,
    join(
      line(size(wrench, 0.82, 4, 20), 1.7),
      line("M12.6 20.6A9.6 9.6 0 0 0 20.9 12.6M20.9 16.4V12.4L17 13.2"),
    ),
  ],
  linkConnected: [
    0xe5ca,
    join(
      line(
        "M8.4 12L4.7 8.3A3 3 0 0 1 8.9 4.1L12.6 7.8M11.4 16.2L15.1 19.9A3 3 0 0 0 19.3 15.7L15.6 12",
        1.8,
      ),
      line("M8.2 8.2L15.8 15.8", 2),
      line("M15.2 5.4L17 7.2L21 3", 1.8),
    ),
  ],
  configuration: [
    0xe5fa,
    join(line(wrench, 1.7), line("M3 5.6H9.4M3 10H7", 1.7), dot(6.6, 5.6, 1.7)),
  ],
  repair: [
    0xe602,
    join(
      line(cut(wrench, line(screwdriver, 1.4), line("M13 13L19.4 19.4", 5.2)), 1.6),
      line("M4.2 4.2L12.2 12.2", 1.8),
      line("M14.2 14.2L19.2 19.2", 4),
    ),
  ],
  followUs: [
    0xe603,
    line(
      "M12 20.4C5.6 16 2.9 12.8 2.9 9A4.9 4.9 0 0 1 12 6.6A4.9 4.9 0 0 1 21.1 9C21.1 12.8 18.4 16 12 20.4Z",
    ),
  ],
  hotDeals: [
    0xe605,
    join(
      line(
        "M3.2 11.6V4.8A1.6 1.6 0 0 1 4.8 3.2H11.6L20.6 12.2A1.7 1.7 0 0 1 20.6 14.6L14.6 20.6A1.7 1.7 0 0 1 12.2 20.6Z",
      ),
      dot(7.6, 7.6, 1.5),
      line("M10.4 13.6L13.6 10.4M13 16.2L16.2 13", 1.6),
    ),
  ],
  registration: [0xe60a, join(clipboard, line("M8.4 13.6L11 16.2L15.8 11"))],
  email: [0xe60c, envelope],
  closeCircle: [0xe611, join(ring, line(cross))],
  tick: [0xe620, line("M4.8 12.6L10 17.8L19.4 7", 3)],
  info: [0xe625, join(ring, letterI)],
  cash: [
    0xe628,
    join(line(box(2.4, 5.4, 19.2, 13.2, 1.8)), line(disc(12, 12, 3)), dot(6, 12), dot(18, 12)),
  ],
  warranty: [0xe629, join(line(shield), line("M8.4 11.8L11.2 14.6L16 9.4"))],
  pointsEarned: [0xe62a, coin],
  couponLarge: [
    0xe62b,
    join(line(ticket), line("M9 6.2V8M9 11V13M9 16V17.8", 1.6), star(15, 12, 3.4, 5, 0.46)),
  ],
  expiredStamp: [0xe62e, stamp(word("EXPIRED", 0.62))],
  usedStamp: [0xe630, stamp(word("USED", 1.2))],
  antiFake: [0xe631, join(magnifier, line("M7.4 10.6L9.6 12.8L13.6 8.4"))],
  wallet: [
    0xe634,
    join(
      line(
        "M18.6 7.4V5.2A1.6 1.6 0 0 0 17 3.6H5.2A2.3 2.3 0 0 0 2.9 5.9V18.1A2.3 2.3 0 0 0 5.2 20.4H19.4A1.7 1.7 0 0 0 21.1 18.7V9.3A1.7 1.7 0 0 0 19.4 7.6H4.6",
      ),
      line("M21 11.6H16.8A2.4 2.4 0 0 0 16.8 16.4H21"),
      dot(17, 14, 0.9),
    ),
  ],
  store: [0xe636, store],
  coupon: [0xe63a, join(line(ticket), percent)],
  messages: [0xe63b, join(line(bubble), line("M7.4 8.6H16.6M7.4 12.4H13.4"))],
  inviteFriends: [
    0xe63c,
    join(person, line("M16 4.6A3.6 3.6 0 0 1 16 11.4M18 14.8C20 15.6 21.1 17.4 21.2 20")),
  ],
  reviewCentre: [0xe63d, line(star(12, 12.8, 10.2, 5, 0.47))],
  points: [0xe63e, coin],
  deals: [0xe63f, join(line(flame), line("M9.4 17A2.7 2.7 0 0 0 14.6 17", 1.6))],
  catalogue: [
    0xe640,
    join(
      line(
        "M12 6.2C9.8 4.6 6.4 4 2.9 4.2V18.4C6.4 18.2 9.8 18.8 12 20.4C14.2 18.8 17.6 18.2 21.1 18.4V4.2C17.6 4 14.2 4.6 12 6.2Z",
      ),
      line("M12 6.4V20"),
    ),
  ],
  myTools: [0xe641, drill],
  warrantyUntil: [0xe642, join(line(shield), line("M12 7.6V12L14.8 13.8"))],
  toolsForYou: [
    0xe643,
    join(
      line(wrench, 1.7),
      line(
        "M6.4 8.4C3.4 6.4 2.6 5.2 2.6 4A1.9 1.9 0 0 1 6.4 3.4A1.9 1.9 0 0 1 10.2 4C10.2 5.2 9.4 6.4 6.4 8.4Z",
        1.5,
      ),
    ),
  ],
  fullService: [0xe644, cut(shield, size(wrench, 0.62, 12, 12.2))],
  sortArrow: [0xe646, line("M12 20V4M5.8 10.2L12 4L18.2 10.2", 2)],
  google: [0xe648, line("M18.9 6.6A8.3 8.3 0 1 0 20.2 12.6H12.4", 3.2, true)],
  apple: [
    0xe649,
    join(
      cut(
        "M12.2 7.4C13 7.4 14.4 6.3 16.3 6.3C18 6.3 19.5 7.1 20.4 8.4C18.6 9.4 17.8 10.8 17.8 12.4C17.8 14.4 18.9 15.9 20.7 16.7C19.9 19 18 21.8 16 21.8C14.7 21.8 14 21 12.4 21S10 21.8 8.8 21.8C6.4 21.8 3.6 17.4 3.6 13.2C3.6 9 6.2 6.4 8.9 6.4C10.4 6.4 11.6 7.4 12.2 7.4Z",
      ),
      "M12 6C11.9 3.8 13.6 1.9 15.8 1.6C16 3.9 14.2 5.9 12 6Z",
    ),
  ],
  facebook: [0xe64a, facebook],
  gradeBadge: [
    0xe64b,
    "M3.4 2.6H20.6A1 1 0 0 1 21.6 3.6V15.2A1 1 0 0 1 21.2 16L12.6 21.9A1 1 0 0 1 11.4 21.9L2.8 16A1 1 0 0 1 2.4 15.2V3.6A1 1 0 0 1 3.4 2.6Z",
  ],
  growth: [
    0xe64d,
    join(line("M3.4 17.4L9.2 11.4L13 15L20.4 7.2M15 6.8H20.8V12.6"), line("M3.4 21H20.6", 1.6)),
  ],
  miniProgram: [
    0xe64e,
    join(
      ring,
      line("M12 9.6V14.4A2.3 2.3 0 1 1 9.4 12.2M12 14.4V9.6A2.3 2.3 0 1 1 14.6 11.8", 1.7),
    ),
  ],
  certificate: [
    0xe6a0,
    join(
      cut(
        join(line(box(2.9, 3.9, 18.2, 13.6, 1.6)), line("M6.6 8.2H14.4M6.6 11.8H11")),
        disc(16.2, 14.4, 5),
      ),
      line(disc(16.2, 13.8, 3)),
      line("M14.3 16.6V21.2L16.2 19.9L18.1 21.2V16.6", 1.6),
    ),
  ],
  pages: [
    0xe6a1,
    join(
      line(
        "M15.4 19.4A1.7 1.7 0 0 1 13.7 21.1H5.6A1.7 1.7 0 0 1 3.9 19.4V8.2A1.7 1.7 0 0 1 5.6 6.5",
      ),
      line(box(7.6, 2.9, 12.6, 15.2, 1.6)),
      line("M10.9 7.2H16.9M10.9 10.5H16.9M10.9 13.8H14.4", 1.6),
    ),
  ],
  videoCamera: [
    0xe6a2,
    join(line(box(2.6, 6.2, 12.8, 11.6, 1.8)), line("M15.6 10.7L21.3 7.5V16.5L15.6 13.3")),
  ],
  invoice: [
    0xe6a3,
    join(
      cut(join(page, line("M8.6 11.4H15.4M8.6 15H13", 1.6)), disc(17.2, 17.2, 5.8)),
      line(disc(17.2, 17.2, 4.4), 1.5),
      line("M17.2 14.8V19.2M15.3 17.5L17.2 19.4L19.1 17.5", 1.5),
    ),
  ],
  thumbUp: [
    0xe6a4,
    join(
      line(
        "M7.6 10.8L11 3.5A2.3 2.3 0 0 1 13.7 6.1L13.1 9.3H18.7A2 2 0 0 1 20.7 11.7L19.4 18.6A2 2 0 0 1 17.4 20.2H7.6",
      ),
      line(box(3.2, 10.6, 4.4, 9.6, 0.8)),
    ),
  ],
  warrantySeal: [
    0xe6a5,
    join(
      line(disc(12, 8.9, 6.1)),
      line("M9.2 9L11.3 11.1L15 7.1", 1.6),
      line("M8.4 14.6L7.2 21.2L12 18.6L16.8 21.2L15.6 14.6"),
    ),
  ],
  shieldInHand: [
    0xe6a6,
    join(
      line(size(shield, 0.62, 12, 1.4)),
      line("M9.9 7.4L11.5 9L14.3 6", 1.5),
      line(
        "M2.8 16.2H6.2C8 16.2 8.6 17.3 10 17.3H13A1.2 1.2 0 0 1 13 19.7H10M14.2 18.9L19 16.2A1.4 1.4 0 0 1 20.6 18.5L14.6 21.9H2.8",
      ),
    ),
  ],
  dropDown: [0xe6c3, join("M7 10L12 15L17 10Z", line("M7 10L12 15L17 10Z", 1.6))],
  wifiOff: [
    0xe744,
    join(
      cut(join(line(wifiArcs, 2.4), dot(12, 19.6, 1.7)), line("M4.6 2.6L21.6 19.6", 3)),
      line("M3.4 3.8L20.4 20.8", 2.4),
    ),
  ],
  closeLarge: [
    0xe886,
    join(line(disc(12, 12, 9.4), 1.3), line("M8.4 8.4L15.6 15.6M15.6 8.4L8.4 15.6", 1.3)),
  ],
  success: [0xe891, join(ring, line(tick))],
  alert: [0xe899, join(ring, exclamation)],
  help: [0xe89b, join(ring, question)],
  addCircle: [0xe8a1, join(ring, line("M12 7.6V16.4M7.6 12H16.4"))],
  notice: [0xe8ab, join(ring, letterI)],
  facebookPage: [0xea87, facebook],
  instagram: [0xea89, join(line(box(3, 3, 18, 18, 5)), line(disc(12, 12, 4.2)), dot(17, 7))],
  wechat: [0xea91, chatPair],
  errorFilled: [0xeb08, cut(octagon, exclamation)],
  error: [0xeb09, join(line(octagon), exclamation)],
  verified: [0xeb0b, join(ring, line(tick))],
  warningFilled: [0xeb0c, cut(join(warningTriangle, line(warningTriangle, 1.6)), warningMark)],
  warning: [0xeb0d, join(line(warningTriangle), warningMark)],
  infoFilled: [0xeb0e, cut(disc(12, 12, 9.9), letterI)],
  infoCircle: [0xeb0f, join(ring, letterI)],
};
