import type { ToolTagDriver } from "../drivers/contract";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { area4, area4OfAnyFirmware, type FeatureValues } from "../fields/features";
import { noBytes } from "../kit/codec";

/** Tools obey these members and keep nothing of them. */
const commands = new Set(["serviceReminderCommand", "processControlCommand"]);

/** Some tools take their time to store a setting. */
const secondLookMs = 500;

const membersOf = (values: FeatureValues): ReadonlyMap<string, string> =>
  new Map(
    Object.entries(values).flatMap(([name, body]) =>
      Object.entries(body).flatMap(([member, value]) =>
        commands.has(member) ? [] : [[`${name}.${member}`, String(value)] as const],
      ),
    ),
  );

/** Nothing when the tool does not show its settings, as when it was taken away: that proves neither. */
async function readSettings(tool: ToolTagDriver): Promise<FeatureValues | undefined> {
  try {
    return area4OfAnyFirmware.parse(await tool.readFeatureData())[0];
  } catch {
    return undefined;
  }
}

/** For settings that the tool has not confirmed: fails when it shows that it does not hold them. */
export async function checkSettings(tool: ToolTagDriver, settings: FeatureValues): Promise<void> {
  const [asStored] = area4.parse(area4.print(settings, noBytes));
  const written = membersOf(asStored);
  if (written.size === 0) return;
  const missing = async () => {
    const settings = await readSettings(tool);
    const held = settings && membersOf(settings);
    return held && [...written.keys()].filter((name) => held.get(name) !== written.get(name));
  };

  const atFirst = await missing();
  if (!atFirst?.length) return;
  await new Promise((resolve) => setTimeout(resolve, secondLookMs));
  const atLast = (await missing()) ?? atFirst;
  if (atLast.length > 0)
    throw new PTNfcSDKError(
      NFCSDKErrorMsg.RequestFailed,
      `the tool does not hold ${atLast.join(", ")}`,
    );
}
