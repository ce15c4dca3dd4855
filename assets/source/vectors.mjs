// Pictograms that screens draw as vectors, each in the view box that its callers count on.
import { box, cut, disc, join, line, move, star, turn } from "./paper.mjs";

const large = (shape, width = 8) => line(shape, width, true);
const wrench = cut(
  join(disc(16.8, 7.2, 4.9), line("M14 10L5.4 18.6", 4)),
  line("M17.2 6.8L23 1", 3.7),
);

export const vectors = {
  back: { viewBox: "0 0 192 192", shape: large("M118 40L62 96L118 152", 12) },
  forward: { viewBox: "0 0 192 192", shape: large("M74 40L130 96L74 152", 12) },
  close: {
    viewBox: "0 0 192 192",
    shape: large("M36 36L156 156M156 36L36 156"),
  },
  search: {
    viewBox: "0 0 192 192",
    shape: join(large(disc(84, 84, 52)), large("M121 121L164 164", 12)),
  },
  success: {
    viewBox: "0 0 192 192",
    shape: join(large(disc(96, 96, 76)), large("M60 98L86 124L134 72")),
  },
  /** 55 by 54. */
  info: {
    viewBox: "0 0 55 54",
    shape: join(line(disc(27.5, 27, 25), 2), disc(27.5, 16, 2.4), line("M27.5 23V39", 3.4)),
  },
  /** A sheet over one that is only dotted. */
  copy: {
    viewBox: "0 0 24 24",
    shape: join(
      cut(box(8, 8, 13, 13), box(9.6, 9.6, 9.8, 9.8)),
      ...[3, 6.2, 9.4, 12.6].flatMap((at) => [box(at, 3, 1.8, 1.6), box(3, at, 1.6, 1.8)]),
    ),
  },
  /** Two arrows that chase each other. */
  refresh: {
    viewBox: "0 0 16 16",
    shape: join(
      ...[0, 180].flatMap((degrees) => [
        turn(line("M2.6 7A5.5 5.5 0 0 1 11.6 3.9", 1.4), degrees, 8, 8),
        turn("M13.6 1.6V6H9.2Z", degrees, 8, 8),
      ]),
    ),
  },
  user: {
    viewBox: "0 0 192 192",
    shape: join(
      large(disc(96, 68, 32)),
      cut("M36 160A60 60 0 0 1 156 160Z", "M44 161A52 52 0 0 1 148 161V170H44Z"),
      box(36, 152, 120, 8),
    ),
  },
  camera: {
    viewBox: "0 0 192 192",
    shape: join(large("M20 60H63.5L67.5 44H124.5L128.5 60H172V156H20Z"), large(disc(96, 108, 32))),
  },
  scanHelp: {
    viewBox: "0 0 192 192",
    shape: join(
      large("M96 172C64 132 44 108 44 78A52 52 0 0 1 148 78C148 108 128 132 96 172Z"),
      disc(96, 56, 6.5),
      large("M96 72V112", 10),
    ),
  },
  /** Where something is sent. */
  place: {
    viewBox: "0 0 192 192",
    shape: join(
      large("M96 172C64 132 44 108 44 78A52 52 0 0 1 148 78C148 108 128 132 96 172Z", 12),
      large(disc(96, 78, 18), 12),
    ),
  },
  torch: {
    viewBox: "0 0 192 192",
    shape: join(
      large("M80 140C80 122 62 114 62 90A34 34 0 0 1 130 90C130 114 112 122 112 140Z"),
      large("M80 156H112M96 20V40M28 90H46M146 90H164M46 40L60 54M146 40L132 54"),
    ),
  },
  benefitGift: {
    viewBox: "0 0 25 24",
    shape: move(
      join(
        line(box(2.9, 7.7, 18.2, 4.4, 1), 1.5),
        line("M4.6 12.2V21H19.4V12.2M12 7.8V21", 1.5),
        line(
          "M12 7.6C8.8 7.6 6.8 6.6 6.8 4.8C6.8 2.2 10.8 2 12 7.6C13.2 2 17.2 2.2 17.2 4.8C17.2 6.6 15.2 7.6 12 7.6Z",
          1.5,
        ),
      ),
      0.5,
      0,
    ),
  },
  benefitRepair: {
    viewBox: "0 0 25 24",
    shape: move(
      join(
        cut(line(wrench, 1.5), line("M3 3L20.6 20.6", 4.6)),
        line("M4 4L12.4 12.4", 1.7),
        line("M14.4 14.4L19.4 19.4", 3.8),
      ),
      0.5,
      0,
    ),
  },
  benefitPromotion: {
    viewBox: "0 0 25 24",
    shape: move(
      join(
        line(star(12, 9.2, 7.2, 10, 0.88), 1.5),
        line("M9 9.4L11.2 11.6L15.2 7.4", 1.5),
        line("M7.6 15.4L5.8 21.6L9.4 20.2L11 17M16.4 15.4L18.2 21.6L14.6 20.2L13 17", 1.5),
      ),
      0.5,
      0,
    ),
  },
};
