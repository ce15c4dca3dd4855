// Made by scripts/assets.mjs from assets/source/films/.
import pressButton from "./pressButton.webm";
import pressButtonStill from "./pressButton.png";
import holdToTool from "./holdToTool.webm";
import holdToToolStill from "./holdToTool.png";
import keepThere from "./keepThere.webm";
import keepThereStill from "./keepThere.png";
import pullTrigger from "./pullTrigger.webm";
import pullTriggerStill from "./pullTrigger.png";

/** Each with its first picture. */
export const films = {
  pressButton: { film: pressButton, still: pressButtonStill },
  holdToTool: { film: holdToTool, still: holdToToolStill },
  keepThere: { film: keepThere, still: keepThereStill },
  pullTrigger: { film: pullTrigger, still: pullTriggerStill },
};
