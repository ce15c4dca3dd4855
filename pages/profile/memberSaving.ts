import { showAlert } from "#/common/overlays/alert";
import { replyOf } from "#/foundation/api/http";
import { sendRecord } from "#/foundation/api/member";
import { checkProfile } from "#/foundation/member/profile";
import { LoginEndedFailure } from "#/foundation/session/memberSession";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { refusalText } from "#/foundation/text/errorCodes";
import { I18n } from "#/foundation/text/I18n";

/** The server has kept the record as it was; `code` says why. */
class RefusedRecord extends Error {
  override name = "RefusedRecord";
  constructor(readonly code: string) {
    super(`The member's record was refused: ${code}`);
  }
}

/** The record of this member as it stands now, unless somebody else has logged in meanwhile, or nobody. */
export function storedMember(id: number): ConsumerInfo | undefined {
  const { consumerInfo } = mainStore.getState().login;
  return consumerInfo?.id === id ? consumerInfo : undefined;
}

interface Saving {
  /** Gets the stored record, and returns the whole record to send. */
  change: (stored: ConsumerInfo) => ConsumerInfo;
  /** If true, what the reply lacks stays as it is stored. Otherwise the reply is the whole record. */
  keepsRest?: boolean;
}

/** Sends the member's record with a change and stores what comes back. It fails when the server keeps the old one. */
export async function saveMember(id: number, { change, keepsRest }: Saving): Promise<void> {
  const stored = storedMember(id);
  if (!stored) throw new LoginEndedFailure();
  const saved = await sendRecord(id, change(stored));
  if (saved.errorCode) throw new RefusedRecord(saved.errorCode);
  const latest = storedMember(id);
  if (!latest) return;
  // These two stay as the login has brought them: the server's copy can be out of date.
  const { emailBnding, consumerTypeDes } = latest;
  const record = { ...(keepsRest && latest), ...saved, emailBnding, consumerTypeDes };
  mainStore.dispatch(appActions.setConsumerInfo(record));
}

/** Marks a record whose profile is complete. The mark stays even if something is removed later. */
export const markIfComplete = (record: ConsumerInfo): ConsumerInfo =>
  checkProfile(record).rate === 100 ? { ...record, isProfile: "Y" } : record;

/** Tells the member why a record wasn't saved, unless they know already. For `onFailure` of `useReply`. */
export function tellUnsaved(failure: unknown): void {
  if (replyOf(failure)?.isTold || failure instanceof LoginEndedFailure) return;
  showAlert({
    message:
      failure instanceof RefusedRecord
        ? refusalText(failure.code)
        : I18n.t("profile.update_failed"),
    buttons: [{ text: I18n.t("profile.ok") }],
  });
}
