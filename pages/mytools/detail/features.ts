import type { ImageRequireSource } from "react-native";

import brushlessMotorBrushlessMotorIcon from "#/assets/images/brushlessMotor/brushless_motor_icon.png";
import brushlessMotorPage01 from "#/assets/images/brushlessMotor/page_01.png";
import connectivityConnectedIcon from "#/assets/images/connectivity/connected_icon.png";
import connectivityPage01 from "#/assets/images/connectivity/page_01.png";
import dustFreeSystemDustFreeSystemIcon from "#/assets/images/dustFreeSystem/dust_free_system_icon.png";
import dustFreeSystemPage01 from "#/assets/images/dustFreeSystem/page_01.png";
import healthAndSafetyHeathSafetyIcon from "#/assets/images/healthAndSafety/heath_safety_icon.png";
import healthAndSafetyPage01 from "#/assets/images/healthAndSafety/page_01.png";
import healthAndSafetyPage02 from "#/assets/images/healthAndSafety/page_02.png";
import healthAndSafetyPage03 from "#/assets/images/healthAndSafety/page_03.png";
import { traitsOf } from "#/foundation/settings/countries";

const connectedHammer = "Rotary Hammer RTH 18V-40 C";

/** By the exact names that the back end has for them. */
const hammers = [
  connectedHammer,
  "Rotary Hammer RTH 18V-21",
  "Rotary Hammer RTH 18V-22",
  "Rotary Hammer RTH 18V-24 C",
  "Rotary Hammer RTH 18V-28 C",
  "Rotary Hammer RTH 18V-28 CF",
  "Rotary Hammer RTH 18V-34 C",
  "Rotary Hammer RTH 18V-34 CF",
  "Rotary Hammer RTH 18V-36 C",
  "Rotary Hammer RTH 18V-45 C",
  "Rotary Hammer RTH 18V-50 C",
  "Rotary Hammer RTH 187-LI",
  "Rotary Hammer RTH 6-42 C",
  "Demolition Hammer DMH 8-16",
  "Demolition Hammer DMH 11-16",
  "Demolition Hammer DMH 16",
];

interface FeatureAbout {
  icon: ImageRequireSource;
  /** Pictures that explain it. */
  pages: readonly ImageRequireSource[];
  /** For the analytics. */
  ebookName: string;
  products: readonly string[];
}

/** What the app itself tells about the features of some products. The texts stand under the same names. */
export const features = {
  healthAndSafety: {
    icon: healthAndSafetyHeathSafetyIcon,
    pages: [healthAndSafetyPage01, healthAndSafetyPage02, healthAndSafetyPage03],
    ebookName: "Health & Safety",
    products: hammers,
  },
  brushlessMotor: {
    icon: brushlessMotorBrushlessMotorIcon,
    pages: [brushlessMotorPage01],
    ebookName: "Brushless Motor",
    products: [connectedHammer],
  },
  connectivity: {
    icon: connectivityConnectedIcon,
    pages: [connectivityPage01],
    ebookName: "Connectivity",
    products: [connectedHammer],
  },
  dustFreeSystem: {
    icon: dustFreeSystemDustFreeSystemIcon,
    pages: [dustFreeSystemPage01],
    ebookName: "Dust Free System",
    products: [],
  },
} satisfies Record<string, FeatureAbout>;

export type Feature = keyof typeof features;

const all = Object.keys(features) as Feature[];

/** The features of a product, as the member's country tells them. */
export const featuresOf = (productName: string, country: string | undefined): Feature[] =>
  all.filter(
    (feature) =>
      (features[feature].products as readonly string[]).includes(productName) ||
      (feature === "dustFreeSystem" && traitsOf(country).recommendsDustExtraction),
  );

export const isFeature = (type: string): type is Feature => Object.hasOwn(features, type);
