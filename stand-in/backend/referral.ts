import { readFileSync } from "node:fs";
import { join } from "node:path";

import { type Body, data, done, refused, type Service, text } from "./service";

const phone = (body: Body): string => text(body, "mobileNumber");

export const referralService: Service = {
  "POST /user-service/referral/shortUrl/generate": ({ member, identityOrigin }) =>
    data(`${identityOrigin}/site/invitation?from=${member.consumer.id}`),
  "POST /user-service/referral/sms": ({ world, member, body }) => {
    if (!/^\d{6,15}$/.test(phone(body))) return refused(400, "COM0023");
    world.sms.push({
      to: phone(body),
      text: `${member.consumer.name} invites you to Tradeloom: ${text(body, "url")}`,
    });
    return done;
  },
  "POST /user-service/referral/miniProgram/referralCode": () => ({
    status: 200,
    body: readFileSync(join(__dirname, "pictures/mini-program.png")),
  }),
};
