import { afterEach } from "vitest";

// What is still drawn when a test file ends goes on without its window, and that fails the whole run.
if (typeof document !== "undefined") {
  const { cleanup } = await import("@testing-library/react");
  afterEach(cleanup);
}
