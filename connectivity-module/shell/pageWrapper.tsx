import { type ReactNode, Suspense } from "react";
import { View } from "react-native";

import { ErrorBoundary } from "#/common/widgets/errorBoundary";

import { host } from "../host/host";
import { PageMessages } from "./pageMessages";

/** Wraps each page. Pages below the one in front stay mounted, but only the one in front shows messages. */
export const PageWrapper = ({ toolId, children }: { toolId?: string; children: ReactNode }) => (
  <>
    <Suspense fallback={<View />}>
      <ErrorBoundary standIn={host.options?.failedPage}>{children}</ErrorBoundary>
    </Suspense>
    <PageMessages toolId={toolId} />
  </>
);
