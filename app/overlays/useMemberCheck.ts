import { useReply } from "#/foundation/api/useReply";
import { useAppSelector } from "#/foundation/store/hooks";

interface MemberCheck<Reply> {
  ask: () => Promise<Reply>;
  onReply: (reply: Reply) => void;
  onFailure?: () => void;
}

/** Runs a check of the logged-in member at the start and at every change of the current route. */
export function useMemberCheck<Reply>({ ask, onReply, onFailure }: MemberCheck<Reply>): void {
  useReply({
    about: useAppSelector(({ login, router }) => (login.token ? router.routers : undefined)),
    ask,
    onReply,
    onFailure,
    // It is no business of the screen in front: without it everything goes on.
    isSilent: true,
  });
}
