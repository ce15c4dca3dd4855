import type { ToolPicture } from "#/assets/images/tools";

import type { ToolCategory } from "../vocabulary/tools";

export interface EloNumber {
  number: string;
  /** Year and month: for tools made until the first instant of that month. */
  validUntil?: string;
}

export interface Product<Capabilities> {
  name: string;
  bareToolNumbers: readonly string[];
  /** `<code name>/<file>`. Only tools that the app offers to its users have one. */
  picture?: ToolPicture;
  category?: ToolCategory;
  /** Where the product can do something else than its family. */
  capabilities?: Capabilities;
}

/** Tools with the same electronics. */
export interface Family<Capabilities> {
  name: string;
  category: ToolCategory;
  capabilities: Capabilities;
  eloNumbers: readonly EloNumber[];
  products: readonly Product<Capabilities>[];
}
