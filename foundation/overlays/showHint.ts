import { whenPageIsLeft } from "#/common/navigation/navigationRef";

import { dynamicToastInfo } from "../feedback/toast";

/**
 * Says what the page in front lacks. The toast goes with the page, unlike one with the outcome of a press, which also
 * counts on the next page.
 */
export function showHint(text: string, seconds = 2): void {
  const endWatch = whenPageIsLeft(() => hide());
  const hide = dynamicToastInfo(text, seconds, endWatch);
}
