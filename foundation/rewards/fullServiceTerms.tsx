import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeH } from "#/platform/screen";

import { fullServiceApi } from "../api/fullService";
import { useReply } from "../api/useReply";
import { I18n } from "../text/I18n";
import { ServerPage } from "../widgets/serverPage";
import { TavikModal } from "../widgets/tavikModal";
import { ButtonType, TouchableButton } from "../widgets/touchableButton";

type Id = number | string;

type FullServiceTermsProps =
  /** During a registration: the order of the tool, empty while there is none. The terms are fetched. */
  | { isHomePage?: false; FSOrderID: Id; activationHistoryId: Id }
  /** On the home page: terms that wait for the member's consent. */
  | {
      isHomePage: true;
      FSOrderID: readonly Id[];
      content: string;
      onDone: () => void;
      /** The member agrees and wants to see the tools. */
      onTools: () => void;
    };

interface Terms {
  /** HTML. */
  content: string;
  acknowledge: () => Promise<unknown>;
}

/** The terms of full service, until the member has accepted them. */
export function FullServiceTCPopup(props: FullServiceTermsProps) {
  const { FSOrderID: orderId, activationHistoryId } = props.isHomePage ? noOrder : props;
  const hasOrder = Boolean(orderId);
  const fetched = useReply({
    about: hasOrder ? orderId : undefined,
    ask: () => termsOfOrder(orderId, activationHistoryId),
    // The tool can be registered without them; the home page asks for the consent later.
    isSilent: true,
  });
  const terms = props.isHomePage ? waitingTerms(props.content, props.FSOrderID) : fetched.reply;
  const [doneWith, setDoneWith] = useState<Id>();
  const hide = () => {
    setDoneWith(orderId);
    if (props.isHomePage) props.onDone();
  };
  const { send: agree, isWaiting } = useReply({
    ask: async () => terms?.acknowledge(),
    onReply: hide,
  });

  if (!terms || doneWith === orderId) return null;

  /** Closing the dialog also accepts the terms. */
  const close = () => {
    hide();
    // If the call fails, the terms are shown again another day.
    if (!isWaiting) terms.acknowledge().catch(() => undefined);
  };

  return (
    <TavikModal
      visible
      title={I18n.t("fullService.fsTcPopup.title")}
      onClose={close}
      footer={() => (
        <View style={styles.buttons}>
          <TouchableButton
            text={I18n.t("fullService.fsTcPopup.agreeBtn")}
            isLoading={isWaiting}
            onPress={() => agree()}
          />
          {props.isHomePage && (
            <TouchableButton
              type={ButtonType.PRIMARY_INVERTED}
              text={I18n.t("fullService.fsTcPopup.goToAssetsBtn")}
              disabled={isWaiting}
              onPress={() => {
                agree();
                props.onTools();
              }}
            />
          )}
        </View>
      )}
    >
      <Text style={styles.tip}>{I18n.t("fullService.fsTcPopup.tip")}</Text>
      <View style={styles.terms}>
        <ServerPage html={`<div style="font-size:3rem">${terms.content}</div>`} />
      </View>
    </TavikModal>
  );
}

const noOrder = { FSOrderID: "", activationHistoryId: "" };

const waitingTerms = (content: string, acceptanceIds: readonly Id[]): Terms => ({
  content,
  acknowledge: () => fullServiceApi.homepageAccpteFsTC(acceptanceIds.join(",")),
});

async function termsOfOrder(orderId: Id, activationHistoryId: Id): Promise<Terms | undefined> {
  const reply = await fullServiceApi.queryAssetsRegistrationFsTc("CONSUMER", orderId);
  const { id = "", content, isAccept } = reply.data.data ?? {};
  if (!content || isAccept !== false) return undefined;
  return {
    content,
    acknowledge: () => fullServiceApi.agreeAssetsRegistrationFsTc(id, orderId, activationHistoryId),
  };
}

const styles = StyleSheet.create({
  tip: {
    ...looks.hint,
    paddingHorizontal: 20,
    paddingVertical: 10,
    color: colors.faintText,
    textAlign: "center",
  },
  terms: { height: scaleSizeH(400), marginHorizontal: 12 },
  buttons: { padding: 20, gap: 8 },
});
