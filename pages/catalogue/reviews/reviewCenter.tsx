import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useReply } from "#/foundation/api/useReply";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TopTabs } from "#/foundation/widgets/topTabs";

import { ReviewedList } from "./reviewedList";
import { loadReviews } from "./reviewPages";
import { ToReviewList } from "./toReviewList";

const events = { toReview: "review_to_review", reviewed: "review_reviewed" } as const;
type Tab = keyof typeof events;

/** The member's tools: those to review, and those reviewed. */
export function ReviewCenter() {
  const opensReviewed = useRouteParams<"reviewCenter">()?.reviewed ?? false;
  const [tab, setTab] = useState<Tab>(opensReviewed ? "reviewed" : "toReview");
  const [left, setLeft] = useState<number>();
  // Usually the list of tools to review brings their number, but it isn't open yet.
  useReply({
    about: opensReviewed ? 0 : undefined,
    ask: (page) => loadReviews("toReview", page),
    onReply: ({ total }) => setLeft(total),
    isSilent: true,
  });

  const toReview = I18n.t("myTools.to_review");
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("reviewCenter.title")} />
      <TopTabs
        tabs={[
          { name: "toReview", text: left === undefined ? toReview : `${toReview}(${left})` },
          { name: "reviewed", text: I18n.t("myTools.reviewed_content") },
        ]}
        chosen={tab}
        onChoose={(name) => {
          onTrackEvent(eventNameObject[events[name]], { category: "reviewCenter" });
          setTab(name);
        }}
      />
      <View style={styles.list}>
        {tab === "toReview" ? <ToReviewList onCount={setLeft} /> : <ReviewedList />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: colors.band } });
