import { nfcToolPlans } from "../../tools/nfcToolPlans";
import { toolPlans } from "../../tools/toolPlans";
import { ptIdOf } from "./ptIds";

const dayMs = 86_400_000;

/** The cloud knows no services of most tools, and only the first one of the `selvane`. */
export function seedServiceRecords(now: number): Record<string, unknown[]> {
  const bluetooth = (id: string) => toolPlans.find((tool) => tool.id === id)?.identity ?? {};
  const nfc = (id: string) => {
    const { number, serialNumber } = nfcToolPlans.find((tool) => tool.id === id) ?? {};
    return { bareToolNumber: number, serialNumber };
  };
  const first = { maintenanceIndex: 1, maintenanceDatetime: now - 420 * dayMs };
  const second = { maintenanceIndex: 2, maintenanceDatetime: now - 45 * dayMs, serviceCrew: {} };
  return {
    [ptIdOf(bluetooth("selvane"))]: [{ ...first, toolUsageCounter: 1500 }],
    [ptIdOf(bluetooth("talura"))]: [
      { ...first, toolUsageCounter: 1500 },
      { ...second, toolUsageCounter: 2980 },
    ],
    [ptIdOf(nfc("ombrelQTA"))]: [
      { ...first, toolUsageCounter: 1780 },
      { ...second, toolUsageCounter: 3590 },
    ],
  };
}
