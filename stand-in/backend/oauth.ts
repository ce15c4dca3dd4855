import { type Service, data, refused } from "./service";
import { issueTokens, memberOfToken } from "./tokens";

export const oauthService: Service = {
  "GET /oauth-service/oauth/ca/refreshToken": ({ world, query }) => {
    const member = memberOfToken(world, query["refreshToken"] ?? "", "refresh");
    if (!member) return refused(401, "COM0001");
    const { accessToken, refreshToken } = issueTokens(world, member);
    return data({ access_token: accessToken, refresh_token: refreshToken });
  },
};
