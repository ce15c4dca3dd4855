declare module "react-native-web/dist/modules/usePressEvents/PressResponder" {
  export interface PressConfig {
    disabled?: boolean | null;
    onPress?: ((event: unknown) => void) | null;
  }
  export default class PressResponder {
    constructor(config: PressConfig);
    configure(config: PressConfig): void;
    reset(): void;
    getEventHandlers(): { onClick: (event: unknown) => void };
  }
}
