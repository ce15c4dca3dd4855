import { StackView } from "@react-navigation/stack";

import type { PageStackProps } from "./contract";

export const PageStack = (props: PageStackProps) => <StackView {...props} />;
