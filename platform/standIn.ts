import type { Contact } from "./contacts/contract";
import type { Cookies } from "./cookies/contract";
import type { Position } from "./location/contract";
import type { PermissionAnswer, PermissionName } from "./permissions/contract";
import type { PushMessage } from "./push/contract";
import type { ShareContent, ShareResult } from "./share/contract";
import type { WeChat } from "./weChat/contract";

/** An event of the phone, for everybody who is subscribed at that moment. */
export class Signal<T> {
  private readonly listeners = new Set<(value: T) => void>();

  watch(listener: (value: T) => void): () => void {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  }

  tell(value: T): void {
    for (const listener of this.listeners) listener(value);
  }
}

/**
 * What a phone decides or knows and a browser does not. Only the browser's halves use it. By default the browser's own
 * dialogs and sensors answer; the desk, which shows the app with a phone beside it, replaces entries.
 */
export interface Phone {
  /** The answer that needs no dialog; "ask" when the phone would show one. */
  heldPermission(permission: PermissionName): PermissionAnswer | "ask";
  askPermission(permission: PermissionName): Promise<PermissionAnswer>;
  locationEnabled(): boolean;
  /** By default absent: a browser's settings have no address that a page could open. */
  openSettings?: (page: "app" | "bluetooth" | "location" | "nfc") => void;
  /** Default: the browser's own position. */
  position?: () => Position;
  contacts(): Promise<Contact[]>;
  /** Default: none, since a browser keeps the cookies of framed pages to itself. */
  cookies?: Omit<Cookies, "endWithApp">;
  /** Default: the browser's own share sheet, or a download. */
  share?: (content: ShareContent, target?: string) => Promise<ShareResult>;
  /** Joins a topic of the push service, or leaves it. Default: there are none. */
  followTopic?: (topic: string, isJoined: boolean) => void;
  /** Default: no WeChat. */
  weChat?: WeChat;
}

export const phone: Phone = {
  heldPermission: () => "granted",
  askPermission: () => Promise.resolve("granted"),
  locationEnabled: () => true,
  contacts: () => Promise.resolve([]),
};

export const phoneSignals = {
  locationSwitched: new Signal<boolean>(),
  pushReceived: new Signal<PushMessage>(),
  /** The member has tapped a message that arrived while the app was in the background. */
  pushOpened: new Signal<PushMessage>(),
};
