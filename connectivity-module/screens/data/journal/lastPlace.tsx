import { Collapse } from "#/common/widgets/collapse";
import { tc } from "#/connectivity-module/host/texts";
import type { LastPlace } from "#/connectivity-module/state/cloud";

import { dayText } from "./periodTexts";
import { InfoRow, Section } from "./section";

/** Where the cloud has last heard of the tool. It may not know. */
export function LastPlaceSection({ place }: { place?: LastPlace }) {
  const updatedAt = place?.datetime ?? 0;
  return (
    <Collapse isOpen={place !== undefined}>
      {place && (
        <Section title={tc("toolDetail.journal.locationSection.title")}>
          <InfoRow
            text={tc("toolDetail.journal.locationSection.location")}
            value={[place.city, place.state, place.country].filter(Boolean).join(", ")}
          />
          <InfoRow
            text={tc("toolDetail.journal.locationSection.updateTime")}
            value={updatedAt > 0 ? dayText(updatedAt) : tc("error.notAvailable")}
          />
        </Section>
      )}
    </Collapse>
  );
}
