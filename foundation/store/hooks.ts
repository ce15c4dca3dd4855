import { useDispatch, useSelector } from "react-redux";

import type { mainStore } from "./mainStore";
import type { AppRootState } from "./records";

export const useAppSelector = useSelector.withTypes<AppRootState>();
export const useAppDispatch = useDispatch.withTypes<typeof mainStore.dispatch>();
