import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";

import indonesianTerms from "#/assets/images/ID_TC.png";
import { colors } from "#/common/looks/colors";
import { myToolsApi } from "#/foundation/api/myTools";
import { showFailure } from "#/foundation/api/showFailure";
import type { usePages } from "#/foundation/api/usePages";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { showWait } from "#/foundation/feedback/toast";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { PictureWindow } from "#/foundation/widgets/pictureViewer";
import { TavikDialog } from "#/foundation/widgets/tavikDialog";
import { ButtonType } from "#/foundation/widgets/touchableButton";

import { isInService } from "../repairs";
import type { Invoice } from "./invoice";
import { InvoiceWindow } from "./invoiceWindow";
import { useToolActions } from "./toolActions";
import { ToolCard } from "./toolCard";

interface ToolListProps {
  pages: ReturnType<typeof usePages<RegisteredTool>>;
  /** The tools to show, out of all in `pages`. */
  tools: readonly RegisteredTool[];
  /** The category or search that has chosen them. A new one starts at the top. */
  choice: string;
  /** The cards show how far the repairs are. */
  isOfRepairs: boolean;
}

/** A card for each tool, and what opens over them. */
export function ToolList({ pages, tools, choice, isOfRepairs }: ToolListProps) {
  const [invoice, setInvoice] = useState<Invoice>();
  const [showsTerms, setShowsTerms] = useState(false);
  const [resumed, setResumed] = useState<RegisteredTool>();
  const { actions, isWaiting } = useToolActions(setInvoice);
  const showTerms = () => setShowsTerms(true);
  return (
    <>
      <PagedList
        key={choice}
        pages={pages}
        data={tools}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ToolCard
            tool={item}
            isInService={isOfRepairs && isInService(item)}
            actions={actions}
            onResume={setResumed}
            onTerms={showTerms}
          />
        )}
        // Two cards fill the screen. More than one at a time would hold up the scrolling.
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={9}
        emptyText={I18n.t(isOfRepairs ? "eRepair.noInService" : "common.no_more")}
        hasEndMark
        style={styles.list}
      />
      {isWaiting && <Loading />}
      <InvoiceWindow invoice={invoice} onClose={() => setInvoice(undefined)} />
      <PictureWindow
        visible={showsTerms}
        pictures={termsPictures}
        onClose={() => setShowsTerms(false)}
      />
      <ResumeDialog tool={resumed} onClose={() => setResumed(undefined)} onDone={pages.refresh} />
    </>
  );
}

const termsPictures = [indonesianTerms];

interface ResumeDialogProps {
  /** None: the dialog is closed. */
  tool: RegisteredTool | undefined;
  onClose: () => void;
  onDone: () => void;
}

/** Ends the repair of a tool that the member has back. */
function ResumeDialog({ tool, onClose, onDone }: ResumeDialogProps) {
  const { send, end, isWaiting } = useReply({
    ask: async (requestId: RegisteredTool["activeERepairRequestId"]) => {
      if (requestId === undefined || requestId === null)
        throw new Error("A tool in service without a repair request");
      await myToolsApi.markERepairRequestAsDone(requestId);
    },
    onReply: () => {
      onClose();
      onDone();
    },
    onFailure: (failure) => {
      onClose();
      showFailure(failure);
    },
  });
  const isHeld = useTimeLimit(isWaiting);
  useEffect(() => (isHeld ? showWait() : undefined), [isHeld]);
  const cancel = () => {
    end();
    onClose();
    // The request may have reached the back end before it was cancelled.
    if (isWaiting) onDone();
  };
  return (
    <TavikDialog
      visible={tool !== undefined}
      title={I18n.t("eRepair.resumeTip")}
      buttons={[
        { title: I18n.t("common.yes"), onPress: () => send(tool?.activeERepairRequestId) },
        {
          title: I18n.t("common.cancel"),
          type: ButtonType.TRANSPARENT_WITH_BORDER,
          onPress: cancel,
        },
      ]}
      onBack={cancel}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: colors.band } });
