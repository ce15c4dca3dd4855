import { countryApi } from "../api/countries";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";

/** Whether the components of a kit can be registered together. Without an answer it stays as it was. */
export async function loadKitSwitch(): Promise<void> {
  const { consumerInfo, location } = mainStore.getState().login;
  try {
    const { data } = await countryApi.getIsEnableKitRegistration(consumerInfo?.country || location);
    const row = data.dataList?.[0];
    if (row) mainStore.dispatch(appActions.setIsEnableKitRegistration(Boolean(row.value)));
  } catch {
    // The call has said so in the log.
  }
}
