import { type ReactNode, Suspense } from "react";
import { View } from "react-native";

import { Boundary } from "#/common/widgets/boundary";

import { host } from "../host/host";
import { PageMessages } from "./pageMessages";

/** Around each page. The pages below the one in front stay drawn, but messages show for the one in front alone. */
export const PageWrapper = ({ toolId, children }: { toolId?: string; children: ReactNode }) => (
  <>
    <Suspense fallback={<View />}>
      <Boundary standIn={host.options?.failedPage}>{children}</Boundary>
    </Suspense>
    <PageMessages toolId={toolId} />
  </>
);
