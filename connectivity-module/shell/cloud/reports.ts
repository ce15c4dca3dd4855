import { NoReplyFailure } from "#/common/http/sendRequest";
import { isRecord } from "#/common/store/savedRecord";

import type { ReportClient, ReportKey, UploadResult } from "../../state/cloud";
import { answerOf, bearer, cloudAddress, send, senderHeaders, tokenWithin } from "./requests";
import { signature } from "./signing";

/** Uploads tool reports to the cloud. `token` is called for each upload, except with `isPatched`. */
export const reportClient = (token: () => Promise<string>): ReportClient => ({
  upload: (body: object, isPatched = false) =>
    answerOf(async (signal) => {
      const timeoutMs = isPatched ? 2000 : 60_000;
      const login = isPatched ? "" : await tokenWithin(timeoutMs, token);
      const { status, data } = await send({
        method: login ? "POST" : "PATCH",
        origin: cloudAddress(),
        path: "/power-tool/report",
        headers: {
          ...senderHeaders(),
          ...(login ? bearer(login) : { signature: signature() }),
        },
        body,
        timeoutMs,
        signal,
        accepts: 400,
      });
      const results = uploadResults<ReportKey>(data);
      if (!results && status !== 400) throw notOfTheCloud();
      return results ?? [];
    }),
});

/**
 * The failure when something else has answered, such as a proxy or the login page of a hotspot. Nothing has been
 * uploaded then.
 */
export const notOfTheCloud = () => new NoReplyFailure("This is no answer of the tools' cloud.");

/** The cloud's result for each record, or `undefined` if the reply is not a list. */
export const uploadResults = <Data>(reply: unknown): UploadResult<Data>[] | undefined =>
  Array.isArray(reply)
    ? reply.filter(
        (result): result is UploadResult<Data> => isRecord(result) && isRecord(result["data"]),
      )
    : undefined;
