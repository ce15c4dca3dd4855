import { notifications } from "#/platform/notifications";

/** Lets the phone show the app's own notifications, and reports when one was tapped. */
export class LocalNotificationService {
  private end: () => void = () => undefined;

  configure(onOpenNotification: (data: Record<string, unknown>) => void): void {
    this.end();
    this.end = notifications.configure((data) => {
      console.log("[LocalNotificationService] onNotification:");
      onOpenNotification(data);
    });
  }

  unregister(): void {
    this.end();
    this.end = () => undefined;
  }
}

export const localNotificationService = new LocalNotificationService();
