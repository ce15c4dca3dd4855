import type { ImageRequireSource } from "react-native";

import {
  brushlessMotorBrushlessMotorIcon,
  brushlessMotorPage01,
  connectivityConnectedIcon,
  connectivityPage01,
  dustFreeSystemDustFreeSystemIcon,
  dustFreeSystemPage01,
  healthAndSafetyHeathSafetyIcon,
  healthAndSafetyPage01,
  healthAndSafetyPage02,
  healthAndSafetyPage03,
} from "../../../assets/images";

interface FeatureAbout {
  icon: ImageRequireSource;
  /** Pictures that explain it. */
  pages: readonly ImageRequireSource[];
  /** For the analytics. */
  ebookName: string;
}

/** What the app itself tells about the features of some products. The texts stand under the same names. */
export const features = {
  healthAndSafety: {
    icon: healthAndSafetyHeathSafetyIcon,
    pages: [healthAndSafetyPage01, healthAndSafetyPage02, healthAndSafetyPage03],
    ebookName: "Health & Safety",
  },
  brushlessMotor: {
    icon: brushlessMotorBrushlessMotorIcon,
    pages: [brushlessMotorPage01],
    ebookName: "Brushless Motor",
  },
  connectivity: {
    icon: connectivityConnectedIcon,
    pages: [connectivityPage01],
    ebookName: "Connectivity",
  },
  dustFreeSystem: {
    icon: dustFreeSystemDustFreeSystemIcon,
    pages: [dustFreeSystemPage01],
    ebookName: "Dust Free System",
  },
} satisfies Record<string, FeatureAbout>;

export type Feature = keyof typeof features;

export const isFeature = (type: string): type is Feature => Object.hasOwn(features, type);
