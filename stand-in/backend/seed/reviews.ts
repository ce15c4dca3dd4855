import type { Rating } from "../records";

type Words = Pick<Rating, "stars" | "comments"> & Partial<Pick<Rating, "imgs" | "reply">>;

const day = 24 * 3600 * 1000;

const bits = "/pictures/gifts/drill-bits.png";
const gloves = "/pictures/gifts/gloves.png";
const vacuum = "/pictures/tools/others/vacuum.png";
const battery = "/pictures/tools/others/battery.png";

/** What people write about a tool, some of them a second time. */
const opinions = (now: number): Words[][] => [
  [{ stars: 5, comments: "Light enough to work overhead all day." }],
  [
    {
      stars: 4,
      comments:
        "I use it every day on the building site, mostly in masonry and now and then in old beams. It starts gently, stops at once when the bit jams, and one battery lasts from breakfast to lunch. The case could be a little smaller: with two batteries and the charger it does not close unless everything lies just so.",
      imgs: [bits, vacuum, battery, gloves],
      reply: {
        content: "Thank you for the photos! The next case has more room for the charger.",
        date: now - 12 * day,
      },
    },
  ],
  [
    {
      stars: 5,
      comments: "",
      reply: { content: "Thank you for the five stars!", date: now - 9 * day },
    },
  ],
  [
    { stars: 3, comments: "Strong, but short bits slip in the chuck." },
    {
      stars: 5,
      comments: "The service centre has changed the chuck. It has held every bit since.",
      imgs: [bits],
      reply: { content: "Glad to hear that it works now.", date: now - 2 * day },
    },
  ],
  [{ stars: 5, comments: "Just what I needed.", imgs: [battery] }],
  [{ stars: 4, comments: "" }],
  [{ stars: 2, comments: "Mine came without its side handle, and the dealer had none." }],
];

/** The reviews of one tool. `at` is its position among the tools that have any. */
export const seedRatings = (at: number, now: number): Rating[] => {
  const all = opinions(now);
  const words = all[at % all.length] ?? [];
  return words.map((said, turn) => ({
    id: 8100 + 2 * at + turn,
    date: now - (turn === 0 ? 20 + at : 5) * day,
    likedBy: ["quillon-101", "quillon-104", "quillon-107"].slice(0, at % 4),
    imgs: [],
    ...said,
  }));
};
