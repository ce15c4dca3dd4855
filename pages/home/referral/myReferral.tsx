import { type RefObject, useEffect, useRef, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import backGround from "#/assets/images/backGround.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { campaignApi } from "#/foundation/api/campaigns";
import { recordsOf } from "#/foundation/api/lists";
import { referralApi } from "#/foundation/api/referral";
import { useReply } from "#/foundation/api/useReply";
import { getAndroidPermission } from "#/foundation/device/permission";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { weChatSettings } from "#/foundation/settings/appSettings";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Button } from "#/foundation/widgets/button";
import { Loading } from "#/foundation/widgets/loading";
import { LoadingCircle } from "#/foundation/widgets/loadingCircle";
import { FailedRest } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { toBase64 } from "#/platform/base64";
import { clipboard } from "#/platform/clipboard";
import { permissionNames } from "#/platform/permissions/contract";
import { QrCode } from "#/platform/qrCode";
import { scaleSizeW } from "#/platform/screen";
import { share } from "#/platform/share";
import { captureView } from "#/platform/viewCapture";
import { weChat } from "#/platform/weChat";

import { invitableContacts, sendInvitations } from "./invitations";
import { Poster } from "./poster";
import { rewardsOf } from "./referralRewards";
import { RewardPanel } from "./rewardPanel";
import { ShareSheet, type ShareWay } from "./shareSheet";

/** Lets the member invite friends. */
export function MyReferral() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return member && <MyReferralOf member={member} />;
}

function MyReferralOf({ member }: { member: ConsumerInfo }) {
  const navigation = useAppNavigation();
  const { invitesByWeChat } = traitsOf(member.country);
  const [isSharing, setSharing] = useState(false);
  const { cellphone, country, name } = member;
  const invitation = useReply({ about: { cellphone, country, name }, ask: linkOf });
  const link = invitation.reply ?? "";
  const campaigns = useReply({
    about: country,
    ask: () => campaignApi.getCampaignWithDetail({ country, ...referralCampaigns }),
    // Friends can be invited even if the rewards can't be loaded.
    isSilent: true,
  });
  const { isInstalled, miniProgramCode } = useWeChat(member);
  const poster = useRef<View>(null);

  const weChatWays: ShareWay[] = isInstalled ? ["chat", "moments"] : [];
  const offered: ShareWay[] = [
    ...(invitesByWeChat ? weChatWays : ["facebook" as const]),
    "sms",
    "link",
  ];

  const refer = () => {
    campaigns.askIfUnknown();
    invitation.whenKnown(() => setSharing(true));
  };

  const pickContacts = async () => {
    const contactArr = await invitableContacts();
    // The phone may have asked first. Another page can be open by now, and be the next member's.
    if (!navigation.isFocused()) return;
    if (contactArr.length === 0) {
      dynamicToastInfo(I18n.t("my_referral.toast_no_contacts_data"), 2);
      return;
    }
    navigation.navigate("phoneList", {
      contactArr,
      onClickSend: (picked) => void sendInvitations(picked, link, member.country),
    });
  };

  const shareBy: Record<ShareWay, () => Promise<unknown>> = {
    chat: () => sharePoster(poster, "chat"),
    moments: () => sharePoster(poster, "moments"),
    facebook: () =>
      share.openIn("facebook", {
        url: link,
        title: I18n.t("my_referral.share_title"),
        message: I18n.t("my_referral.share_message"),
      }),
    sms: () =>
      getAndroidPermission([permissionNames.contacts], pickContacts, () =>
        showAlert({
          message: I18n.t("my_referral.no_contact_permissionsAndroid"),
          buttons: [{ text: I18n.t("components.ok") }],
        }),
      ),
    async link() {
      await clipboard.writeText(link);
      dynamicToastInfo(I18n.t("my_referral.copied"), 2);
    },
  };
  const choose = (way: ShareWay) => {
    // Close the sheet now: if the member stays in the other app, sharing never ends.
    if (way !== "link") setSharing(false);
    shareBy[way]().catch((failure: unknown) => {
      logFailure(failure);
      dynamicToastInfo(I18n.t("errorCode.unExceptionError"), 2);
      // The member can try another way.
      setSharing(true);
    });
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("myReferral.title")} />
      <ScrollView contentContainerStyle={styles.content}>
        {/* Without waiting, the panel would first show no rewards. */}
        {campaigns.isWaiting ? (
          <View style={styles.awaited}>{!invitation.isWaiting && <LoadingCircle />}</View>
        ) : (
          <RewardPanel rewards={rewardsOf(recordsOf(campaigns.reply?.data.dataList), member)} />
        )}
        <Image source={backGround} style={styles.tools} />
        <Text style={styles.tip}>{I18n.t("my_referral.refer_tips")}</Text>
        {link !== "" && (
          <View testID="referralCode" style={styles.code}>
            <QrCode text={link} size={scaleSizeW(130)} />
          </View>
        )}
        {invitation.failure && (
          <FailedRest failure={invitation.failure} onRetry={invitation.askAgain} />
        )}
        <View>
          <Text style={styles.tip}>{I18n.t("my_referral.button_tips1")}</Text>
          <Text style={styles.tip}>{I18n.t("my_referral.button_tips2")}</Text>
        </View>
      </ScrollView>
      <View style={globalStyleSheet.foot}>
        <Button text={I18n.t("my_referral.refer_now")} onPress={refer} />
      </View>
      {invitesByWeChat && <Poster ref={poster} link={link} miniProgramCode={miniProgramCode} />}
      {isSharing && link !== "" && (
        <ShareSheet offered={offered} onChoose={choose} onClose={() => setSharing(false)} />
      )}
      {invitation.isWaiting && <Loading />}
    </View>
  );
}

/** The link by which friends who sign up count as the member's. */
async function linkOf({
  cellphone,
  country,
  name,
}: Pick<ConsumerInfo, "cellphone" | "country" | "name">) {
  const language = I18n.locale;
  const { data } = await referralApi.getNewShortUrl({ mobile: cellphone, country, name, language });
  if (!data.data || typeof data.data !== "string") throw new Error("The reply holds no link.");
  return data.data;
}

const referralCampaigns = {
  triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
  hot: 0,
  page: 0,
  perPage: 10,
  status: 1,
};

/** What invitations by WeChat need: the app, and the code of the mini program for their picture. */
function useWeChat({ cellphone, country }: ConsumerInfo) {
  const [isInstalled, setInstalled] = useState(true);
  const { invitesByWeChat } = traitsOf(country);
  useEffect(() => {
    if (!invitesByWeChat) return;
    const { wxAppId, universalUrl } = weChatSettings;
    weChat.register(wxAppId, universalUrl).then(setInstalled, (failure: unknown) => {
      setInstalled(false);
      logFailure(failure);
    });
  }, [invitesByWeChat]);
  const { reply: miniProgramCode = "" } = useReply({
    about: invitesByWeChat ? cellphone : undefined,
    ask: miniProgramCodeOf,
    // Without this code the poster still has the member's own.
    isSilent: true,
  });
  return { isInstalled, miniProgramCode };
}

async function miniProgramCodeOf(cellphone: string) {
  const { data } = await referralApi.getMiniProgramQrCode({
    scene: `mobile=${cellphone},country=CN`,
    page: "pages/tabBar/home/home",
    is_hyaline: false,
  });
  return `data:image/png;base64,${toBase64(new Uint8Array(data))}`;
}

async function sharePoster(poster: RefObject<View | null>, scene: "chat" | "moments") {
  const { uri } = await captureView(poster, { format: "png", quality: 0.5 });
  await weChat.shareImage(uri, scene);
}

const logFailure = (failure: unknown) => console.warn("[Referral]", String(failure));

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", gap: 12, paddingVertical: 20 },
  /** As high as an offer with both rewards, so that little moves when it comes. */
  awaited: { height: scaleSizeW(290), justifyContent: "center" },
  tools: { width: scaleSizeW(375), height: scaleSizeW(84) },
  tip: {
    ...looks.label,
    paddingHorizontal: scaleSizeW(20),
    color: colors.quietText,
    textAlign: "center",
  },
  code: { padding: 10, backgroundColor: colors.ground },
});
