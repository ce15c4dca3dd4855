/** The record that the back end sends along. */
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
  /** Empty where the build has no push account. */
  deviceToken(): Promise<string>;
  subscribeToTopic(topic: string): Promise<void>;
  unsubscribeFromTopic(topic: string): Promise<void>;
  /** The message that started the app, null when none did. */
  initialMessage(): Promise<PushMessage | null>;
  /** A tapped message that brought the running app back. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** A message while the app is in front. The phone shows nothing then. */
  onReceived(listener: (message: PushMessage) => void): Unsubscribe;
  /** A message while the app is covered or not running. To be called while the app's code loads: no page opens then. */
  onReceivedInBackground(listener: () => void): void;
  onTokenChanged(listener: (token: string) => void): Unsubscribe;
}
