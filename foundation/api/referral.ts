import { type Envelope, get, post, saving } from "./http";

export const referralApi = {
  /** The member's link for inviting friends. */
  getNewShortUrl: (member: { mobile?: string; country: string; name?: string; language: string }) =>
    post<Envelope<string>>("/user-service/referral/shortUrl/generate", member),

  /** Sends the invitation to one phone number, digits only. */
  sendSms: (invitation: { mobileNumber: string; url: string; country: string }) =>
    post("/user-service/referral/sms", invitation, saving),

  /** A PNG picture. */
  getMiniProgramQrCode: (code: { scene: string; page: string; is_hyaline: boolean }) =>
    post<ArrayBuffer>("/user-service/referral/miniProgram/referralCode", code, {
      notNeedToken: true,
      responseType: "arraybuffer",
    }),

  getShortUrl: (request: object) => post("/user-service/referral/getShortUrl", request),

  getInvitee4ReferredByConsumer: () => get("/user-service/referral/getInvitee4ReferredByConsumer"),
};
