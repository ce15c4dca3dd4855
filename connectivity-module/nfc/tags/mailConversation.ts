import { toHex } from "../../link/hex";
import { Logger } from "../../link/logger";
import { ReplyTimeout, type ToolTagDriver } from "../drivers/contract";
import { NFCSDKErrorBase, NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { MailConversationConfig } from "../fields/conversationConfig";
import type { Environment } from "../fields/environment";
import { Ostrel } from "../fields/handshake";
import { Mail, mail, type MailValues } from "../fields/mail";
import { Response } from "../fields/mailResult";
import { noBytes } from "../kit/codec";

interface Addressee {
  protocolVersion: string;
  /** The tool's identity in hex. */
  ptid?: string;
}

const failed = (cause: string) => new PTNfcSDKError(NFCSDKErrorMsg.RequestFailed, cause);

// Never log the answer to the tool's challenge: it is a secret.
const log = (what: string, detail: unknown) => Logger.debug(`mailConversation - ${what}`, detail);

function parseReply(reply: Uint8Array, called: string): MailValues {
  const [messages] = mail.parse(reply);
  log(called, JSON.stringify(messages));
  return messages;
}

function checkResults(reply: MailValues): void {
  const responses = Object.entries(reply).filter((entry): entry is [string, Response] =>
    Response.isResponse(entry[1]),
  );
  const failures = responses.filter(([, body]) => !Response.isSuccess(body));
  log("responses", JSON.stringify(responses));
  log("failures", JSON.stringify(failures));
  if (failures.length > 0)
    throw failed(`request failed with: ${JSON.stringify(Object.fromEntries(failures))}`);
}

/** Without a reply it is unknown whether the tool has carried out the request. */
const isSilence = (error: unknown) =>
  error instanceof NFCSDKErrorBase && error.cause instanceof ReplyTimeout;

/**
 * Does the handshake, sends the messages and returns the tool's answers. Fails when the tool refuses one of the
 * messages. A message that the tool does not confirm is missing in the answers.
 */
export async function mailConversation(
  tool: ToolTagDriver,
  { random }: Environment,
  { protocolVersion, ptid }: Addressee,
  messages: MailValues,
): Promise<MailValues> {
  // Messages that don't fit into a mail fail here, before anything is sent.
  mail.print(messages, noBytes);

  const config = MailConversationConfig.createConfig(protocolVersion, ptid, random.bytes(8));
  const request = mail.print(Mail.ostrel(config.v2?.sn), noBytes);
  log("ostrel", toHex(request));
  const extractor = MailConversationConfig.createContentExtractor(config);
  const conversation = tool.conversation(request, extractor);

  const { value: token } = await conversation.next();
  const { OSTREL: challenge, ...told } = token ? parseReply(token, "ostrelToken") : {};
  if (!challenge) throw failed("no reply got for ostrel");
  if (Response.isResponse(challenge) || !Ostrel.isCipherText(challenge))
    throw failed("ostrel failed");

  const OSTREL = Ostrel.plainFromCipherText(challenge);
  const wanted = mail.print({ ...told, ...messages, OSTREL }, noBytes);
  try {
    const { value: reply } = await conversation.next(wanted);
    if (!reply) throw failed("no reply got for mail");
    log("mailReplyRaw", toHex(reply));
    const answers = parseReply(reply, "mailReply");
    checkResults(answers);
    return answers;
  } catch (error) {
    Logger.error("mailConversation - message/cause", error);
    if (!isSilence(error)) throw error;
    Logger.warn("mailConversation - timeout waiting for reply");
    return {};
  }
}
