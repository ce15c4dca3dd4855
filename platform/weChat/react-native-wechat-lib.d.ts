// The library names a file of types that it does not ship.
declare module "react-native-wechat-lib" {
  export function registerApp(appId: string, universalLink: string): Promise<boolean>;
  export function isWXAppInstalled(): Promise<boolean>;
  export function sendAuthRequest(
    scope: string,
    state: string,
  ): Promise<{ code?: string; state?: string }>;
  export function shareLocalImage(image: { imageUrl: string; scene: number }): Promise<unknown>;
  export function launchMiniProgram(program: {
    userName: string;
    miniProgramType: number;
  }): Promise<unknown>;
}
