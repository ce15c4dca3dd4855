import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";

import { useIsScreenFocused } from "#/common/overlays/layers";

import { body } from "../ui/looks";
import { useModuleNavigation } from "../ui/useModuleNavigation";

/** In place of a page whose tool is no longer in the list. */
export function WayBack() {
  const navigation = useModuleNavigation();
  const isFocused = useIsScreenFocused();
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (isFocused) leave();
  }, [isFocused]);
  return <View style={body} />;
}
