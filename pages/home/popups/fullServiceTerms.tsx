import { fullServiceApi } from "../../../foundation/api/fullService";
import { useReply } from "../../../foundation/api/useReply";
import { FullServiceTCPopup } from "../../../foundation/rewards/fullServiceTerms";

/** The terms of tools that were sold with full service, until the member has agreed to them. */
export function WaitingFullServiceTerms() {
  const { reply } = useReply({
    about: "terms",
    ask: () => fullServiceApi.getNotAcceptedFsTc("CONSUMER"),
    // Not sold in this country, or asked again the next time.
    isSilent: true,
  });
  return reply?.data.data?.map(({ acceptanceIds, content }) => (
    <FullServiceTCPopup
      key={acceptanceIds.join()}
      isHomePage
      FSOrderID={acceptanceIds}
      content={content}
    />
  ));
}
