/** The data that the back end sends along. */
export type PushData = Record<string, unknown>;

export interface PushMessage {
  title?: string;
  body?: string;
  data: PushData;
}

type Unsubscribe = () => void;

export interface Push {
  isPermitted(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  /** Empty when the build has no push account. */
  deviceToken(): Promise<string>;
  /**
   * Ends all messages to the phone, until somebody asks for its token again. An Android phone then gets another one, an
   * iPhone may get the same. Rejects when the push service is out of reach, and the token stays as it was.
   */
  giveUpToken(): Promise<void>;
  subscribeToTopic(topic: string): Promise<void>;
  unsubscribeFromTopic(topic: string): Promise<void>;
  /** The message that started the app, or null. */
  initialMessage(): Promise<PushMessage | null>;
  /** Called when a tapped message brings the running app to the front. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** Called for a message that arrives while the app is in front. The phone does not show it then. */
  onReceived(listener: (message: PushMessage) => void): Unsubscribe;
  /**
   * Called on Android phones for a message that arrives while the app is covered or not running. Register it while the
   * app's code loads: no page is opened then.
   */
  onReceivedInBackground(listener: () => void): void;
  onTokenChanged(listener: (token: string) => void): Unsubscribe;
}
