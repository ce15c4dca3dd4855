import { replaceStack } from "#/foundation/navigation/stackOperations";
import type { TextKey } from "#/foundation/text/I18n";

/** The error page takes the place of the form: behind it lies the last result, or else the home page. */
export function leaveWithError(
  navigation: Parameters<typeof replaceStack>[0],
  errorMessage: TextKey | undefined,
): void {
  replaceStack(navigation, (current) => {
    const lastResult = current.findLastIndex(({ name }) => name === "success");
    const kept =
      lastResult < 0
        ? current.filter(({ name }) => name === "HomePage")
        : current.slice(0, lastResult + 1);
    return [...kept, { name: "error", params: { errorMessage } }];
  });
}
