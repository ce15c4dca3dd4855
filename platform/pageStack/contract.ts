import type { StackView } from "@react-navigation/stack";
import type { ComponentProps } from "react";

/**
 * Draws a stack of pages. A new one comes over the others as pages do on this platform, and goes the same way, but for
 * those whose option `animation` is "none".
 */
export type PageStackProps = ComponentProps<typeof StackView>;
