import type { ToolPicture } from "#/assets/images/tools";

import type { ToolCapability, ToolCategory } from "../vocabulary/tools";

export interface EloNumber {
  number: string;
  /** Year and month: for tools made until the first instant of that month. */
  validUntil?: string;
}

/** `Help` names entries of the help. */
export interface Product<Help extends string = string> {
  name: string;
  bareToolNumbers: readonly string[];
  /** `<folder>/<file>`. Only tools that the app offers to its users have one. */
  picture?: ToolPicture;
  /** Its texts among the compatible tools of the help, which lacks models that it would show twice. */
  help?: Help;
  /** These two where the product differs from its family. */
  category?: ToolCategory;
  capabilities?: ToolCapability[];
}

/** What bears the same electronics. */
export interface Electronics<Help extends string = string> {
  eloNumbers: readonly EloNumber[];
  products: readonly Product<Help>[];
}

/** Tools with the same electronics, as they are known over Bluetooth. */
export interface Family<Help extends string = string> extends Electronics<Help> {
  name: string;
  category: ToolCategory;
  capabilities: ToolCapability[];
}
