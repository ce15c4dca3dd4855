import { View, type ViewProps } from "react-native";

/**
 * Screen readers announce what appears in it, wherever the focus is. Render it before there is a message: they ignore a
 * region that appears together with its message.
 */
export const LiveRegion = (props: ViewProps) => (
  <View role="status" aria-live="polite" collapsable={false} {...onlyWhatIsNew} {...props} />
);

/** Otherwise browsers have the previous message read out again. */
const onlyWhatIsNew = { accessibilityAtomic: false } as object;
