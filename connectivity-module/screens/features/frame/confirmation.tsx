import { type ReactNode, useRef } from "react";

import { tc } from "#/connectivity-module/host/texts";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ModalPicture } from "#/connectivity-module/ui/modalPicture";
import type { ModalButton } from "#/connectivity-module/ui/tavikModal";
import type { TextModal } from "#/connectivity-module/vocabulary/messages";

interface ConfirmationProps extends Pick<TextModal, "type" | "title" | "body"> {
  /** Above the title. */
  picture?: number;
  /** Below the text. */
  children?: ReactNode;
  /** The styles of "OK" and "Cancel". With only one style there is no "Cancel". */
  buttonTypes?: readonly [ModalButton["type"], ModalButton["type"]?];
  /** In place of "OK". */
  confirmText?: string;
  onConfirm: () => void;
  /** Either button takes the question away. */
  onClose: () => void;
}

/** Asks the member to confirm an action. Only the first press counts, so that a double tap does nothing twice. */
export function Confirmation({
  picture,
  buttonTypes: [ok, cancel] = ["primary", "secondary"],
  confirmText = tc("modal.ok"),
  onConfirm,
  onClose,
  ...message
}: ConfirmationProps) {
  const isAnswered = useRef(false);
  const answer = (act?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    onClose();
    act?.();
  };
  const confirm = { type: ok, text: confirmText, onPress: answer(onConfirm) };
  return (
    <MessageCard
      {...message}
      scene={picture !== undefined && <ModalPicture picture={picture} />}
      buttons={
        cancel
          ? [confirm, { type: cancel, text: tc("modal.cancel"), onPress: answer() }]
          : [confirm]
      }
    />
  );
}
