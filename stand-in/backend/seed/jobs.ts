/** A kind of work: the options in the questions about a job, and suitable tools. */
interface Application {
  applicationName: string;
  uniqueKey: string;
  picture: string;
  /** By bare-tool number: the largest diameter or depth in millimetres. */
  tools: Readonly<Record<string, number>>;
}

const [combiDrill, drillDriver, strongDrill] = ["3601JK7100", "3601JK7200", "3601JK1150"] as const;
const [rotaryHammer, largeHammer, breaker] = ["3611J10024", "3611J20040", "3611C35000"] as const;
const [grinder, impactWrench] = ["3601JH6E15", "3601JJ2200"] as const;
const [router, planer, sander] = ["3601JB7000", "3601JA0300", "3601JD0200"] as const;
const [heatGun, siteLight] = ["3601JA6500", "3601JL3000"] as const;

export const applications: readonly Application[] = [
  {
    applicationName: "Drilling",
    uniqueKey: "Perfuração",
    picture: "drilling",
    tools: {
      [combiDrill]: 35,
      [drillDriver]: 32,
      [strongDrill]: 50,
      [rotaryHammer]: 24,
      [largeHammer]: 40,
    },
  },
  {
    applicationName: "Fastening / Screwdriving",
    uniqueKey: "Fixação / Parafusamento",
    picture: "fastening",
    tools: { [combiDrill]: 8, [drillDriver]: 8, [strongDrill]: 12, [impactWrench]: 16 },
  },
  {
    applicationName: "Cutting",
    uniqueKey: "Corte",
    picture: "cutting",
    tools: { [grinder]: 33 },
  },
  {
    applicationName: "Chiselling",
    uniqueKey: "Cinzelamento",
    picture: "chiselling",
    tools: { [largeHammer]: 120, [breaker]: 400 },
  },
  {
    applicationName: "Core drilling",
    uniqueKey: "Perfuração de Núcleo",
    picture: "coreDrilling",
    tools: { [rotaryHammer]: 68, [largeHammer]: 90 },
  },
  {
    applicationName: "Hole sawing",
    uniqueKey: "Serragem de Furo",
    picture: "holeSawing",
    tools: { [combiDrill]: 51, [strongDrill]: 102 },
  },
  {
    applicationName: "Driving bolts",
    uniqueKey: "Condução",
    picture: "driving",
    tools: { [impactWrench]: 16 },
  },
  {
    applicationName: "Mixing / Compacting",
    uniqueKey: "Mistura / Compressão",
    picture: "mixing",
    tools: { [strongDrill]: 120, [largeHammer]: 140 },
  },
  {
    applicationName: "Routing",
    uniqueKey: "Fresagem",
    picture: "routing",
    tools: { [router]: 8 },
  },
  {
    applicationName: "Planing",
    uniqueKey: "Aplainamento",
    picture: "planing",
    tools: { [planer]: 82 },
  },
  {
    applicationName: "Sanding",
    uniqueKey: "Lixamento",
    picture: "sanding",
    tools: { [sander]: 125, [grinder]: 115 },
  },
  {
    applicationName: "Heating",
    uniqueKey: "Aquecimento",
    picture: "heating",
    tools: { [heatGun]: 40 },
  },
  {
    applicationName: "Lighting",
    uniqueKey: "Iluminação",
    picture: "lighting",
    tools: { [siteLight]: 0 },
  },
  // An option that this version of the app does not know.
  {
    applicationName: "Polishing",
    uniqueKey: "Polimento",
    picture: "polishing",
    tools: { [grinder]: 125 },
  },
];

export const materials = ["Wood", "Concrete", "Masonry", "Metal", "Tiles"] as const;
type Material = (typeof materials)[number];

/** Tools that suit only some materials. */
const limits: Readonly<Record<string, readonly Material[]>> = {
  [drillDriver]: ["Wood", "Metal"],
  [strongDrill]: ["Wood", "Metal", "Masonry"],
  [rotaryHammer]: ["Concrete", "Masonry"],
  [largeHammer]: ["Concrete", "Masonry"],
  [breaker]: ["Concrete", "Masonry"],
  [impactWrench]: ["Wood", "Metal"],
  [router]: ["Wood"],
  [planer]: ["Wood"],
};

export const manages = (baretoolNum: string, material: string): boolean =>
  limits[baretoolNum]?.some((one) => one === material) ?? true;
