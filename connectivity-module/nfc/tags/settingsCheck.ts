import type { ToolTagDriver } from "../drivers/contract";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { area4, area4OfAnyFirmware, type FeatureValues } from "../fields/features";
import { noBytes } from "../kit/codec";

/** Tools carry these members out as commands and don't store them. */
const commands = new Set(["serviceReminderCommand", "processControlCommand"]);

/** Some tools take their time to store a setting. */
const secondLookMs = 500;

/** What the tool holds once it has taken these settings. A reset of its reminder shows in the counter. */
function heldAfter(settings: FeatureValues): FeatureValues {
  const reminder = settings.SERVICE_REMINDER_SETTINGS;
  return reminder?.serviceReminderCommand === 1
    ? {
        ...settings,
        SERVICE_REMINDER_SETTINGS: { ...reminder, serviceReminderCounterCurrentValue: 0 },
      }
    : settings;
}

type Members = ReadonlyMap<string, string>;

const membersOf = (values: FeatureValues): Members =>
  new Map(
    Object.entries(values).flatMap(([name, body]) =>
      Object.entries(body).flatMap(([member, value]) =>
        commands.has(member) ? [] : [[`${name}.${member}`, String(value)] as const],
      ),
    ),
  );

/** Undefined when the tool is gone or its settings can't be parsed. That proves neither success nor failure. */
async function heldMembers(tool: Pick<ToolTagDriver, "readFeatureData">) {
  try {
    return membersOf(area4OfAnyFirmware.parse(await tool.readFeatureData())[0]);
  } catch {
    return undefined;
  }
}

const missingIn = (held: Members, written: Members): string[] =>
  [...written.keys()].filter((member) => held.get(member) !== written.get(member));

/** Reads back settings that the tool has not confirmed. Fails when the tool does not hold them. */
export async function checkSettings(
  tool: Pick<ToolTagDriver, "readFeatureData">,
  settings: FeatureValues,
): Promise<void> {
  const [asStored] = area4.parse(area4.print(settings, noBytes));
  const written = membersOf(heldAfter(asStored));
  const first = written.size > 0 && (await heldMembers(tool));
  if (!first || missingIn(first, written).length === 0) return;
  await new Promise((resolve) => setTimeout(resolve, secondLookMs));
  const missing = missingIn((await heldMembers(tool)) ?? first, written);
  if (missing.length > 0)
    throw new PTNfcSDKError(
      NFCSDKErrorMsg.RequestFailed,
      `the tool does not hold ${missing.join(", ")}`,
    );
}
