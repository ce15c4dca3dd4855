import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from "react";

import { QueuedDialog } from "#/common/overlays/layers";
import { eventCategoryObject } from "#/foundation/analytics/eventNames";
import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { fullServiceApi } from "#/foundation/api/fullService";
import { type SurveyInvitation, surveyApi } from "#/foundation/api/surveys";
import { useReply } from "#/foundation/api/useReply";
import type { Pages, Rest } from "#/foundation/navigation/routeParams";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { ActiveModal } from "#/foundation/rewards/activeModal";
import { FullServiceTCPopup } from "#/foundation/rewards/fullServiceTerms";
import { memberSession } from "#/foundation/session/memberSession";
import { CHANGE_ACCOUNT_TYPE } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { AppUpdate } from "#/foundation/widgets/appUpdate";

import { offerRating } from "./appRating";
import { EmailReminder } from "./emailReminder";
import { askable } from "./npsAnswers";
import { NpsPopup } from "./npsPopup";
import { createPopupQueue, type Popup, type PopupQueue } from "./popupQueue";
import { RatingPopup } from "./ratingPopup";
import { SurveyPopup } from "./surveyPopup";
import { TermsPopup } from "./termsPopup";
import { loadCampaigns, offerInvitation } from "./toolsForYou";
import { ToolsForYouPopup } from "./toolsForYouPopup";
import { useInquiry } from "./useInquiry";
import { useLoginRewards } from "./useLoginRewards";
import { checkVersionAndTerms } from "./versionAndTerms";

interface StartupPopupsProps {
  member: ConsumerInfo;
  /** Earned with the first profile. */
  points?: number;
}

/** Checks which pop-ups there are for the member, and shows them one by one while the home page is in front. */
export function StartupPopups({ member, points }: StartupPopupsProps) {
  const [queue] = useState(createPopupQueue);
  const inquiries = useInquiries(queue);

  const offerAtStart = useEffectEvent(() => {
    const { remindsOfEmail, hasNoGooglePlay } = traitsOf(member.country);
    if (remindsOfEmail && !member.emailBnding) queue.offer({ kind: "emailReminder" });
    if (!hasNoGooglePlay) void offerRating(queue, member.id);
  });
  useEffect(() => offerAtStart(), []);
  // Behind the effect above, since the e-mail reminder comes first.
  useLoginRewards(queue, member, points);
  useReply({
    about: member.id,
    whenCovered: true,
    ask: async () => {
      if (memberSession.isFirstHome) await checkVersionAndTerms(queue, member);
    },
    onReply: () => {
      memberSession.isFirstHome = false;
      queue.release();
    },
    // The other pop-ups don't wait for the network. These follow with it.
    onFailure: queue.release,
  });
  useReply({
    about: "fullServiceTerms",
    ask: () => fullServiceApi.getNotAcceptedFsTc("CONSUMER"),
    onReply: ({ data }) => {
      for (const terms of data.data ?? [])
        if (terms.content) queue.offer({ kind: "fullServiceTerms", terms });
    },
    // Full service may not be sold in this country. After any other failure the next visit asks again.
    isSilent: true,
  });
  useFocusEffect(useCallback(() => queue.comeBack(), [queue]));

  const popup = useSyncExternalStore(queue.watch, queue.open);
  return (
    popup && (
      <QueuedDialog onFailure={queue.finish}>
        <OpenPopup {...{ popup, queue, inquiries, member }} />
      </QueuedDialog>
    )
  );
}

const useInquiries = (queue: PopupQueue) => ({
  nps: useInquiry(
    async () => askable((await surveyApi.getNpsByLanguage(I18n.locale)).data.data),
    (questionnaires) => {
      if (questionnaires.length > 0) queue.offer({ kind: "nps", questionnaires });
    },
  ),
  survey: useInquiry(
    async () => (await surveyApi.getSurvey()).data.data?.[0],
    (survey) => {
      if (survey) queue.offer({ kind: "survey", survey });
    },
  ),
  toolsForYou: useInquiry(
    () => loadCampaigns(mainStore.getState().login.consumerInfo?.country ?? ""),
    (campaigns) => void offerInvitation(queue, campaigns),
  ),
});

interface OpenPopupProps {
  popup: Popup;
  queue: PopupQueue;
  inquiries: ReturnType<typeof useInquiries>;
  member: ConsumerInfo;
}

function OpenPopup({ popup, queue, inquiries, member }: OpenPopupProps) {
  const navigation = useAppNavigation();
  const { finish } = queue;

  const open = <Name extends keyof Pages>(name: Name, ...params: Rest<Name>) => {
    queue.leave();
    navigation.navigate(name, ...params);
  };
  /** If this call fails, the member is just invited again. */
  const refuseSurvey = ({ surveyId }: SurveyInvitation) =>
    inquiries.survey.replyWith(surveyApi.cancelSurvey(surveyId)).catch(() => undefined);

  switch (popup.kind) {
    case "appUpdate":
      return <AppUpdate isForced={popup.isForced} onLater={finish} />;
    case "terms":
      return <TermsPopup terms={popup.terms} privacy={popup.privacy} onAccepted={finish} />;
    case "fullServiceTerms":
      return (
        <FullServiceTCPopup
          isHomePage
          FSOrderID={popup.terms.acceptanceIds}
          content={popup.terms.content}
          onDone={finish}
          onTools={() => open("myTools")}
        />
      );
    case "rewards":
      return <ActiveModal visible activeList={popup.outcomes} handleOnClose={finish} />;
    case "nps":
      return (
        <NpsPopup questionnaires={popup.questionnaires} inquiry={inquiries.nps} onDone={finish} />
      );
    case "survey":
      return (
        <SurveyPopup
          survey={popup.survey}
          onStart={() => {
            const { survey } = popup;
            open("surveyWebview", { survey, onQuit: () => void refuseSurvey(survey) });
          }}
          onClose={() => {
            finish();
            // Another survey may be waiting.
            void refuseSurvey(popup.survey).then(inquiries.survey.askAgain);
          }}
        />
      );
    case "rating":
      return <RatingPopup onDone={finish} />;
    case "emailReminder":
      return (
        <EmailReminder
          onLater={finish}
          onUpdate={() =>
            open("ciam", {
              type: member.emailBnding
                ? CHANGE_ACCOUNT_TYPE.CHANGE_EMAIL
                : CHANGE_ACCOUNT_TYPE.BIND_EMAIL,
              openId: member.openId,
              isHome: true,
            })
          }
        />
      );
    case "toolsForYou":
      return (
        <ToolsForYouPopup
          onClose={finish}
          onStart={() => {
            onTrackEvent(pageNameObject.toolsForYou, {
              category: eventCategoryObject.campaignPopUp,
            });
            open("toolsForYou");
          }}
        />
      );
  }
}
