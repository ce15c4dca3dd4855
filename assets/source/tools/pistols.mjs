// Tools held like a pistol: drill drivers, impact tools, screwdrivers, riveters, light rotary hammers.
import { box, cut, disc, join, overlap } from "../paper.mjs";
import { flat, outline, part, place, seam, vents } from "./kit.mjs";
import {
  bitHolder,
  hammerChuck,
  hammerDrill,
  keylessChuck,
  nameplate,
  pack,
  panel,
  screw,
  sideHandle,
  squareDrive,
  twistDrill,
} from "./parts.mjs";

/**
 * The common body. `length` is the barrel's, `girth` half its height, `slim` narrows the grip,
 * everything in front of the barrel is drawn by `nose`, whose origin is the middle of its end,
 * and `pulled` is how far the trigger is in.
 */
function pistol({
  length = 220,
  girth = 52,
  slim = 0,
  packSize = [176, 62],
  display,
  nose,
  behind = "",
  pulled = 0,
}) {
  const [axis, rear] = [140, 130];
  const front = rear + length;
  const top = axis - girth;
  const bottom = axis + girth;
  const back = rear + 42 + slim;
  const grip = back + 78 - slim * 2;
  const foot = 366;
  const body = join(
    outline(
      [rear - 4, top + 18, 26],
      [rear + 40, top - 2, 40],
      [front, top, 7],
      [front, bottom, 7],
      [grip + 34, bottom + 2, 12],
      [grip + 6, bottom + 16, 16],
      [grip - 2, bottom + 60, 30],
      [grip - 20, foot - 48, 26],
      [grip + 12, foot - 34, 18],
      [back + 112, foot - 29, 12],
      [back + 118, foot, 8],
      [back - 54, foot, 8],
      [back - 50, foot - 28, 12],
      [back - 24, foot - 44, 24],
      [back - 2, bottom + 60, 40],
      [back, bottom + 12, 26],
      [rear + 4, bottom - 8, 30],
    ),
  );
  const rubber = join(
    overlap(
      body,
      outline(
        [rear - 30, top + 34, 0],
        [rear + 22, top + 40, 24],
        [back + 24, bottom - 8, 30],
        [back + 28, 280, 40],
        [back + 8, foot - 36, 10],
        [rear - 60, foot - 36, 0],
      ),
    ),
    overlap(
      body,
      outline(
        [grip - 30, bottom + 62, 10],
        [grip + 40, bottom + 62, 0],
        [grip + 20, foot - 48, 0],
        [grip - 42, foot - 48, 10],
      ),
    ),
  );
  const trigger = outline(
    [grip - 30, bottom - 4, 2],
    [grip + 36, bottom - 4, 4],
    [grip + 25, bottom + 20, 18],
    [grip + 27, bottom + 50, 8],
    [grip - 26, bottom + 56, 4],
  );
  return (
    behind +
    place(nose, front, axis) +
    place(part(trigger, "red", 7), -pulled, 0) +
    place(pack(...packSize), back - 52, foot) +
    part(body, "blue", 15) +
    part(rubber, "rubber", 9) +
    seam(`M${front - 26} ${top + 1}V${bottom - 1}`) +
    vents(rear + 60, top + 24, length > 170 ? 4 : 3, { height: girth * 0.62 }) +
    nameplate(
      ...(length > 170
        ? [rear + 107, axis - 12, Math.min(1.05, (length - 136) / 78)]
        : [rear + 83, axis - 6, 0.44]),
    ) +
    part(box(grip - 6, bottom - 13, 24, 9, 4), "grey", 3) +
    screw(rear + 34, axis + girth - 18) +
    screw(front - 14, top + 16) +
    screw(back + 96, foot - 14, 4.4) +
    (display ? place(panel(58, 22, display === "digits"), back + 6, foot - 27) : "")
  );
}

/** Gearbox, torque or mode ring and what it turns. */
const drillNose = (girth, { hammer = false, tip = "" } = {}) =>
  place(tip, 142, 0) +
  place(keylessChuck(girth * 0.66, 98), 46, 0) +
  part(
    outline(
      [0, -girth * 0.94, 4],
      [30, -girth * 0.9, 5],
      [50, -girth * 0.66, 4],
      [50, girth * 0.66, 4],
      [30, girth * 0.9, 5],
      [0, girth * 0.94, 4],
    ),
    "rubber",
    8,
  ) +
  (hammer
    ? part(box(0, -girth * 0.96, 10, girth * 1.92, 3), "red", 3)
    : part(box(0, -girth * 0.96, 8, girth * 1.92, 3), "grey", 3)) +
  [-0.6, -0.36, -0.12, 0.12, 0.36, 0.6]
    .map((share) => seam(`M14 ${girth * share}H28`, 2.4))
    .join("");

const hammerCase = (girth, length, tip) =>
  place(tip, length - 3, 0) +
  part(
    outline(
      [0, -girth * 0.96, 4],
      [length * 0.44, -girth * 0.94, 14],
      [length * 0.86, -girth * 0.46, 12],
      [length, -girth * 0.4, 4],
      [length, girth * 0.4, 4],
      [length * 0.86, girth * 0.46, 12],
      [length * 0.44, girth * 0.94, 14],
      [0, girth * 0.96, 4],
    ),
    "darkSteel",
    7,
  ) +
  part(box(-2, -girth * 0.98, 13, girth * 1.96, 3), "rubber", 3);

export const drillDriver = ({
  girth = 52,
  hammer = false,
  handle = false,
  length = 200,
  packSize,
  display,
  tip = hammer ? hammerDrill(92, 6) : twistDrill(78, 5),
}) =>
  pistol({
    length,
    girth,
    packSize,
    display,
    nose: drillNose(girth, { hammer, tip }),
    behind: "",
  }) +
  (handle
    ? place(
        part(
          outline(
            [-14, -girth - 6, 6],
            [14, -girth - 6, 6],
            [14, girth + 6, 6],
            [-14, girth + 6, 6],
          ),
          "blackSteel",
          5,
        ) + place(sideHandle(128, 18), 0, girth + 8),
        130 + length + 8,
        140,
      )
    : "");

export const drillWithHeads = ({ girth = 50, length = 188 }) =>
  pistol({
    length,
    girth,
    nose:
      place(bitHolder(40, 11), 34, 0) +
      part(
        outline(
          [0, -girth * 0.92, 4],
          [22, -girth * 0.84, 6],
          [40, -girth * 0.42, 5],
          [40, girth * 0.42, 5],
          [22, girth * 0.84, 6],
          [0, girth * 0.92, 4],
        ),
        "rubber",
        7,
      ) +
      part(box(2, -girth * 0.94, 8, girth * 1.88, 3), "red", 3),
  }) +
  place(keylessChuck(30, 84) + part(box(-16, -22, 18, 44, 4), "red", 4), 440, 236) +
  place(
    part(box(-14, -20, 20, 40, 4), "red", 4) +
      part(
        outline(
          [4, -24, 6],
          [46, -24, 18],
          [72, -12, 18],
          [72, 30, 6],
          [34, 30, 6],
          [32, 22, 8],
          [4, 20, 6],
        ),
        "darkSteel",
        7,
      ) +
      place(bitHolder(28, 9), 53, 28, { turn: 90 }),
    440,
    326,
  );

/** Blows hot air. */
export const heatGun = () =>
  pistol({
    length: 200,
    girth: 56,
    nose:
      part(outline([24, -34, 4], [150, -27, 4], [150, 27, 4], [24, 34, 4]), "steel", 7) +
      part(outline([118, -30, 3], [150, -27, 2], [150, 27, 2], [118, 30, 3]), "blackSteel", 4) +
      part(outline([0, -54, 6], [34, -40, 8], [34, 40, 8], [0, 54, 6]), "rubber", 8) +
      [-24, -8, 8, 24].map((y) => seam(`M6 ${y}H30`, 3)).join(""),
  });

export const impactDriver = ({ girth = 48, length = 142 }) =>
  pistol({
    length,
    girth,
    slim: 2,
    display: "dots",
    packSize: [164, 56],
    nose: hammerCase(girth, 84, bitHolder(40, 12)),
  });

export const impactWrench = ({
  girth = 48,
  length = 142,
  drive = 12,
  nose = 86,
  packSize = [164, 56],
  display = "dots",
  handle = false,
  pulled,
}) =>
  pistol({
    length,
    girth,
    slim: 2,
    display,
    packSize,
    pulled,
    nose: hammerCase(girth, nose, squareDrive(drive, drive * 2.7)),
  }) +
  (handle
    ? place(
        part(box(-11, -girth - 5, 22, girth * 2 + 10, 5), "blackSteel", 5) +
          place(sideHandle(120, 17), 0, girth + 6),
        130 + length + 14,
        140,
      )
    : "");

export const industrialDriver = ({ hexagon = false }) => {
  const girth = 39;
  const clutch =
    part(
      outline(
        [0, -girth * 0.94, 4],
        [58, -girth * 0.72, 8],
        [58, girth * 0.72, 8],
        [0, girth * 0.94, 4],
      ),
      "darkSteel",
      6,
    ) + part(box(20, -girth * 0.9, 9, girth * 1.8, 3), "red", 3);
  return pistol({
    length: 222,
    girth,
    slim: 7,
    display: "digits",
    packSize: [158, 52],
    nose: hexagon
      ? place(bitHolder(54, 12), 56, 0) + clutch
      : place(keylessChuck(24, 72), 56, 0) + clutch,
  });
};

export const riveter = () => {
  const girth = 50;
  return pistol({
    length: 206,
    girth,
    packSize: [170, 58],
    nose:
      part(box(84, -5, 42, 10, 2), "steel", 2) +
      part(outline([56, -15, 3], [88, -10, 4], [88, 10, 4], [56, 15, 3]), "steel", 3) +
      part(
        outline(
          [0, -girth * 0.8, 5],
          [26, -girth * 0.74, 10],
          [40, -24, 8],
          [60, -22, 4],
          [60, 22, 4],
          [40, 24, 8],
          [26, girth * 0.74, 10],
          [0, girth * 0.8, 5],
        ),
        "darkSteel",
        7,
      ) +
      part(box(4, -girth * 0.84, 9, girth * 1.68, 3), "red", 3),
    // Spent mandrels collect behind the barrel.
    behind:
      part(outline([66, 108, 14], [140, 100, 6], [140, 180, 6], [66, 172, 14]), "grey", 9) +
      seam("M84 108V172"),
  });
};

export const lightHammer = ({ exchangeable = false }) => {
  const girth = 54;
  return (
    pistol({
      length: 204,
      girth,
      packSize: [186, 66],
      nose:
        place(hammerDrill(136, 7), 112, 0) +
        place(hammerChuck(28, 84), 36, 0) +
        part(
          outline(
            [0, -girth * 0.94, 4],
            [20, -girth * 0.86, 8],
            [40, -27, 6],
            [40, 27, 6],
            [20, girth * 0.86, 8],
            [0, girth * 0.94, 4],
          ),
          "darkSteel",
          7,
        ),
    }) +
    place(
      part(box(-12, -girth - 6, 24, girth * 2 + 12, 6), "blackSteel", 5) +
        place(sideHandle(124, 17), 0, girth + 6),
      346,
      140,
    ) +
    part(cut(disc(286, 176, 14), disc(286, 176, 0.1)), "red", 5) +
    flat(box(283, 165, 6, 14, 2), "#fff", 0.9) +
    (exchangeable
      ? place(part(box(-14, -20, 18, 40, 4), "red", 4) + keylessChuck(30, 88), 424, 330)
      : "")
  );
};
