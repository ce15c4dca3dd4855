const choices = ["checkbox", "radio", "tab"].map((role) => `div[role=${role}]`).join();
/** Texts alone are spans or have a direction. All else that is a link hears the enter key by itself. */
const textLinks = "span[role=link], div[role=link][dir]";

const pressedBy: Readonly<Record<string, string>> = { " ": choices, Enter: textLinks };

// React Native presses nothing but buttons with the space key, and the browser would scroll the page. Texts it presses
// with no key at all.
window.addEventListener("keydown", (event) => {
  const { key, repeat, target } = event;
  const pressed = pressedBy[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  if (!repeat) target.click();
});
