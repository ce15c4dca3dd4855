import { useEffect, useState } from "react";

import { fullServiceApi, type UnacknowledgedTerms } from "../../../foundation/api/fullService";
import { FullServiceTCPopup } from "../../../foundation/rewards/fullServiceTerms";

/** The terms of tools that were sold with full service, until the member has agreed to them. */
export function WaitingFullServiceTerms() {
  const [terms, setTerms] = useState<readonly UnacknowledgedTerms[]>([]);
  useEffect(() => {
    fullServiceApi.getNotAcceptedFsTc("CONSUMER").then(
      (reply) => setTerms(reply.data.data ?? []),
      () => {
        // Not sold in this country, or asked again the next time.
      },
    );
  }, []);
  return terms.map(({ acceptanceIds, content }) => (
    <FullServiceTCPopup
      key={acceptanceIds.join()}
      isHomePage
      FSOrderID={acceptanceIds}
      content={content}
    />
  ));
}
