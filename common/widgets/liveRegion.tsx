import { View, type ViewProps } from "react-native";

/**
 * Screen readers say what comes into it, wherever the member is. It has to stand there before: of a region that comes
 * together with its message they say nothing.
 */
export const LiveRegion = (props: ViewProps) => (
  <View role="status" aria-live="polite" collapsable={false} {...onlyWhatIsNew} {...props} />
);

/** Else browsers have the message before it read out once more. */
const onlyWhatIsNew = { accessibilityAtomic: false } as object;
