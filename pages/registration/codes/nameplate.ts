import type { OCRResult } from "#/foundation/store/records";
import type { TextEvent } from "#/platform/camera/contract";

/** Printed in groups of 1, 3, 3 and 3; the usual beginnings are known well enough to allow any blanks. */
const bareToolNumber = [
  /\s([0-9A-Z]\s*[0-9A-Z]{3}\s+[0-9A-Z]{3}\s+[0-9A-Z]{3})\s/,
  /(3\s*6\s*0\s*1\s*[0-9A-Z]{3}\s*[0-9A-Z]{3})/,
  /(3\s*6\s*1\s*1\s*[0-9A-Z]{3}\s*[0-9A-Z]{3})/,
];
const toolSerial = /\s(\d{9})\s/;
const batterySerial = /\s((?:[a-zA-Z]{2}|00)[a-zA-Z0-9]{1,2}\s*-\s*\d{9})/;
/** A charger's number has two parts, which stand in one line or in different places. */
const chargerSerial = { first: /\s(\d{3}[A-HK-NP-S])(?:[\s/-]*(\d{6}))?\s/, second: /\s(\d{6})\s/ };
const monthAndYear = /((?:0?[0-9]|1[012]))\/((?:19|20)\d{2})/;

const numberLength = 10;
const neededVotes = 6;
/** Of the votes, for each character. */
const neededShare = 0.8;

/**
 * Gathers what the camera reads from one nameplate, picture after picture. Single readings are often wrong in a
 * character, so the bare-tool number is put to the vote.
 */
export function createNameplateParser() {
  let seen: OCRResult = {};
  let isBattery = false;
  const charger: { first?: string; second?: string } = {};
  let votes = 0;
  const counts = Array.from({ length: numberLength }, () => new Map<string, number>());

  function serialNumberIn(text: string): string | undefined {
    const [, first, next] = chargerSerial.first.exec(text) ?? [];
    charger.first = first ?? charger.first;
    charger.second = next ?? chargerSerial.second.exec(text)?.[1] ?? charger.second;
    if (charger.first && charger.second) return charger.first + charger.second;

    const battery = batterySerial.exec(text)?.[1];
    if (battery) {
      isBattery = true;
      return battery.replace(/[\s-]/g, "").toUpperCase();
    }
    return isBattery ? undefined : toolSerial.exec(text)?.[1];
  }

  function vote(text: string): void {
    const found = bareToolNumber.map((pattern) => pattern.exec(text)?.[1]).find(Boolean);
    if (!found) return;
    votes += 1;
    // The numbers hold no letter O.
    const number = found.replace(/\s/g, "").replaceAll("O", "0");
    counts.forEach((count, at) => {
      const character = number.charAt(at);
      count.set(character, (count.get(character) ?? 0) + 1);
    });
  }

  function electedNumber(): string | undefined {
    if (votes < neededVotes) return undefined;
    const elected = counts.map(
      (count) => [...count].find(([, times]) => times / votes >= neededShare)?.[0],
    );
    return elected.includes(undefined) ? undefined : elected.join("");
  }

  return {
    /** The nameplate's numbers, as soon as enough readings agree. */
    parse({ textBlocks }: Pick<TextEvent, "textBlocks">): OCRResult | undefined {
      for (const { value } of textBlocks) {
        const text = ` ${value} `;
        const [, month, year] = monthAndYear.exec(text) ?? [];
        seen = {
          manufacturingDate: month && year ? `${year}-${month}` : seen.manufacturingDate,
          serialNumber: serialNumberIn(text) ?? seen.serialNumber,
        };
        vote(text);
      }
      const number = electedNumber();
      return number === undefined ? undefined : { ...seen, bareToolNumber: number };
    },
  };
}
