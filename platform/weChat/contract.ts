/** Preview versions are what testers see. */
export type MiniProgramVersion = "released" | "preview";

export interface WeChat {
  /** Whether the app can speak to WeChat at all. Where it can't, no page offers what needs it. */
  readonly isReachable: boolean;
  /**
   * Resolves with whether the phone has WeChat. Comes before everything else, which fails without it. Rejects with
   * `WeChatError` where the build has no WeChat kit.
   */
  register(appId: string, universalLink: string): Promise<boolean>;
  /** Resolves with the code of the member's grant; rejects with `WeChatError` when they refuse or cancel. */
  authorize(scope: string, state: string): Promise<{ code: string }>;
  shareImage(uri: string, scene: "chat" | "moments"): Promise<void>;
  openMiniProgram(id: string, version: MiniProgramVersion): Promise<void>;
}

/** A failure of WeChat itself, which members are not told about. */
export class WeChatError extends Error {
  override name = "WeChatError";
}
