import { push } from "#/platform/push";
import type { Push, PushMessage } from "#/platform/push/contract";

import { appActions } from "../store/actions";
import { mainStore, persistor } from "../store/mainStore";

/** Passes push messages and the device's token to the store. */
export class FCMService {
  private onRegister: (token: string) => void = () => undefined;
  private listening = false;
  private endForeground: () => void = () => undefined;

  constructor(
    private readonly push: Push,
    private readonly store: Pick<typeof mainStore, "dispatch" | "getState">,
    /** Everything waits for this, because restoring the saved state overwrites what was stored earlier. */
    private readonly restored: Promise<void>,
  ) {}

  /** Requests the permission if needed, and reports the token of a member's device now and whenever it changes. */
  register(onRegister: (token: string) => void): void {
    this.onRegister = onRegister;
    void this.fetchToken();
    this.listenForGood();
    this.endForeground();
    this.endForeground = this.push.onReceived(() => {
      void this.signal();
    });
  }

  /** Messages that open the app and new tokens can still arrive when the screens are gone, so those listeners stay. */
  unRegister(): void {
    this.endForeground();
    this.endForeground = () => undefined;
  }

  private async fetchToken(): Promise<void> {
    let step = "Permission";
    try {
      if (!(await this.push.isPermitted())) {
        step = "Request Permission";
        await this.push.requestPermission();
      }
      step = "getToken";
      await this.restored;
      if (!this.hasMember()) return;
      // A refusal only affects what the phone shows; there is a token nevertheless.
      const token = await this.push.deviceToken();
      if (token) await this.handOver(token);
      else console.log("[FCMService] User does not have a device token");
    } catch (error) {
      console.warn(`[FCMService] ${step} rejected`, error);
    }
  }

  private async handOver(token: string): Promise<void> {
    await this.restored;
    if (this.hasMember()) this.onRegister(token);
  }

  /** Only members need a token. To ask for one brings an iPhone the messages of the last member again. */
  private hasMember(): boolean {
    return this.store.getState().login.token !== "";
  }

  private listenForGood(): void {
    if (this.listening) return;
    this.listening = true;

    this.push.onOpened((message) => {
      console.log(
        "[FCMService] onNotificationOpenedApp Notification caused app to open from background state",
      );
      void this.opened(message);
    });
    this.push
      .initialMessage()
      .then((message) => {
        console.log(
          "[FCMService] getInitialNotification Notification caused app to open from quit state",
        );
        return this.opened(message);
      })
      .catch((error: unknown) =>
        console.warn("[FCMService] getInitialNotification rejected", error),
      );
    this.push.onTokenChanged((token) => {
      console.log("[FCMService] New token refresh");
      void this.handOver(token);
    });
  }

  /**
   * The home screen opens the message, at once or when it is shown next. Any app can start this one with a forged
   * message, so only the id is used, and the contents are loaded from the member's inbox.
   */
  private async opened(message: PushMessage | null): Promise<void> {
    await this.signal();
    if (!message) return;
    const { token, consumerInfo } = this.store.getState().login;
    const { id } = message.data;
    this.store.dispatch(
      appActions.setNotificationMessage({
        id: typeof id === "number" || typeof id === "string" ? id : undefined,
        openFromNotification: Boolean(token && consumerInfo),
      }),
    );
  }

  /** Screens react to the change of this value, not to the value itself. */
  private async signal(): Promise<void> {
    await this.restored;
    this.store.dispatch(
      appActions.setReciveNotification(!this.store.getState().login.recieveNotification),
    );
  }
}

export const fcmService = new FCMService(push, mainStore, persistor.restored);
