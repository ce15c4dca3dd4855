import { links } from "#/platform/links";

import { tc } from "../../host/texts";
import { useModuleSelector } from "../../state/hooks";
import { TavikMessageBanner } from "../../ui/tavikMessageBanner";
import { type LandingTab, missingRadio, type Radio } from "./landing/gates";

const advice = {
  bluetooth: "messageBanner.bleAdapter",
  location: "messageBanner.locationAvailability",
} as const satisfies Record<Radio, string>;

/**
 * Asks the member to switch on Bluetooth or location if the tools of this tab need it, and stays until that is done.
 */
export function MissingRadio({ tab }: { tab: LandingTab }) {
  const radio = useModuleSelector((state) => missingRadio(state, tab));
  return (
    <TavikMessageBanner
      closable={false}
      messageBanner={radio && { type: "info", message: tc(advice[radio]) }}
      onPress={() => radio && void links.openSystemSettings(radio)}
    />
  );
}
