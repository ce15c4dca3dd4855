import { countryApi } from "../api/countries";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";

/** Loads whether the parts of a kit can be registered together. If that fails, the setting stays as it is. */
export async function loadKitSwitch(): Promise<void> {
  const { consumerInfo, location } = mainStore.getState().login;
  try {
    const { data } = await countryApi.getIsEnableKitRegistration(consumerInfo?.country || location);
    const row = data.dataList?.[0];
    if (row) mainStore.dispatch(appActions.setIsEnableKitRegistration(Boolean(row.value)));
  } catch {
    // The HTTP client has logged the failure.
  }
}
