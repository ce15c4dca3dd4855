import { Collapse } from "#/common/widgets/collapse";
import { tc } from "#/connectivity-module/host/texts";
import type { LastPlace } from "#/connectivity-module/state/cloud";

import { dayText } from "./periodTexts";
import { InfoRow, Section } from "./section";

/** Where the cloud has last heard of the tool. It may not know. */
export const LastPlaceSection = ({ place }: { place?: LastPlace }) => (
  <Collapse isOpen={place !== undefined}>
    {place && (
      <Section title={tc("toolDetail.journal.locationSection.title")}>
        <InfoRow
          text={tc("toolDetail.journal.locationSection.location")}
          value={[place.city, place.state, place.country].filter(Boolean).join(", ")}
        />
        <InfoRow
          text={tc("toolDetail.journal.locationSection.updateTime")}
          value={place.datetime ? dayText(place.datetime) : tc("error.notAvailable")}
        />
      </Section>
    )}
  </Collapse>
);
