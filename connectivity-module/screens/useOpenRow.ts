import { useCallback, useState } from "react";

/** Of the rows of one list, only the last one that was pushed aside stays open. */
export function useOpenRow() {
  const [openId, setOpenId] = useState<string>();
  const turn = useCallback((id: string, isOpen: boolean) => {
    setOpenId((now) => (isOpen ? id : now === id ? undefined : now));
  }, []);
  return { openId, turn };
}
