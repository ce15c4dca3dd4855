import { useEffect } from "react";

import { useModuleDispatch } from "../state/hooks";
import { pageActions } from "../state/pages";
import type { DeviceRecord } from "../state/tool/record";
import type { ToolPage } from "../vocabulary/actionTypes";

/** Tells the flows that a page of the tool is open. A page that is covered by others still counts as open. */
export function useToolPage(page: ToolPage, { id, isNfc }: Pick<DeviceRecord, "id" | "isNfc">) {
  const dispatch = useModuleDispatch();
  useEffect(() => {
    dispatch(pageActions.toolPageMount(page, id, isNfc));
    return () => {
      dispatch(pageActions.toolPageUnmount(page, id, isNfc));
    };
  }, [dispatch, page, id, isNfc]);
}
