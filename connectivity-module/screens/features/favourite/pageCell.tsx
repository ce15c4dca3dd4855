import { type ModuleTextKey, tc } from "../../../host/texts";
import { commonActions } from "../../../state/common/common";
import { useModuleDispatch } from "../../../state/hooks";
import { TavikICForwardRight } from "../../../ui/icons";
import { TrlonIconSize } from "../../../ui/looks";
import { NavigationCell } from "../../../ui/navigationCell";
import { ConnectivityColors } from "../../../vocabulary/palette";
import type { ModuleRoute } from "../../../vocabulary/routes";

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
