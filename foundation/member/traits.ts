import { traitsOf } from "../settings/countries";
import { useAppSelector } from "../store/hooks";
import { mainStore } from "../store/mainStore";
import type { AppRootState } from "../store/records";

const countryOf = ({ login }: AppRootState) => login.consumerInfo?.country;

/** The traits of the member's country. */
export const useMemberTraits = () => traitsOf(useAppSelector(countryOf));

/** The same outside of components. */
export const memberTraits = () => traitsOf(countryOf(mainStore.getState()));
