/** Testers use the preview version. */
export type MiniProgramVersion = "released" | "preview";

export interface WeChat {
  /** Whether the app can communicate with WeChat at all. If not, no page offers anything that needs it. */
  readonly isReachable: boolean;
  /**
   * Resolves with whether WeChat is installed. Call it first: everything else fails without it. Rejects with
   * `WeChatError` when the build has no WeChat kit.
   */
  register(appId: string, universalLink: string): Promise<boolean>;
  /** Resolves with the code of the member's consent; rejects with `WeChatError` when they refuse or cancel. */
  authorize(scope: string, state: string): Promise<{ code: string }>;
  shareImage(uri: string, scene: "chat" | "moments"): Promise<void>;
  openMiniProgram(id: string, version: MiniProgramVersion): Promise<void>;
}

/** A failure of WeChat itself, which members are not told about. */
export class WeChatError extends Error {
  override name = "WeChatError";
}
