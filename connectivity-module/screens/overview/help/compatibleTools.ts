import { type CodeName, tools } from "#/connectivity-module/catalogue/products";
import type { Tool } from "#/connectivity-module/catalogue/tool";
import { getConfig } from "#/connectivity-module/host/config";

type Entry = NonNullable<(typeof tools)[CodeName]["families"][number]["products"][number]["help"]>;

/** The page begins with these. The others follow as the catalogue lists them. */
const first: readonly Entry[] = ["dalmet", "quorlen", "halvek4_CMB", "halvek4_DRV", "selvane"];
const placeOf = (entry: Entry) => (first.includes(entry) ? first.indexOf(entry) : first.length);

/** Name, description and picture of the tools in the help, without those that the configuration disables. */
export const compatibleTools = () =>
  Object.values<Tool<unknown, unknown, Entry>>(tools)
    .flatMap(({ families }) => families)
    .filter(({ eloNumbers }) =>
      eloNumbers.some(({ number }) => !getConfig().disabledElos.includes(number)),
    )
    .flatMap(({ products }) =>
      products.flatMap(({ help, picture }) => (help && picture ? [{ help, picture }] : [])),
    )
    .sort((one, other) => placeOf(one.help) - placeOf(other.help))
    .map(({ help, picture }) => ({
      picture,
      name: `help.contents.compatibleTools.${help}.name` as const,
      description: `help.contents.compatibleTools.${help}.description` as const,
    }));
