import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
  type TypedNavigator,
  useLocale,
  useNavigationBuilder,
} from "@react-navigation/native";
import {
  type StackNavigationEventMap,
  type StackNavigationOptions,
  type StackNavigatorProps,
  type StackTypeBag,
  StackView,
} from "@react-navigation/stack";

import { CustomRouter } from "./CustomRouter";

function CustomStack(props: StackNavigatorProps) {
  const { direction } = useLocale();
  const { render, ...view } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackNavigationOptions,
    StackNavigationEventMap
  >(CustomRouter, props);
  const { state, navigation, describe, descriptors } = view;
  return render(<StackView {...{ direction, state, navigation, describe, descriptors }} />);
}

/** The platform's stack with this app's rules for what stays below a new screen. */
export const CustomStackNavigator = createNavigatorFactory(CustomStack) as <
  ParamList extends ParamListBase,
>() => TypedNavigator<StackTypeBag<ParamList>>;
