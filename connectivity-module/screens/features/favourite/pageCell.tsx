import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { TavikICForwardRight } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { NavigationCell } from "#/connectivity-module/ui/navigationCell";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import type { ModuleRoute } from "#/connectivity-module/vocabulary/routes";

interface PageCellProps {
  /** Of the tool. */
  id: string;
  title: ModuleTextKey;
  route: ModuleRoute;
  disabled?: boolean;
}

/** Leads to the settings for one kind of work. */
export function PageCell({ id, title, route, disabled }: PageCellProps) {
  const dispatch = useModuleDispatch();
  return (
    <NavigationCell
      text={tc(title)}
      icon={<TavikICForwardRight size={TrlonIconSize.large} color={ConnectivityColors.darkGray} />}
      disabled={disabled}
      onPress={() => dispatch(commonActions.navigateToPage(route, { id }))}
    />
  );
}
