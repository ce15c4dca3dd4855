const choices = ["checkbox", "radio", "tab"].map((role) => `div[role=${role}]`).join();
/** Only links with an address react to the enter key by themselves. */
const otherLinks = "[role=link]:not(a)";

const pressedBy: Readonly<Record<string, string>> = { " ": choices, Enter: otherLinks };

// React Native Web lets the space key press only buttons, and the browser would scroll the page. The enter key presses no
// links. Listen in the capture phase: some of them stop the key.
document.addEventListener(
  "keydown",
  (event) => {
    const { key, repeat, target } = event;
    const pressed = pressedBy[key];
    if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
    event.preventDefault();
    if (!repeat) target.click();
  },
  true,
);
