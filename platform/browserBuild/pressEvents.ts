import { useLayoutEffect, useState } from "react";
import PressResponder, {
  type PressConfig,
} from "react-native-web/dist/modules/usePressEvents/PressResponder";

/**
 * React Native Web updates a button's handlers, and whether it is disabled, some time after rendering. On a busy
 * processor a press in between did what the button had done before, or nothing.
 */
export default function usePressEvents(_element: unknown, config: PressConfig) {
  const [responder] = useState(() => new PressResponder(config));
  useLayoutEffect(() => responder.configure(config), [responder, config]);
  useLayoutEffect(() => () => responder.reset(), [responder]);
  return responder.getEventHandlers();
}
