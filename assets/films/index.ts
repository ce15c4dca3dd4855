import holdToTool from "./holdToTool.mp4";
import holdToToolStill from "./holdToTool.png";
import keepThere from "./keepThere.mp4";
import keepThereStill from "./keepThere.png";
// Made by scripts/assets.mjs from assets/source/films/.
import pressButton from "./pressButton.mp4";
import pressButtonStill from "./pressButton.png";
import pullTrigger from "./pullTrigger.mp4";
import pullTriggerStill from "./pullTrigger.png";

/** Each with its first picture. */
export const films = {
  pressButton: { film: pressButton, still: pressButtonStill },
  holdToTool: { film: holdToTool, still: holdToToolStill },
  keepThere: { film: keepThere, still: keepThereStill },
  pullTrigger: { film: pullTrigger, still: pullTriggerStill },
};
