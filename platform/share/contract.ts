export interface ShareContent {
  title?: string;
  message?: string;
  /** The address of a page or, with a `type`, a file as a data URL. */
  url?: string;
  type?: string;
  /** Without the extension. */
  filename?: string;
}

export type ShareResult = "completed" | "dismissed";

export interface Share {
  /** Opens the phone's share sheet. Rejects when it can't be shown. */
  open(content: ShareContent): Promise<ShareResult>;
  /** Shares directly with one app or network, without the sheet. Rejects when it is not installed. */
  openIn(target: "facebook" | "wechat" | "timeline", content: ShareContent): Promise<ShareResult>;
}
