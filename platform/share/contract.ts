export interface ShareContent {
  title?: string;
  message?: string;
  /** Address of a page; with a `type` it is a file, as a data URL. */
  url?: string;
  type?: string;
  /** Without an ending. */
  filename?: string;
}

export type ShareResult = "completed" | "dismissed";

export interface Share {
  /** The phone's share sheet. Rejects when it cannot be shown. */
  open(content: ShareContent): Promise<ShareResult>;
  /** Straight into one app or network, without the sheet. Rejects when it is not there. */
  openIn(target: "facebook" | "wechat" | "timeline", content: ShareContent): Promise<ShareResult>;
}
