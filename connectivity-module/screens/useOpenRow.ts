import { useCallback, useState } from "react";

/** Keeps at most one row of a list swiped open: the latest. */
export function useOpenRow() {
  const [openId, setOpenId] = useState<string>();
  const turn = useCallback((id: string, isOpen: boolean) => {
    setOpenId((now) => (isOpen ? id : now === id ? undefined : now));
  }, []);
  return { openId, turn };
}
