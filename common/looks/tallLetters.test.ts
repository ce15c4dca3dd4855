import { afterEach, expect, test } from "vitest";

import { makeRoomFor, roomForLetters } from "./tallLetters";
import { glyphLook, looks } from "./text";

const tight = { ...looks.body, fontSize: 20, lineHeight: 24 };

afterEach(() => makeRoomFor("en"));

test.each([
  ["en", undefined, undefined],
  ["th", { lineHeight: 29 }, { lineHeight: 29 }],
  ["te", { lineHeight: 31 }, { lineHeight: 31, paddingBottom: 13, marginBottom: -3 }],
])("%s gets the room that its letters need, and takes none from others", (tag, whole, cut) => {
  makeRoomFor(tag);
  expect(roomForLetters(tight, false)).toEqual(whole);
  expect(roomForLetters([tight, { paddingVertical: 10 }], true)).toEqual(cut);
  expect(roomForLetters({ ...tight, lineHeight: 60 }, false)?.lineHeight).toBe(whole && 60);
  expect(roomForLetters(glyphLook(18), true)).toBeUndefined();
  expect(roomForLetters(looks.bold, false)).toBeUndefined();
});
