import { type ReactNode, Suspense } from "react";
import { View } from "react-native";

import { ErrorBoundary } from "#/common/widgets/errorBoundary";

import { host } from "../host/host";
import { PageMessages } from "./pageMessages";

/** Around each page. The pages below the one in front stay drawn, but messages show for the one in front alone. */
export const PageWrapper = ({ toolId, children }: { toolId?: string; children: ReactNode }) => (
  <>
    <Suspense fallback={<View />}>
      <ErrorBoundary standIn={host.options?.failedPage}>{children}</ErrorBoundary>
    </Suspense>
    <PageMessages toolId={toolId} />
  </>
);
