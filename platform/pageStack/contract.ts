import type { StackView } from "@react-navigation/stack";
import type { ComponentProps } from "react";

/**
 * Renders a stack of pages with the platform's own transitions, except for pages whose option `animation` is "none".
 */
export type PageStackProps = ComponentProps<typeof StackView>;
