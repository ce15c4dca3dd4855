import { useReply } from "#/foundation/api/useReply";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";

interface MemberCheck<Reply> {
  ask: () => Promise<Reply>;
  onReply: (reply: Reply) => void;
}

const isLoggedIn = () => mainStore.getState().login.token !== "";

/** Runs a check of the logged-in member at the start and at every change of the current route. */
export function useMemberCheck<Reply>({ ask, onReply }: MemberCheck<Reply>): void {
  useReply({
    about: useAppSelector((state) => state.router.routers),
    ask: async () => (isLoggedIn() ? { reply: await ask() } : undefined),
    onReply: (checked) => {
      if (checked && isLoggedIn()) onReply(checked.reply);
    },
    // It is no business of the screen in front: without it everything goes on.
    isSilent: true,
  });
}
