import type { ToolPicture } from "#/assets/images/tools";

import type { ToolCapability, ToolCategory } from "../vocabulary/tools";

export interface EloNumber {
  number: string;
  /** Year and month, such as "2022-01". The number applies to tools made up to the start of that month. */
  validUntil?: string;
}

/** `Help` names entries of the help. */
export interface Product<Help extends string = string> {
  name: string;
  bareToolNumbers: readonly string[];
  /** `<folder>/<file>`. Only tools that the app offers to its users have one. */
  picture?: ToolPicture;
  /** Its texts in the help's list of compatible tools. Left out for models that would appear there twice. */
  help?: Help;
  /** `category` and `capabilities` are set only if the product differs from its family. */
  category?: ToolCategory;
  capabilities?: ToolCapability[];
}

/** Models that have the same electronics. */
export interface Electronics<Help extends string = string> {
  eloNumbers: readonly EloNumber[];
  products: readonly Product<Help>[];
}

/** Models that have the same electronics, with what the app needs to use them over Bluetooth. */
export interface Family<Help extends string = string> extends Electronics<Help> {
  name: string;
  category: ToolCategory;
  capabilities: ToolCapability[];
}
