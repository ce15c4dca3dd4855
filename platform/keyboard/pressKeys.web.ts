const choices = ["checkbox", "radio", "tab"].map((role) => `div[role=${role}]`).join();
/**
 * Plain texts are rendered as spans or have a `dir` attribute. All other links react to the enter key by themselves.
 */
const textLinks = "span[role=link], div[role=link][dir]";

const pressedBy: Readonly<Record<string, string>> = { " ": choices, Enter: textLinks };

// React Native Web lets the space key press only buttons, and the browser would scroll the page. Pressable texts react
// to no key at all.
window.addEventListener("keydown", (event) => {
  const { key, repeat, target } = event;
  const pressed = pressedBy[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  if (!repeat) target.click();
});
