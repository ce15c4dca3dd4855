import type { Family } from "../family";
import { commonCapabilities, defaultCapabilities } from "../gattCapabilities";

// Lamps. The phone can reach them, but the app has no pages for them.

/** Lamps that do not advertise their part number. Each model is known by its Bluetooth service. */
export const floodlightNumbers = {
  naxu: "3601LT0110",
  soltrin: "3601LT0210",
  soltrin2: "3601LT0310",
} as const;

const withToken = [
  ...commonCapabilities,
  defaultCapabilities.TOOL_ACCESS_TOKEN_ADD,
  defaultCapabilities.TOOL_ACCESS_TOKEN_VALIDATE,
  defaultCapabilities.TOOL_ACCESS_TOKEN_VALIDATION_STATUS,
  defaultCapabilities.TOOL_RESTORE_FACTORY_SETTING,
];

export const gattToolCatalogue: readonly Family[] = [
  {
    name: "FLD 18V-2200 C Pro",
    category: "FLOODLIGHT",
    capabilities: commonCapabilities,
    eloNumbers: [{ number: floodlightNumbers.naxu }],
    products: [
      {
        name: "FLD 18V-2200 C Pro",
        bareToolNumbers: [floodlightNumbers.naxu, "3601LT0120", "3601LT0130"],
      },
    ],
  },
  {
    name: "FLD 18V-4000 C Pro",
    category: "FLOODLIGHT",
    capabilities: commonCapabilities,
    eloNumbers: [{ number: floodlightNumbers.soltrin }],
    products: [{ name: "FLD 18V-4000 C Pro", bareToolNumbers: [floodlightNumbers.soltrin] }],
  },
  {
    name: "FLD 18V-5000 C Pro",
    category: "FLOODLIGHT",
    capabilities: commonCapabilities,
    eloNumbers: [{ number: floodlightNumbers.soltrin2 }],
    products: [
      {
        name: "FLD 18V-5000 C Pro",
        bareToolNumbers: [floodlightNumbers.soltrin2, "3601LT0320", "3601LT0330"],
      },
    ],
  },
  {
    name: "FLD 18V-6000 C (M)",
    category: "FLOODLIGHT",
    capabilities: withToken,
    eloNumbers: [{ number: "3601LT0410" }],
    products: [
      { name: "FLD 18V-6000 C Pro", bareToolNumbers: ["3601LT0410"] },
      { name: "FLD18V-6000CM", bareToolNumbers: ["3601LT0420"] },
    ],
  },
  {
    name: "FLD 18V-10000 C (M)",
    category: "FLOODLIGHT",
    capabilities: withToken,
    eloNumbers: [{ number: "3601LT0510" }],
    products: [
      { name: "FLD 18V-10000 C Pro", bareToolNumbers: ["3601LT0510"] },
      { name: "FLD18V-10000CM", bareToolNumbers: ["3601LT0520"] },
    ],
  },
];
