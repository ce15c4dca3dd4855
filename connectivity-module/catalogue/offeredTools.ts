import { nfcFamilies, stBusFamilies } from "./products";

export interface OfferedTool {
  name: string;
  /** `<code name>/<file>` below `assets/images/tools`; `<file>_thumb` is the small one. */
  picture: string;
  bareToolNumbers: readonly string[];
}

/** The tools that the app offers to its users, by the number of their electronics. */
export const offeredTools: ReadonlyMap<string, readonly OfferedTool[]> = new Map(
  [...stBusFamilies, ...nfcFamilies].flatMap(({ eloNumbers, products }) => {
    const offered = products.flatMap(({ name, picture, bareToolNumbers }) =>
      picture ? [{ name, picture, bareToolNumbers }] : [],
    );
    return offered.length > 0 ? eloNumbers.map(({ number }) => [number, offered] as const) : [];
  }),
);
