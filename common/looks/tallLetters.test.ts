import { afterEach, expect, test } from "vitest";

import { makeRoomFor, roomForLetters } from "./tallLetters";
import { glyphLook, looks } from "./text";

const tight = { ...looks.body, fontSize: 20, lineHeight: 24 };

afterEach(() => makeRoomFor("en"));

test.each([
  ["en", undefined, undefined, undefined],
  ["th", { lineHeight: 29 }, { lineHeight: 29 }, 29],
  ["te", { lineHeight: 31 }, { lineHeight: 31, paddingBottom: 13, marginBottom: -3 }, 36],
])(
  "%s gets the room that its letters need, and takes none from others",
  (tag, whole, cut, typed) => {
    makeRoomFor(tag);
    expect(roomForLetters(tight, "whole")).toEqual(whole);
    expect(roomForLetters([tight, { paddingVertical: 10 }], "cut")).toEqual(cut);
    expect(roomForLetters(tight, "typed")?.lineHeight).toBe(typed);
    expect(roomForLetters({ ...tight, lineHeight: 60 }, "whole")?.lineHeight).toBe(whole && 60);
    expect(roomForLetters(glyphLook(18), "cut")).toBeUndefined();
    expect(roomForLetters(looks.bold, "whole")).toBeUndefined();
  },
);
